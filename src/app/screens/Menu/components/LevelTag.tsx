import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Tag } from '@components/Tag';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** A label for a benefit of the customer's level. It shrinks to leave space for its neighbours. */
export const LevelTag = ({ text }: { text: string }) => (
  <Tag
    tagDanger
    icon={<PictureView source={pictures.stars} style={styles.stars} />}
    text={text}
    numberOfLines={1}
    tagStyle={styles.tag}
  />
);

const styles = StyleSheet.create({
  tag: { flexShrink: 1000, minWidth: 104, alignSelf: 'center', marginBottom: 0 },
  stars: { width: 12, height: 12, marginRight: 4, tintColor: colors.tagDangerTextColor },
});
