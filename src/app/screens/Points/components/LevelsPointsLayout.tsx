/*
 * Shows the points screen as a vertical page: a card with the balance, the membership dates and
 * the level progress, and below it a sideways list of rewards. The balance and the rewards come
 * from the parent through props, the level data from store selectors. Refreshing belongs to the
 * outer page, while redeeming goes back to the parent with the chosen reward.
 */
import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CART_BUTTON_HEIGHT } from '@components/CheckOrderBar';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { openLandingLoyalty } from '@components/LandingLoyalty/open';
import { PictureView } from '@components/PictureView';
import { TABBAR_WITH_NOTCH_HEIGHT } from '@constants/device';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { isLevelGoldSelector, userLoyaltyLevelSelector } from '@state/loyalties/levels';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { formatCount } from '@utils/money';
import { FlatList, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '../strings';
import type { PointsLayoutProps } from '../types';
import { LevelBars } from './LevelBars';
import { cardSnapValue, RedeemableProductCard } from './RedeemableProductCard';

/**
 * Facts in the same row share its width equally. Their content is spread from top to bottom, so
 * the values stay level even if one title wraps onto more lines.
 */
const Fact = ({ title, value }: { title: string; value: string }) =>
  value !== '' && (
    <View style={styles.fact}>
      <CustomText center>{title}</CustomText>
      <CustomText bold center>
        {value}
      </CustomText>
    </View>
  );

/** The points screen for countries with levels: the balance, the next level, and what points can buy. */
export const LevelsPointsLayout = (props: PointsLayoutProps) => {
  // userPoints decides which rewards are enabled, and animatedPoints is for display alone, so the
  // running count doesn't switch buttons. A reward that costs exactly the balance can be redeemed,
  // unless the cart is loading, which disables all of them.
  const { rewards, userPoints, cartLoading } = props;
  const dispatch = useAppDispatch();
  // Two kinds of points meet here: userPoints can be spent, while levelPoints are measured against
  // the next level's minimum. The rest object keeps the dates and the progress for the bars.
  const { currentLevel, nextLevel, levelPoints, ...user } = useAppSelector(userLoyaltyLevelSelector);
  // At gold the sentence about the points still needed is left out, but the experience line stays
  // as long as there is a current and a next level. The difference is held at 0 or above: with 700
  // of 1000 points it says 300, and with 1200 it says 0 until the level itself changes.
  const isLevelGold = useAppSelector(isLevelGoldSelector);
  // The list may sit inside the ScrollView because it scrolls the other way. Its snap interval has
  // to equal the width of a card plus both its margins, or the cards would drift further off their
  // resting place with each swipe; that is why the card's own module exports the value.
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <CustomText>{strings.HAVE()}</CustomText>
        <View style={styles.balance}>
          <CustomText style={fonts.crustoPoints}>{formatCount(props.animatedPoints)}</CustomText>
          <PictureView source={pictures.points_balance} style={styles.stars} />
        </View>
        <View style={styles.facts}>
          <Fact title={strings.YOU_JOINED_PROGRAM()} value={user.registerDate} />
          <Fact title={strings.YOUR_LAST_PURCHASE()} value={user.lastPurchaseDate} />
        </View>
        <LevelBars progress={user.progress} />
        {currentLevel && nextLevel && (
          <>
            <CustomText center>{strings.YOU_ARE_LEVEL(currentLevel.name)}</CustomText>
            <CustomText center>
              {strings.YOU_HAVE_EXPERIENCE(`${formatCount(levelPoints)}/${formatCount(nextLevel.minPoints)}`)}
            </CustomText>
            {!isLevelGold && (
              <CustomText center style={styles.next}>
                {strings.SUM_NEXT_LEVEL_POINTS(
                  Math.max(0, nextLevel.minPoints - levelPoints),
                  nextLevel.name,
                )}
              </CustomText>
            )}
          </>
        )}
        <DesignSystemButton
          primary
          title={strings.KNOW_MORE()}
          onPress={() => dispatch(openLandingLoyalty())}
          style={styles.knowMore}
        />
      </Card>
      <DesignSystemText mHeading center style={styles.products}>
        {strings.PRODUCTS_TITLE()}
      </DesignSystemText>
      <CustomText center style={styles.subtitle}>
        {strings.PRODUCTS_SUBTITLE()}
      </CustomText>
      <FlatList
        horizontal
        data={rewards}
        extraData={[userPoints, cartLoading]}
        keyExtractor={({ id, productId }) => `${id}${productId}`}
        renderItem={({ item }) => (
          <RedeemableProductCard
            reward={item}
            disabled={cartLoading || userPoints < item.points}
            onRedeem={() => props.onRedeem(item)}
          />
        )}
        bounces={false}
        decelerationRate="fast"
        snapToInterval={cardSnapValue}
        snapToAlignment="center"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </ScrollView>
  );
};

/**
 * The bottom padding keeps the end of the page, the reward cards, clear of the tab bar and the
 * cart button that lie over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.wildSand },
  content: { paddingBottom: TABBAR_WITH_NOTCH_HEIGHT + CART_BUTTON_HEIGHT + 10 },
  card: { alignItems: 'center', margin: 8, padding: 16 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  stars: { width: 28, height: 28 },
  facts: { alignSelf: 'stretch', flexDirection: 'row', marginVertical: 12 },
  fact: { flex: 1, justifyContent: 'space-between' },
  next: { marginTop: 10, marginBottom: 10 },
  knowMore: { alignSelf: 'stretch', marginTop: 20 },
  products: { marginTop: 27 },
  subtitle: { marginBottom: 21 },
  row: { paddingHorizontal: 2 },
});
