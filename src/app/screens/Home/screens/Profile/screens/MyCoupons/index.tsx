/*
 * Shows the used coupons from the auth state, which it loads when it opens. The state decides
 * between three views: a loader until there is a result, a placeholder for an empty list or an
 * error, and the list itself. Scrolling near the end asks for the next page, whose result comes
 * back through the same state.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { ListPlaceholder } from '@components/ListPlaceholder';
import { Loader } from '@components/Loader';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

const strings = ownTexts(
  { myCoupons: 'Mis cupones', noCoupons: 'No tienes cupones usados', used: 'Usado' },
  { myCoupons: 'Meus cupões', noCoupons: 'Não tens cupões usados', used: 'Usado' },
);

const UsedCouponItem = ({ code }: { code: string }) => (
  <View style={styles.coupon}>
    <PictureView source={pictures.ic_coupon} style={styles.icon} />
    <View>
      <CustomText bold>{code}</CustomText>
      <CustomText>{strings.USED()}</CustomText>
    </View>
  </View>
);

const Gap = () => <View style={styles.gap} />;

/** The coupons that a customer has used. */
export const MyCoupons = () => {
  const dispatch = useAppDispatch();
  const { coupons, couponsLoading, couponsError } = useAppSelector(({ auth }) => auth);

  // Asks without a page, as retrying does; scrolling passes coupons.nextPage instead.
  useEffect(() => {
    dispatch(authActions.getCoupons());
  }, [dispatch]);

  // Before the effect above has run, there can be neither coupons nor an error; without the second
  // test, the first rendering would then show the placeholder.
  if (couponsLoading || !(coupons || couponsError)) return <Loader pizzaBox />;
  // An error wins over coupons that are already held. With an empty page isEmpty is true; with no
  // coupons at all it is false, because undefined isn't 0.
  if (couponsError || !coupons?.page.length)
    return (
      <ListPlaceholder
        // Who has coupons isn't told otherwise because they can't be loaded.
        isEmpty={coupons?.page.length === 0}
        emptyPicture={pictures.ic_no_list}
        emptyTitle={strings.NO_COUPONS()}
        error={couponsError}
        onRetry={() => dispatch(authActions.getCoupons())}
      />
    );
  // The threshold of 0.5 asks for more when the end is half a visible length away. Without a
  // nextPage, nothing is dispatched.
  return (
    <FlatList
      data={coupons.page}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <UsedCouponItem code={item.code} />}
      ListHeaderComponent={<Separator text={strings.MY_COUPONS()} style={styles.title} />}
      ItemSeparatorComponent={Gap}
      onEndReached={() => coupons.nextPage && dispatch(authActions.getCoupons(coupons.nextPage))}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16 },
  title: { marginBottom: 12 },
  gap: { height: 10 },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.alto,
  },
  icon: { width: 20, height: 20 },
});
