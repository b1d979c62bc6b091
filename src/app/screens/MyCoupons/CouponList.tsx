import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { ListPlaceholder } from '@components/ListPlaceholder';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { withLoader } from '@components/withLoader';
import type { UsedCouponsPage } from '@services/models/account';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { ownTexts } from '@translations/tables';
import { FlatList, StyleSheet, View } from 'react-native';

const strings = ownTexts(
  { myCoupons: 'Mis cupones', noCoupons: 'No tienes cupones usados', used: 'Usado' },
  { myCoupons: 'Meus cupões', noCoupons: 'Não tens cupões usados', used: 'Usado' },
);

interface Props {
  /** The coupons; absent until they have loaded. */
  coupons?: UsedCouponsPage['page'];
  loading: boolean;
  error: unknown;
  handleEndReached: () => unknown;
  onRetry: () => unknown;
}

const UsedCouponItem = ({ code }: { code: string }) => (
  <View style={styles.coupon}>
    <PictureView source={pictures.ic_coupon} style={styles.icon} />
    <View>
      <CustomText bold style={styles.code}>
        {code}
      </CustomText>
      <CustomText>{strings.USED()}</CustomText>
    </View>
  </View>
);

const Gap = () => <View style={styles.gap} />;

/** Whether to show a spinner. It isn't shown while further coupons load, so that the list stays in place. */
const isWaiting = ({ coupons, loading, error }: Props) =>
  loading ? Boolean(error) || !coupons?.length : !coupons && !error;

export const CouponList = withLoader<Props>(
  isWaiting,
  true,
)(({ coupons, error, handleEndReached, onRetry }) =>
  error || !coupons?.length ? (
    <ListPlaceholder
      // If loading fails, the list doesn't claim to be empty.
      isEmpty={coupons?.length === 0}
      emptyPicture={pictures.ic_no_list}
      emptyTitle={strings.NO_COUPONS()}
      error={error}
      onRetry={onRetry}
    />
  ) : (
    <FlatList
      data={coupons}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <UsedCouponItem code={item.code} />}
      ListHeaderComponent={<Separator text={strings.MY_COUPONS()} style={styles.title} />}
      ItemSeparatorComponent={Gap}
      onEndReached={handleEndReached}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  ),
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  content: { padding: margins.list },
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
    backgroundColor: colors.wildSand,
  },
  icon: { width: 20, height: 20, tintColor: colors.dustyGray },
  code: { color: colors.doveGray },
});
