import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Tag } from '@components/Tag';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** Something that the customer's level gives. */
export const LevelTag = ({ text }: { text: string }) => (
  <Tag tagDanger icon={<PictureView source={pictures.stars} style={styles.stars} />} text={text} />
);

const styles = StyleSheet.create({
  stars: { width: 12, height: 12, marginRight: 4, tintColor: colors.tagDangerTextColor },
});
