import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { CartItem } from '@components/CartItem';
import { nameOfLine } from '@components/CartItem/nameOfLine';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { asHighAsContent, ModalWrapper } from '@components/ModalWrapper';
import { Separator } from '@components/Separator';
import { SwipeToDeleteList } from '@components/SwipeToDeleteList';
import { useEmptyCartExit } from '@components/useEmptyCartExit';
import { byCountry } from '@constants/countries';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import { cartActions } from '@state/cart/actions';
import { selectedPromoLine } from '@state/cart/selectors';
import { cartSubtotalSelector } from '@state/cart/totals';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { verticalScale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SuggestivePromoBox } from './components/SuggestivePromoBox';
import { strings } from './strings';

const hasSuggestions = byCountry({ es: true }, false);

const Divider = () => <Separator style={styles.divider} />;

/** Lists the products in the cart, before the checkout or from there. */
export const CheckOrder = ({ navigation }: ScreenProps<'CheckOrder'>) => {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ cart }) => cart.prices.items);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const selectedPromo = useAppSelector(selectedPromoLine);
  const total = useAppSelector(cartSubtotalSelector);
  const hasCrossSelling = useAppSelector(({ settings }) => settings.localSettings.showCrossSelling);
  const isFromCheckout = navigation.getParam('withAddItems', false);
  useEmptyCartExit(navigation);

  return (
    <ModalWrapper
      title={strings.TITLE()}
      shouldShowGoBack
      styleContainer={asHighAsContent}
      styleContent={styles.content}
      updateGestureResponseDistance={gestureResponseDistance =>
        navigation.setParams({ gestureResponseDistance })
      }
    >
      {!isFromCheckout && <Separator />}
      {hasSuggestions && <SuggestivePromoBox />}
      <SwipeToDeleteList
        data={items}
        keyExtractor={cartItemKeyExtractor}
        nameExtractor={nameOfLine}
        renderItem={CartItem}
        withoutAmountButtons={isFromCheckout}
        disabled={isBusy}
        currentSelectedPromo={selectedPromo}
        onDeleteItem={item => dispatch(cartActions.removeAllCartItem(item))}
        ItemSeparatorComponent={Divider}
        shouldAnimate={false}
        style={styles.list}
      />
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {isFromCheckout ? (
          <View style={styles.buttons}>
            <DesignSystemButton
              link
              title={strings.DELETE()}
              onPress={() => dispatch(cartActions.clearCart())}
              textStyle={fonts.deleteItemsFont}
            />
            <DesignSystemButton
              large
              secondary
              title={strings.ADD_MORE_PRODUCTS()}
              onPress={() => navigation.navigate('Menu')}
              style={styles.wide}
            />
          </View>
        ) : (
          <AnimatedPriceButton
            title={strings.CONTINUE()}
            total={total}
            loading={isBusy}
            onPress={() => navigation.navigate(hasCrossSelling ? 'CrossSelling' : 'Cart')}
          />
        )}
      </SafeAreaView>
    </ModalWrapper>
  );
};

const styles = StyleSheet.create({
  content: { ...asHighAsContent, maxHeight: verticalScale(512) },
  list: { flexGrow: 0, flexShrink: 1 },
  divider: { marginHorizontal: 16 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: colors.separator },
  buttons: { alignItems: 'center', gap: 16 },
  wide: { width: '100%' },
});
