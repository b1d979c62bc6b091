/*
 * Shows a field that opens a window with a scrollable list, closes the window on a choice and
 * passes the item on. The only state is whether the window is open; the selected text comes from
 * the parent, which has to update it after a choice. While a long list is open, a timer flashes
 * the scroll indicators once to show that there is more to see.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { OverlayModal } from '@components/OverlayModal';
import { UnseenExit } from '@components/OverlayModal/UnseenExit';
import { PictureView, type SourceModel } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { getVariantName } from '@utils/variantName';
import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ModalDropdownItem, ROW_HEIGHT } from './ModalDropdownItem';

/** The number of options that fit into the list. */
export const MAX_ITEMS = 10;
const SEPARATOR_HEIGHT = 1;
/**
 * Ten rows and the nine lines between them: 10 * 50 + 9 * 1 = 509. Change it together with the
 * row's minimum height or the separator's style.
 */
const MAX_HEIGHT = MAX_ITEMS * ROW_HEIGHT + (MAX_ITEMS - 1) * SEPARATOR_HEIGHT;
/**
 * In milliseconds, counted from the opening of the window.
 */
const INDICATOR_DELAY = 300;

interface Option {
  /**
   * Serves as the React key of the row, so it must be unique within the list.
   */
  id: number;
  dropdownText?: string | null;
  name?: string | null;
  title?: string | null;
}

interface Props<Item extends Option> {
  items: readonly Item[];
  onSelectItem: (item: Item) => unknown;
  /** The text of the selected option. */
  selectedOption?: string;
  /**
   * Must return the text for a row. Without it, getVariantName picks the text from the option.
   */
  itemNameSelector?: (item: Item) => string;
  /** Whether the list can be closed without a choice. */
  closeOnOverlayPress?: boolean;
  leftIcon?: SourceModel;
  /** Renders the field in place of the default one. */
  renderField?: (open: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A field that opens its list of options in a window. */
export const ModalDropdown = <Item extends Option>(props: Props<Item>) => {
  const { items, selectedOption, itemNameSelector = getVariantName, leftIcon, renderField } = props;
  const [visible, setVisible] = useState(false);
  const list = useRef<ScrollView>(null);
  // Goes by the number of options, not by measured heights: 9 give false, 10 give true.
  const isScrollable = items.length >= MAX_ITEMS;

  useEffect(() => {
    if (!visible || !isScrollable) return;
    const timer = setTimeout(() => list.current?.flashScrollIndicators(), INDICATOR_DELAY);
    // Runs when the window closes, the list's length crosses the limit or the component unmounts,
    // so that no flash comes after that.
    return () => clearTimeout(timer);
  }, [visible, isScrollable]);

  // Closes the window before the parent is told, so it is closed even if the callback opens
  // something else or throws.
  const choose = (item: Item) => {
    setVisible(false);
    return props.onSelectItem(item);
  };

  const open = () => setVisible(true);
  // Takes no argument, so it serves both OverlayModal, which may pass a press event, and
  // UnseenExit.
  const close = () => setVisible(false);
  // The default field ignores the argument that renderField gets, since it can reach open
  // directly.
  const field = () => (
    <Touchable aria-expanded={visible} onPress={open} style={[styles.field, props.style]}>
      {leftIcon !== undefined && <PictureView source={leftIcon} style={styles.icon} />}
      <CustomText selector borderless style={[styles.text, props.textStyle]}>
        {selectedOption}
      </CustomText>
      <PictureView source={pictures.arrow_down} style={styles.arrow} />
    </Touchable>
  );

  // Without closeOnOverlayPress, neither a press outside nor the back button closes the window,
  // and only a choice does. UnseenExit comes after the list because it must be the last child.
  return (
    <>
      {(renderField ?? field)(open)}
      <OverlayModal visible={visible} closeOnOverlayPress={props.closeOnOverlayPress} onRequestClose={close}>
        <ScrollView ref={list} style={styles.list}>
          {items.map((item, index) => (
            <Fragment key={item.id}>
              {index > 0 && <Separator style={styles.fullWidth} separatorStyle={styles.separator} />}
              <ModalDropdownItem item={item} itemNameSelector={itemNameSelector} onPress={choose} />
            </Fragment>
          ))}
        </ScrollView>
        {props.closeOnOverlayPress && <UnseenExit onPress={close} />}
      </OverlayModal>
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 40,
    paddingHorizontal: 10,
    backgroundColor: colors.white,
  },
  icon: { width: 18, height: 18 },
  text: { flex: 1 },
  arrow: { width: 15, height: 15 },
  list: {
    flexGrow: 0,
    width: '90%',
    maxHeight: MAX_HEIGHT,
    paddingHorizontal: 15,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  fullWidth: { width: '100%' },
  separator: { height: SEPARATOR_HEIGHT, backgroundColor: colors.oceanGreen },
});
