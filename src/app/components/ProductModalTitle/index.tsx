import { DesignSystemText } from '@components/DesignSystemText';
import { NutritionalTagIcons } from '@components/NutritionalTagIcons';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  /** The product's tags. */
  tags?: readonly string[];
}

/** The title of a product's sheet without a picture. */
export const ProductModalTitle = memo(({ title, tags = [] }: Props) => (
  <View style={styles.row}>
    <DesignSystemText mHeading center textProps={{ role: 'heading' }} style={styles.title}>
      {title}
    </DesignSystemText>
    {tags.length > 0 && <NutritionalTagIcons tags={tags} />}
  </View>
));
ProductModalTitle.displayName = 'ProductModalTitle';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
});
