import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { fonts } from '@theme/fonts';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts(
  { caloriesPerPortion: 'cal / trozo', portions: '{{0}} {{0|trozo|trozos}}' },
  { caloriesPerPortion: 'cal / porção', portions: '{{0}} {{0|porção|porções}}' },
);

export interface NutritionalFactsProps {
  calories: number;
  portions: number | string;
  /** The colour of icons and texts. */
  color: string;
}

/** Shows the calories of a piece, and the number of pieces. */
export const NutritionalFacts = ({ calories, portions, color }: NutritionalFactsProps) => {
  const fact = (picture: number, text: string) => (
    <View style={styles.fact}>
      <PictureView source={picture} style={[styles.picture, { tintColor: color }]} />
      <CustomText style={[fonts.modalNutritionalInfo, { color }]}>{text}</CustomText>
    </View>
  );
  return (
    <View style={styles.row}>
      {calories > 0 && fact(pictures.flame, `${calories} ${strings.CALORIES_PER_PORTION()}`)}
      {Number(portions) > 0 && fact(pictures.portions_mark, strings.PORTIONS(portions))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 20, height: 20 },
});
