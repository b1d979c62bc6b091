import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { hasSuggestivePromo } from '@state/cart/suggestivePromos';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet, View } from 'react-native';

/** Opens the list of products in the cart. */
export const YourProductsCard = ({ onPress }: { onPress: () => void }) => {
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  const hasPromos = useAppSelector(hasSuggestivePromo);
  return (
    <Card>
      <Touchable onPress={onPress} style={styles.content}>
        <View style={styles.row}>
          <PictureView source={pictures.your_products} style={styles.picture} />
          <DesignSystemText sHeading>{strings.YOUR_PRODUCTS()}</DesignSystemText>
          <View style={styles.quantity}>
            <DesignSystemText xxsBodyBold>{quantity}</DesignSystemText>
          </View>
          <View style={styles.chevron}>
            <Icon name="chevron-forward" size={18} color={colors.oceanGreen} />
          </View>
        </View>
        {hasPromos && (
          <CustomText bold oceanGreen>
            {strings.PROMO_SELLING_NOT_ADDED()}
          </CustomText>
        )}
      </Touchable>
    </Card>
  );
};

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 24, height: 24 },
  quantity: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.gallery,
  },
  chevron: { marginLeft: 'auto' },
});
