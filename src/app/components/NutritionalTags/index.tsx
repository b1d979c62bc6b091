/*
 * Shows a product's tags as a wrapping row of labels, each with an icon from badgeOf and a name
 * from the map here.
 */
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { BADGE_ICON_SIZE, badgeOf } from '@components/ProductImageHeader/badges';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

/** The tags' names, which are the same in all countries. */
const texts = new Map([
  ['mild', 'Ligeramente Picante'],
  ['spicy', 'Condimentado'],
  ['hot', 'Picante'],
  ['vegetarian', 'Vegetariano'],
  ['vegan', 'Vegano'],
]);

/** A product's tags, such as vegetarian or spicy. */
export const NutritionalTags = ({ tags = [] }: { tags?: readonly string[] }) => (
  <View style={styles.row}>
    {tags.map(tag => {
      // A tag without a badge is left out, even if it has a name in the map. A new tag therefore
      // needs both a badge and an entry in the map, or its label has no text.
      const badge = badgeOf(tag);
      // The tag itself is the key, so a product's tags must not repeat.
      return (
        badge && (
          <View key={tag} style={styles.tag}>
            <PictureView source={badge.icon} contentFit="contain" style={styles.icon} />
            <CustomText disclaimer style={styles.text}>
              {texts.get(tag)}
            </CustomText>
          </View>
        )
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 5,
    borderRadius: 5,
    backgroundColor: colors.wildSand,
  },
  icon: { width: BADGE_ICON_SIZE, height: BADGE_ICON_SIZE },
  text: { color: colors.doveGray },
});
