import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

const PORTIONS = [
  { picture: pictures.circle_full, text: strings.WHOLE() },
  { picture: pictures.circle_full_x2, text: strings.DOUBLE() },
  { picture: pictures.circle_half_1, text: strings.HALF() },
  { picture: pictures.circle_half_1_x2, text: strings.DOUBLE_HALF() },
];

/** Explains the icons for ingredients' portions. */
export const PortionLegend = () => (
  <View style={styles.legend}>
    {PORTIONS.map(({ picture, text }) => (
      <View key={text} style={styles.item}>
        <PictureView source={picture} style={styles.circle} />
        <CustomText disclaimer style={styles.caption}>
          {text}
        </CustomText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6, width: '50%', padding: 4 },
  circle: { width: 22, height: 22 },
  caption: { flex: 1 },
});
