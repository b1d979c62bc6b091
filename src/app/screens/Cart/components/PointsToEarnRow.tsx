import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { Touchable } from '@components/Touchable';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { pointsMultiplierProductsSelector } from '@state/loyalties/selectors';
import { colors } from '@theme/colors';
import { pointsLogo } from '@theme/pointsLogo';
import { strings } from '@translations/cart';
import { useToggle } from '@utils/useToggle';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** The points that the order will earn. */
export const PointsToEarnRow = () => {
  const { totalNoMultiply, totalWithMultiply } = useAppSelector(pointsMultiplierProductsSelector);
  const isLogged = useAppSelector(isLoggedUserSelector);
  const [isTold, toggle] = useToggle();
  const anchor = useRef<View>(null);
  const info = isLogged ? strings.INFO_CRUSTO_POINTS() : strings.LOGIN_TO_USE_CRUSTO_POINTS();
  return (
    <View style={styles.row}>
      <PictureView source={pointsLogo} style={styles.logo} />
      <CustomText>{strings.TO_SUM()}</CustomText>
      <View ref={anchor} collapsable={false}>
        <Touchable onPress={toggle} hitSlop={12} aria-label={info}>
          <PictureView source={pictures.info_small} style={styles.info} />
        </Touchable>
      </View>
      <View style={styles.points}>
        {totalNoMultiply !== totalWithMultiply && (
          <CustomText style={styles.before}>{strings.TEXT_WITH_PLUS(totalNoMultiply)}</CustomText>
        )}
        <CustomText bold style={styles.number}>
          {strings.TEXT_WITH_PLUS(totalWithMultiply)}
        </CustomText>
      </View>
      {isTold && (
        <TooltipBubble anchor={anchor} onClose={toggle}>
          <CustomText center>{info}</CustomText>
        </TooltipBubble>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  logo: { width: 80, height: 24 },
  info: { width: 16, height: 16 },
  points: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  before: { textDecorationLine: 'line-through' },
  number: { color: colors.crustoPointsGreen },
});
