import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

const medals = [undefined, pictures.level_bronze, pictures.level_silver, pictures.level_gold];

interface Props {
  /** The level's number. The lowest level has no medal. */
  level: number;
  /** The level's name; absent until it has loaded. */
  name?: string;
  size: number;
  /** Whether the medal is greyed out, because another level is selected. */
  faded?: boolean;
}

/** The medal of a level in the points programme. */
export const LevelMedal = ({ level, name, size, faded = false }: Props) => {
  const medal = medals[level];
  return (
    <View style={styles.medal}>
      {medal !== undefined && (
        <PictureView source={medal} style={[{ width: size, height: size }, faded && styles.faded]} />
      )}
      <CustomText bold style={styles.name}>
        {name}
      </CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  medal: { alignItems: 'center', gap: 2 },
  faded: { opacity: 0.5 },
  name: { fontSize: 13, lineHeight: 18, color: colors.emperor },
});
