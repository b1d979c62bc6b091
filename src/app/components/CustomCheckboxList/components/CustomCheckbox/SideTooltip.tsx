import type { SourceModel } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { type Side, sides } from '@constants/products';
import { colors } from '@theme/colors';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckboxBox } from './CheckboxBox';
import { IngredientPicture } from './IngredientPicture';
import { getDisabledTooltipOptions } from './sides';
import { strings } from './strings';

const OPTIONS: readonly { side: Side; title: () => string }[] = [
  { side: sides.ALL, title: () => strings.ALL() },
  { side: sides.LEFT, title: () => strings.HALF(1) },
  { side: sides.RIGHT, title: () => strings.HALF(2) },
];

const DOUBLE_OPTION = { title: 'x2' };

/** What the mark of a chosen ingredient says. */
export const describeSide = (side: Side | undefined, isDouble: boolean) =>
  [OPTIONS.find(option => option.side === side)?.title(), isDouble && DOUBLE_OPTION.title]
    .filter(Boolean)
    .join(' ');

interface Props {
  anchor: RefObject<View | null>;
  picture?: SourceModel;
  side?: Side;
  isDouble: boolean;
  listSide?: Side;
  onPressOption: (side: Side) => void;
  onPressDouble: () => void;
  onClose: () => void;
}

/** Puts an ingredient on a half or on the whole pizza, and doubles it. */
export const SideTooltip = (props: Props) => {
  const { anchor, picture, side, isDouble, listSide, onPressOption, onPressDouble, onClose } = props;
  const disabledOptions = getDisabledTooltipOptions(listSide);
  return (
    <TooltipBubble anchor={anchor} onClose={onClose}>
      <View style={styles.row}>
        {picture !== undefined && <IngredientPicture source={picture} size={35} />}
        {OPTIONS.map(option => {
          const isDisabled = disabledOptions.includes(option.side);
          return (
            <CheckboxBox
              key={option.side}
              role="radio"
              title={option.title()}
              selected={option.side === side && !isDisabled}
              disabled={isDisabled}
              onPress={() => onPressOption(option.side)}
              style={styles.option}
            />
          );
        })}
        <View style={styles.line} />
        <CheckboxBox
          role="checkbox"
          title={DOUBLE_OPTION.title}
          selected={isDouble}
          onPress={onPressDouble}
          style={styles.option}
        />
      </View>
    </TooltipBubble>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  option: { maxWidth: 90, minWidth: 36, paddingHorizontal: 6 },
  line: { width: 1, height: 30, backgroundColor: colors.dustyGray },
});
