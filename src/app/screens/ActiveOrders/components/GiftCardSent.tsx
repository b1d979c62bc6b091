import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { StyleSheet, View } from 'react-native';

/** Shown for an order of gift cards. They are sent by e-mail, so there is no progress to follow. */
export const GiftCardSent = () => (
  <View style={styles.panel}>
    <PictureView source={pictures.gift_sent} style={styles.picture} />
    <CustomText subtitle center>
      {strings.GIFT_CARD_SENT()}
    </CustomText>
    <CustomText center>{strings.GIFT_CARD_SENT_MESSAGE()}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.wildSand,
  },
  picture: { width: 32, height: 32 },
});
