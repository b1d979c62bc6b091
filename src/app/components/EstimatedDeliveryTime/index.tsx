import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** The time in minutes, or a text. */
  estimatedTime: number | string;
}

export const EstimatedDeliveryTime = ({ estimatedTime }: Props) => (
  <View style={styles.row}>
    <PictureView source={pictures.ic_time} style={styles.clock} />
    <CustomText secondary>
      {typeof estimatedTime === 'number' ? strings.APROX_TIME(estimatedTime) : estimatedTime}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  clock: { width: 18, height: 22, tintColor: colors.red },
});
