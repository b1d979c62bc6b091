import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import { sizeImage } from '@constants/products';
import type { GroupProduct } from '@services/models/cart';
import { getProductDelta, type OfferStep, type StepChoice, versionText } from '@services/offer/steps';
import { useAppSelector } from '@state/hooks';
import { surchargeSelector } from '@state/offer/selectors';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { choiceText } from '../choiceText';

interface Props {
  step: OfferStep;
  choice: StepChoice;
  /** The product with the customer's choices, if it is selected. */
  pick?: GroupProduct;
  /** The reason why the product isn't available now. */
  note?: string;
  onPress: () => unknown;
}

/** A product in an offer's step. */
export const StepProductCard = ({ step, choice, pick, note, onPress }: Props) => {
  const { product, versions, isChosen } = choice;
  const { name, description, pictures } = product.menuable;
  const surcharge = useAppSelector(state => (isChosen ? surchargeSelector(state, step) : product.delta));
  const delta = getProductDelta({ delta: surcharge });
  const version = versions.length === 1 ? versionText(product) : '';
  const details = pick ? choiceText(product, pick) : version;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      disabled={note !== undefined}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen, note !== undefined && styles.unavailable]}
    >
      <ProductPicture pictures={pictures} size={sizeImage.SMALL} style={styles.picture} />
      <View style={styles.texts}>
        <DesignSystemText sHeading>{name}</DesignSystemText>
        {details !== '' && <DesignSystemText xxsBodyBold>{details}</DesignSystemText>}
        <DesignSystemText xxsBody textProps={{ numberOfLines: 2 }} style={styles.description}>
          {note ?? description}
        </DesignSystemText>
        {delta !== '' && (
          <DesignSystemText xsBodyBold success700>
            {delta}
          </DesignSystemText>
        )}
      </View>
      <Icon name={isChosen ? 'checkmark-circle' : 'add-circle-outline'} size={32} color={colors.success500} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    // In a narrow window, the texts stand below the picture.
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    minHeight: 100,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.success500, backgroundColor: colors.pepperoncini100 },
  unavailable: { opacity: 0.6 },
  picture: { width: 80, height: 80, borderRadius: 6 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 90, gap: 2 },
  description: { color: colors.grey400 },
});
