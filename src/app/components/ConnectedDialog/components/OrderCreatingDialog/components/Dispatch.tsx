import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { ConfirmedOrder } from '@state/dialog/contents';
import { colors } from '@theme/colors';
import { laterOrderText } from '@translations/schedules';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';
import { deliveryTypesInfo } from './deliveryTypesInfo';

interface Props extends Pick<ConfirmedOrder, 'deliveryType' | 'place' | 'requestedTime'> {
  /** Whether the order only contains gift cards, which are sent by e-mail. */
  isDigital: boolean;
}

/** Shows how, where and when the order arrives. */
export const Dispatch = ({ isDigital, deliveryType, place, requestedTime }: Props) => {
  if (isDigital) {
    return (
      <CustomText bold center>
        {strings.DIGITAL_ORDER()}
      </CustomText>
    );
  }
  if (!deliveryType) return null;
  const { icon, heading } = deliveryTypesInfo[deliveryType];
  return (
    <View style={styles.place}>
      <View style={styles.heading}>
        <PictureView source={icon} style={styles.icon} />
        <CustomText bold>{heading}</CustomText>
      </View>
      <CustomText center textProps={{ numberOfLines: 3 }}>
        {place}
      </CustomText>
      {requestedTime && <CustomText center>{laterOrderText(requestedTime, false)}</CustomText>}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { paddingHorizontal: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 17, height: 17, tintColor: colors.doveGray },
});
