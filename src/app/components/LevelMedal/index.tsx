import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

const medals = [undefined, pictures.level_bronze, pictures.level_silver, pictures.level_gold];

interface Props {
  /** By its number. The lowest has no medal. */
  level: number;
  /** Absent until it has been loaded. */
  name?: string;
  size: number;
  /** Another level has been chosen. */
  faded?: boolean;
}

/** A level of the points programme. */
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
