import { DesignSystemText } from '@components/DesignSystemText';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { useFadingOut } from './useFadingOut';

interface Props {
  title: string;
  /** Whether the choice is required or optional, as a text. */
  tag?: string;
  /** Whether a required choice is missing. */
  invalid?: boolean;
}

/** The title of a list of options. */
export const TaggedSectionTitle = ({ title, tag, invalid = false }: Props) => {
  const { isShown: isRed } = useFadingOut(invalid);
  return (
    <View style={styles.row}>
      <DesignSystemText xsBodyBold textProps={{ role: 'heading' }} style={styles.title}>
        {title}
      </DesignSystemText>
      {Boolean(tag) && (
        <DesignSystemText xxsBody style={[styles.tag, isRed && styles.invalid]}>
          {tag}
        </DesignSystemText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  title: { flex: 1 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.gallery,
    color: colors.emperor,
  },
  invalid: { backgroundColor: colors.tagDangerBGColor, color: colors.thunderbird },
});
