import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, View } from 'react-native';
import { BADGE_ICON_SIZE, badgeOf } from './badges';

/** A label for a tag such as vegetarian or spicy. Unknown tags are skipped. */
export const NutritionalBadge = ({ tag }: { tag?: string }) => {
  const badge = badgeOf(tag);
  if (!badge) return null;
  return (
    <View style={styles.pill}>
      <PictureView source={badge.icon} style={styles.icon} />
      <CustomText style={[fonts.NutritionalBadgeText, { color: badge.color }]}>{badge.text}</CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  icon: { width: BADGE_ICON_SIZE, height: BADGE_ICON_SIZE },
});
