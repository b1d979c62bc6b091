/*
 * Presents a price proposal and follows it from acceptance to the recalculated cart. The texts and
 * pictures come from getDynamicPricesModalData, while the progress comes from pricesLoading in the
 * store combined with the local accepted flag. Accepting doesn't close the dialog itself; an
 * effect does so when the loading ends. Rejecting closes at once, and first takes back a change
 * that is still being priced.
 */
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { IS_SMALL_DEVICE } from '@constants/device';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { formatMoney, formatMoneyInText } from '@utils/money';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';
import { getDynamicPricesModalData } from './getDynamicPricesModalData';
import { strings } from './strings';

/**
 * Proposes a change that makes the cart cheaper. If it is accepted, the dialog stays open until the cart has its new
 * prices.
 */
export const DynamicPricesDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'dynamicPrices'>) => {
  const loading = useAppSelector(({ cart }) => cart.pricesLoading);
  // Tells loading caused by this proposal from loading that was already going on, which must not
  // close the dialog when it ends.
  const [accepted, setAccepted] = useState(false);
  const { price, savedCash } = dialogContent;
  // The empty defaults matter for the aria-label, which joins the three parts: a missing one would
  // otherwise be read as "undefined".
  const {
    titleBeggining,
    titleMiddle = '',
    titleEnd = '',
    ...proposal
  } = getDynamicPricesModalData(dialogContent);

  // Goes from false to true when an accepted change has its prices: accepted with loading true
  // gives false, and once loading turns false the effect closes the dialog.
  const isDone = accepted && !loading;
  useEffect(() => {
    if (isDone) onCloseDialog();
  }, [isDone, onCloseDialog]);

  // onAccept has to set pricesLoading before accepted takes effect. If loading were still false at
  // that render, isDone would be true at once and the dialog would close before the new prices
  // arrive.
  const accept = () => {
    dialogContent.onAccept();
    setAccepted(true);
  };

  // onTakeBack is called only between acceptance and the end of loading. Before acceptance there
  // is nothing to undo, and a proposal without that callback simply closes.
  const reject = () => {
    if (accepted && loading) dialogContent.onTakeBack?.();
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={titleBeggining + titleMiddle + titleEnd}
      acceptTitle={strings.ADD_TO_CART()}
      denyTitle={strings.CLOSE()}
      onAcceptDialog={accept}
      onRejectDialog={reject}
      loading={loading}
      closeOnOverlayPress
      onRequestClose={reject}
      childrenStyle={styles.content}
    >
      <PictureView source={proposal.image} contentFit="cover" style={styles.image} />
      <View style={styles.iconPlace}>
        <PictureView source={proposal.icon} style={styles.icon} />
        <View style={styles.line} />
      </View>
      <CustomText title center style={styles.title} textProps={{ role: 'heading' }}>
        {titleBeggining}
        <CustomText title style={[styles.title, styles.red]}>
          {titleMiddle}
        </CustomText>
        {titleEnd}
      </CustomText>
      {Boolean(proposal.message) && (
        <CustomText center style={styles.message}>
          {proposal.message}
        </CustomText>
      )}
      {price !== 0 && proposal.showPriceSaved && (
        <CustomText bold center>
          {formatMoney(price)}
          <CustomText bold style={styles.red}>
            {strings.SAVE(formatMoneyInText(savedCash))}
          </CustomText>
        </CustomText>
      )}
      <CustomText disclaimer center>
        {strings.NO_COUPONS()}
      </CustomText>
    </CustomDialog>
  );
};

/**
 * The negative margin lets the image reach 20 points past the content on both sides.
 */
const styles = StyleSheet.create({
  content: { gap: IS_SMALL_DEVICE ? 6 : 10, paddingTop: 0 },
  image: { height: scale(161), marginHorizontal: -20 },
  iconPlace: { alignItems: 'center', gap: 6 },
  icon: { width: scale(50), height: scale(50) },
  line: { width: scale(70), height: 3, backgroundColor: colors.red },
  title: { fontSize: 25, lineHeight: 31 },
  message: { fontSize: 15, lineHeight: 21, color: colors.gray },
  red: { color: colors.thunderbird },
});
