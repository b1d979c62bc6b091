import { useAppSelector } from '@state/hooks';
import { shouldShowRebranding } from '@state/settings/switches';
import { colors } from '@theme/colors';
import { moderateScale } from '@theme/scaling';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** The distance from the cards to the screen's edge, and from their edge to their texts. */
export const INSET = 16;
/** The distance between cards. */
export const GAP = 16;
export const PICTURE_HEIGHT = Math.round(moderateScale(125));
export const BUTTON_HEIGHT = 44;

const RADIUS = 4;

const card: ViewStyle = {
  marginBottom: GAP,
  borderWidth: 1,
  borderColor: colors.lightGray,
  borderRadius: RADIUS,
  backgroundColor: colors.white,
};

const count: ViewStyle = {
  position: 'absolute',
  width: 28,
  height: 28,
  alignItems: 'center',
  justifyContent: 'center',
};

/** The current design, in which the picture fills the top of the card. */
const branded = StyleSheet.create({
  card,
  inCart: { borderColor: colors.success500 },
  picture: {
    height: PICTURE_HEIGHT,
    borderTopLeftRadius: RADIUS - 1,
    borderTopRightRadius: RADIUS - 1,
  },
  texts: { padding: INSET },
  productButton: { borderRadius: 50 },
  count: { ...count, top: 4, right: 4, borderRadius: RADIUS, backgroundColor: colors.pepperoncini500 },
  countText: { fontSize: 16, lineHeight: 20, color: colors.basil500 } as TextStyle,
});

/** The classic design, in which everything has a white border. The badge with the quantity overlaps it. */
const classic = StyleSheet.create({
  card: { ...card, padding: INSET },
  inCart: { borderWidth: 2, padding: INSET - 1, borderColor: colors.success500 },
  picture: { height: PICTURE_HEIGHT - INSET, borderRadius: RADIUS },
  texts: { paddingTop: INSET },
  productButton: { borderRadius: RADIUS },
  count: {
    ...count,
    top: -13,
    right: -10,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 14,
    backgroundColor: colors.success500,
  },
  countText: { color: colors.white } as TextStyle,
});

export const useIsRebranded = () => useAppSelector(shouldShowRebranding);

/** Returns the styles of the menu's cards, for the current or the classic design. */
export const useCardLook = () => (useIsRebranded() ? branded : classic);
