import { PictureView } from '@components/PictureView';
import { BADGE_ICON_SIZE, badgeOf } from '@components/ProductImageHeader/badges';
import { StyleSheet, View } from 'react-native';

/** Icons for tags such as vegetarian or spicy, for places without space for their names. */
export const NutritionalTagIcons = ({ tags = [] }: { tags?: readonly string[] }) => (
  <View style={styles.row}>
    {tags.map(tag => {
      const badge = badgeOf(tag);
      return badge && <PictureView key={tag} source={badge.icon} style={styles.icon} />;
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: BADGE_ICON_SIZE, height: BADGE_ICON_SIZE, marginLeft: 5 },
});
