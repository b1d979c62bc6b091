/*
 * Shows the points screen as one list: the rewards are its rows, and the balance and the ring for
 * the closest reward form its header, so everything scrolls and refreshes together. The parent
 * owns the data and the redeeming; this layout passes the tapped reward back through onRedeem.
 */
import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CART_BUTTON_HEIGHT } from '@components/CheckOrderBar';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { TABBAR_WITH_NOTCH_HEIGHT, WINDOW_HEIGHT } from '@constants/device';
import { calculateClosestToRedeem } from '@state/loyalties/calculateClosestToRedeem';
import { colors } from '@theme/colors';
import { FlatList, StyleSheet, View } from 'react-native';
import { strings } from '../strings';
import type { PointsLayoutProps } from '../types';
import { ClosestToRedeemRing } from './ClosestToRedeemRing';
import { RedeemableProductRow } from './RedeemableProductRow';

/** The points screen for countries without levels: the balance, and what it can buy. */
export const ClassicPointsLayout = (props: PointsLayoutProps) => {
  // What can be bought depends on userPoints, while the header shows animatedPoints, so a running
  // count never enables or disables a button. The comparison is strict: with 500 points a reward
  // for 500 can be redeemed and one for 501 can't. Both values that decide this are also in
  // extraData, which tells the list to draw its rows again when the rewards stay the same.
  const { rewards, userPoints, animatedPoints, cartLoading } = props;
  const closest = calculateClosestToRedeem(rewards, userPoints);
  return (
    <FlatList
      data={rewards}
      extraData={[userPoints, cartLoading]}
      keyExtractor={({ id, productId }) => `${id}${productId}`}
      renderItem={({ item }) => (
        <Card style={styles.card}>
          <RedeemableProductRow
            reward={item}
            disabled={cartLoading || userPoints < item.points}
            onRedeem={() => props.onRedeem(item)}
          />
          <Separator />
        </Card>
      )}
      ListHeaderComponent={
        <>
          <PictureView source={pictures.bg_stars_green} contentFit="cover" style={styles.background} />
          <View style={styles.header}>
            <CustomText title white>
              {strings.HAVE()}
            </CustomText>
            <PictureView source={pictures.star_points} style={styles.star} />
            <CustomText title white>
              {strings.CRUSTO_POINTS_NUMBER(animatedPoints)}
            </CustomText>
          </View>
          <Card style={styles.card}>
            <ClosestToRedeemRing reward={closest} userPoints={userPoints} animatedPoints={animatedPoints} />
          </Card>
        </>
      }
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

/**
 * The bottom padding lets the last row scroll clear of the tab bar and the cart button. The
 * background is positioned absolutely, so it takes no room in the header, and the balance and the
 * ring's card are laid out over it.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.oceanGreen },
  content: { paddingBottom: TABBAR_WITH_NOTCH_HEIGHT + CART_BUTTON_HEIGHT + 10 },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: WINDOW_HEIGHT / 2 },
  header: { height: 70, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  star: { width: 18, height: 18, tintColor: colors.white },
  card: { marginHorizontal: 7, paddingHorizontal: 12, borderRadius: 0 },
});
