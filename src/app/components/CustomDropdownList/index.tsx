/*
 * Draws a floating, scrollable panel of options and hands the pressed option itself to the caller.
 * It keeps no state: whether it is shown, where it sits and what a press does are up to the
 * caller, while `loading` and `showIcon` go unchanged to each row.
 */
import { Separator } from '@components/Separator';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { shadow } from '@theme/shadows';
import { Fragment } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomDropdownItem, type DropdownOption } from './CustomDropdownItem';

export type { DropdownOption } from './CustomDropdownItem';

interface Props<Option extends DropdownOption> {
  items?: readonly Option[];
  onPress: (item: Option) => unknown;
  /** Whether presses are ignored. */
  loading?: boolean;
  /** Whether to show an icon of a note before each text. */
  showIcon?: boolean;
  /** The list's position. */
  customStyle?: StyleProp<ViewStyle>;
}

/** A list of options above the following content. */
export const CustomDropdownList = <Option extends DropdownOption>(props: Props<Option>) => {
  // The default covers omitted items only. An empty or omitted list still draws the panel, just
  // without rows.
  const { items = [], onPress, loading = false, showIcon = false, customStyle } = props;
  // Separators come before each row but the first, so three options get two lines. The "handled"
  // setting lets a press reach a row while the keyboard is open, instead of only closing the
  // keyboard.
  return (
    <View style={[styles.panel, customStyle]}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: options of a kind can look the same
          <Fragment key={index}>
            {index > 0 && <Separator style={styles.fullWidth} separatorStyle={styles.separator} />}
            <CustomDropdownItem item={item} onPress={onPress} loading={loading} showIcon={showIcon} />
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The absolute panel takes no room in the layout, so opening it moves nothing. Its `zIndex` ranks
 * it only among its siblings, which is why `CustomDropdown` also raises the views around it.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    zIndex: 1,
    width: '100%',
    maxHeight: verticalScale(260),
    paddingHorizontal: 20,
    borderRadius: 5,
    backgroundColor: colors.white,
    ...shadow({ y: 2, radius: 5, opacity: 0.75, elevation: 3 }),
  },
  list: { paddingBottom: 5 },
  fullWidth: { width: '100%' },
  separator: { backgroundColor: colors.oceanGreen },
});
