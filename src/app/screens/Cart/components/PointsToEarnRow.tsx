import { CustomText } from '@components/CustomText';
import { FormerPrice } from '@components/FormerPrice';
import { PointsLogo } from '@components/PointsLogo';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { pointsMultiplierProductsSelector } from '@state/loyalties/selectors';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet, View } from 'react-native';
import { PointsInfoTooltip } from './PointsInfoTooltip';

/** The points that the order will earn. */
export const PointsToEarnRow = () => {
  const { totalNoMultiply, totalWithMultiply } = useAppSelector(pointsMultiplierProductsSelector);
  const isLogged = useAppSelector(isLoggedUserSelector);
  return (
    <View style={styles.row}>
      <PointsLogo style={styles.logo} />
      <CustomText>{strings.TO_SUM()}</CustomText>
      <PointsInfoTooltip
        info={isLogged ? strings.INFO_CRUSTO_POINTS() : strings.LOGIN_TO_USE_CRUSTO_POINTS()}
      />
      <View style={styles.points}>
        {totalNoMultiply !== totalWithMultiply && (
          <FormerPrice>{strings.TEXT_WITH_PLUS(totalNoMultiply)}</FormerPrice>
        )}
        <CustomText bold style={styles.number}>
          {strings.TEXT_WITH_PLUS(totalWithMultiply)}
        </CustomText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  logo: { width: 80, height: 24 },
  points: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  number: { color: colors.crustoPointsGreen },
});
