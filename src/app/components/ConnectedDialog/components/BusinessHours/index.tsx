/*
 * Shows a title and some advice, both derived from the same dialog content, above a single button
 * that closes the dialog. A future order takes precedence over a store that is open for delivery,
 * in the title as well as in the advice. The two parts test this separately, so a change to one
 * condition has to be matched in the other.
 */
import { pictures } from '@assets';
import { BusinessHoursList } from '@components/BusinessHoursList';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { BusinessHoursContent } from '@state/dialog/contents';
import { colors } from '@theme/colors';
import { getDeliveryType } from '@translations/names';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';
import { strings } from './strings';

/**
 * Without a selected store, or with one whose delivery is closed, the title falls back to the
 * closed store text.
 */
const titleOf = ({ futureOrder, selectedStore }: BusinessHoursContent) => {
  if (futureOrder) return strings.FUTURE_ORDER();
  return selectedStore?.deliveryOpen ? strings.ONLY_DELIVERY_TITLE() : strings.CLOSED_STORE();
};

/** Explains what the customer can do: schedule a delivery, or wait until the store opens. */
const Advice = ({ futureOrder, selectedStore, deliveryType, schedules }: BusinessHoursContent) => {
  // The same case that titleOf names ONLY_DELIVERY_TITLE: delivery still works, so the hours are
  // left out. With futureOrder set, an open delivery doesn't matter and the hours below are shown.
  if (selectedStore?.deliveryOpen && !futureOrder) {
    return (
      <View style={styles.message}>
        <CustomText bold center>
          {strings.ONLY_DELIVERY_MESSAGE()}
        </CustomText>
      </View>
    );
  }
  // The hours belong to one delivery type, so without it there is nothing to introduce them with,
  // and the dialog shows just its picture and title.
  if (!deliveryType) return null;
  return (
    <>
      <CustomText center>{strings.ONLY_DELIVERY_SUBTITLE()}</CustomText>
      <CustomText bold center>
        {getDeliveryType(deliveryType)}
      </CustomText>
      <BusinessHoursList data={schedules} style={styles.hours} />
    </>
  );
};

/** Tells why a store can't take the order now, and when it can. */
export const BusinessHours = ({ visible, dialogContent, onCloseDialog }: DialogProps<'businessHours'>) => {
  const title = titleOf(dialogContent);
  return (
    <CustomDialog
      visible={visible}
      aria-label={title}
      singleAction
      acceptTitle={strings.ACCEPT()}
      onAcceptDialog={onCloseDialog}
    >
      <PictureView source={pictures.ic_local_cerrado} style={styles.picture} />
      <CustomText title center textProps={{ role: 'heading' }}>
        {title}
      </CustomText>
      <Advice {...dialogContent} />
    </CustomDialog>
  );
};

/**
 * flexGrow 0 keeps the list of hours from stretching beyond its rows.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 80, height: 80, tintColor: colors.oceanGreen },
  message: { padding: 12, borderWidth: 1, borderColor: colors.oceanGreen, borderRadius: 4 },
  hours: { flexGrow: 0, alignSelf: 'center' },
});
