import { colors } from '@theme/colors';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetFooter, type SheetFooterProps } from './SheetFooter';

interface Props extends SheetFooterProps {
  children: ReactNode;
}

/** The sheet of a product: what there is to choose about it, above the button that tells the price. */
export const ProductSheet = ({ children, ...footer }: Props) => (
  <View style={styles.sheet}>
    <View style={styles.choices}>{children}</View>
    <SheetFooter {...footer} />
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    backgroundColor: colors.white,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
  choices: { flex: 1 },
});
