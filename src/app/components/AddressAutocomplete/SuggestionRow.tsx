import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView, type SourceModel } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

interface Props {
  picture?: SourceModel;
  mainText?: string;
  secondaryText: string;
  loading?: boolean;
  onPress: () => unknown;
}

/** A line of the list below the address field. */
export const SuggestionRow = ({
  picture = pictures.ic_localizacion,
  mainText,
  secondaryText,
  loading = false,
  onPress,
}: Props) => (
  <Touchable onPress={onPress} aria-busy={loading} style={styles.row}>
    <View style={styles.mark}>
      {loading ? (
        <Spinner size="small" color={colors.oceanGreen} />
      ) : (
        <PictureView source={picture} style={styles.pin} />
      )}
    </View>
    <View style={styles.texts}>
      <CustomText primary>{mainText}</CustomText>
      <CustomText secondary>{secondaryText}</CustomText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.alto,
  },
  mark: { width: 12, alignItems: 'center', marginRight: 16 },
  pin: { width: 12, height: 16 },
  texts: { flex: 1 },
});
