/*
 * Shows a line of a cart or an order in two ways: as short texts below its name, and as a box that
 * unfolds to list its parts. The wording comes from summaryOf and partsOf, and the components here
 * only lay it out. Each box keeps its own open state, which the chevron, the accessibility state
 * and the collapsible area all follow.
 */
import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { partsOf, summaryOf } from '@services/cart/lineTexts';
import type { NewLine } from '@services/models/cart';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { strings } from '@translations/orders';
import { useToggle } from '@utils/useToggle';
import { StyleSheet, View } from 'react-native';

/** The description below a line's name: its variant and changes. */
export const ItemDescription = ({ line }: { line: NewLine }) => (
  <>
    {summaryOf(line).map(text => (
      <CustomText key={text} secondary>
        {text}
      </CustomText>
    ))}
  </>
);

/** The parts of a combo or of a pizza that the customer has designed, in a section that can be opened. */
export const ItemDetail = ({ line }: { line: NewLine }) => {
  // Must stay above the early return, since React needs the same hooks in the same order on every
  // render.
  const [isOpen, toggle] = useToggle();
  const parts = partsOf(line);
  // A line without parts gets no box, so callers needn't check the kind of line first.
  if (parts.length === 0) return null;
  return (
    <View style={styles.box}>
      <Touchable
        aria-label={`${strings.DETAIL()}, ${line.name}`}
        aria-expanded={isOpen}
        onPress={toggle}
        hitSlop={6}
        style={styles.bar}
      >
        <CustomText link>{strings.DETAIL()}</CustomText>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-forward'} size={16} color={colors.seaGreen} />
      </Touchable>
      <Collapsible collapsed={!isOpen}>
        <View style={styles.parts}>
          {parts.map(({ title, text }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a combo can hold the same product twice
            <CustomText key={index} secondary>
              {Boolean(title) && <CustomText style={fonts.radioVariantTitle}>{title}</CustomText>}
              {text}
            </CustomText>
          ))}
        </View>
      </Collapsible>
    </View>
  );
};

/**
 * The bar's hit slop of 6 on each side makes the area that reacts to a press 12 higher than the
 * bar looks.
 */
const styles = StyleSheet.create({
  box: { marginTop: 8, borderWidth: 1, borderColor: colors.separator, borderRadius: 4 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(32),
    paddingHorizontal: 10,
  },
  parts: { gap: 4, paddingHorizontal: 10, paddingBottom: 10 },
});
