/*
 * Renders a label such as "X2" with the white points logo at the left edge of a product's picture.
 * Three selectors and the factor decide whether it appears and which shape it has. After the
 * rebranding it ends in a slanted wedge, and before that in rounded corners.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { byCountry } from '@constants/countries';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty, shouldShowRebranding } from '@state/settings/switches';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/app';
import { StyleSheet, View } from 'react-native';

const CRUSTO_POINTS_LOGO_WHITE = byCountry({ pt: pictures.points_logo_white_pt }, pictures.points_logo_white);

/**
 * Shared so that the parts fit: the rounded corners take half of it, 14, and the wedge's top
 * border must be as tall as the tag to join it.
 */
const HEIGHT = 28;

/** A label on a product's picture with the factor for its points. */
export const PointsMultiplier = ({ factor }: { factor?: number | null }) => {
  const isLogged = useAppSelector(isLoggedUserSelector);
  const hasLevels = useAppSelector(shouldShowLoyalty);
  const isRebranded = useAppSelector(shouldShowRebranding);
  // A missing factor, 0 and 1 all show nothing, while 1.5 gives "X1.5". The return comes after the
  // selectors, because hooks must run in the same order on every render.
  if (!isLogged || !hasLevels || !factor || factor <= 1) return null;
  return (
    <View style={styles.row}>
      <View style={[styles.tag, !isRebranded && styles.rounded]}>
        <CustomText style={fonts.tagCrustoPointsMultiplier}>{`X${factor}`}</CustomText>
        <PictureView
          source={CRUSTO_POINTS_LOGO_WHITE}
          accessibilityLabel={strings.CRUSTO_POINTS()}
          style={styles.logo}
        />
      </View>
      {isRebranded && <View style={styles.wedge} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 8, left: 0, flexDirection: 'row' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: HEIGHT,
    paddingHorizontal: 8,
    backgroundColor: colors.loyaltyRed,
  },
  rounded: { borderTopRightRadius: HEIGHT / 2, borderBottomRightRadius: HEIGHT / 2 },
  logo: { width: 75, height: 15 },
  /** The slanted end of the label. */
  wedge: {
    borderTopWidth: HEIGHT,
    borderRightWidth: 5,
    borderTopColor: colors.loyaltyRed,
    borderRightColor: colors.transparent,
  },
});
