import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { BuilderTutorial } from '@components/BuilderTutorial';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/NoConnectionView';
import { mayBuyAlcohol } from '@components/productSheets';
import { priceAlone, useLinePrice } from '@components/useLinePrice';
import { isPizza } from '@constants/products';
import type { GroupProduct } from '@services/models/cart';
import {
  choicesOf,
  isOfferComplete,
  isPassed,
  isStepActive,
  offerLine,
  pickOf,
  type StepChoice,
  stepTitle,
} from '@services/offer/steps';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { dialogActions } from '@state/dialog/actions';
import { messageDialogs } from '@state/dialog/entries/messages';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { canSellAlcohol } from '@state/menu/alcohol';
import type { ScreenProps } from '@state/nav/handle';
import { buyOffer, putOffer, replaceOffer } from '@state/offer/toCart';
import { colors } from '@theme/colors';
import { strings as app } from '@translations/app';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OfferMonitor } from './components/OfferMonitor';
import { StepProductCard } from './components/StepProductCard';
import { StepTabBar } from './components/StepTabBar';
import { hasQuestions, StepSheet } from './StepSheet';
import { strings } from './strings';
import { useOffer } from './useOffer';

/** Lets a customer put an offer together, step by step. */
export const OrderBuilder = ({ navigation }: ScreenProps<'MakeYourOfferStep' | 'OrderBuilder'>) => {
  const dispatch = useAppDispatch();
  const line = navigation.getParam('line');
  const cartIndex = navigation.getParam('cartIndex', -1);
  const { offer, picks, setPicks, hasFailed, retry } = useOffer(navigation.getParam('offerId', 0), line);
  const [current, setCurrent] = useState(0);
  const menu = useAppSelector(state => state.menu.menuList);
  const sellsAlcohol = useAppSelector(canSellAlcohol);
  const { openingAlcoholTime, closingAlcoholTime } = useAppSelector(({ settings }) => settings.settings);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const wanted = offer && Object.values(picks).some(Boolean) ? offerLine(offer, picks) : null;
  const price = useLinePrice(wanted, priceAlone);
  const total = Math.max(offer?.price ?? 0, wanted ? price.amount : 0);

  const stepCount = offer?.groups.length ?? 0;
  const progress = {
    step: 'orderbuilder',
    name: navigation.getParam('title', ''),
    stepMin: String(current + 1),
    stepMax: String(stepCount),
    totalSteps: `${current + 1}/${stepCount}`,
  };
  const hasBought = useRef(false);
  const tellClosing = useLatestCallback(() => {
    if (!hasBought.current) dispatch(logEvent(EVENTS.CLOSE_OFFER(progress)));
  });
  useEffect(() => tellClosing, [tellClosing]);

  /** Closes the sheet above. */
  const showSteps = () => navigation.navigate(navigation.state.name);

  const remove = (step: number, name: string) => {
    const takeOut = () => {
      setPicks(before => ({ ...before, [step]: undefined }));
      setCurrent(step);
      showSteps();
    };
    dispatch(dialogActions.showDialog(messageDialogs.obRemoveItem(takeOut, { name })));
  };

  const openMonitor = () => {
    if (!offer) return;
    const bought = offerLine(offer, picks);
    const finish = (isAdded: boolean) => {
      hasBought.current = isAdded;
      return isAdded;
    };
    const add = async () => {
      if (cartIndex >= 0) finish(await dispatch(replaceOffer(bought, cartIndex)));
      else if (finish(await dispatch(putOffer(bought)))) {
        dispatch(logEvent(EVENTS.ADD_TO_CART_OFFER(progress)));
      }
    };
    const buy = async () => {
      if (!finish(await dispatch(buyOffer(bought)))) return;
      dispatch(logEvent(EVENTS.ADD_TO_CART_OFFER(progress, true)));
      dispatch(logEvent(EVENTS.GO_TO_CART_OFFER(progress)));
    };
    navigation.navigate('Modal', {
      content: (
        <OfferMonitor
          offer={offer}
          picks={picks}
          price={total}
          isModify={cartIndex >= 0}
          onRemove={remove}
          onAdd={add}
          onBuyNow={buy}
        />
      ),
      wrapperModalProps: { title: offer.name, shouldShowClose: true },
    });
  };

  const isLast = current >= stepCount - 1;

  const goOn = () => {
    dispatch(logEvent(EVENTS.FINISH_OFFER(progress)));
    if (isLast) openMonitor();
    else setCurrent(current + 1);
  };

  const choose = useLatestCallback((pick: GroupProduct) => {
    setPicks(before => ({ ...before, [current]: pick }));
    showSteps();
    if (!isLast) setCurrent(current + 1);
  });

  if (hasFailed) return <NoConnectionView handleConnectivity={retry} />;
  const step = offer?.groups[current];
  if (!offer || !step) return <Loader pizzaBox />;

  const isAlcohol = ({ product }: StepChoice) =>
    !isPizza(product.menuableType) &&
    menu.some(({ menuable }) => menuable.isAlcohol && menuable.id === product.menuable.productId);

  const press = (choice: StepChoice) => {
    if (choice.isChosen && !hasQuestions(choice)) {
      setPicks(before => ({ ...before, [current]: undefined }));
      return;
    }
    if (isAlcohol(choice) && !dispatch(mayBuyAlcohol())) return;
    if (!hasQuestions(choice)) {
      choose(pickOf(choice.product));
      return;
    }
    navigation.navigate('Modal', {
      content: (
        <StepSheet
          offer={offer}
          picks={picks}
          step={current}
          choice={choice}
          price={total}
          onChoose={choose}
        />
      ),
      wrapperModalProps: { shouldShowHeader: false },
    });
  };

  const pick = picks[current];
  const canGoOn = isPassed(offer, picks, current) && (!isLast || isOfferComplete(offer, picks));
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      {navigation.state.name === 'MakeYourOfferStep' && <BuilderTutorial />}
      <StepTabBar
        offer={offer}
        picks={picks}
        current={current}
        onPress={index => isStepActive(offer, picks, index) && setCurrent(index)}
      />
      <View style={styles.heading}>
        <DesignSystemText mHeading textProps={{ role: 'heading' }}>
          {stepTitle(step)}
        </DesignSystemText>
        {!isPassed(offer, picks, current) && <CustomText error>{app.CHOOSE_AN_OPTION()}</CustomText>}
      </View>
      <FlatList
        data={choicesOf(step, pick)}
        keyExtractor={({ product }) => String(product.menuable.productId)}
        renderItem={({ item }) => (
          <StepProductCard
            choice={item}
            pick={pick}
            note={
              isAlcohol(item) && !sellsAlcohol
                ? strings.ALCOHOL_MESSAGE(openingAlcoholTime, closingAlcoholTime)
                : undefined
            }
            onPress={() => press(item)}
          />
        )}
        bounces={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      <AnimatedPriceButton
        title={isLast ? strings.FINALIZE() : strings.CONTINUE()}
        total={total}
        loading={price.isLoading}
        disabled={!canGoOn || isCartBusy}
        onPress={goOn}
        style={styles.button}
      />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  heading: { paddingHorizontal: 16, paddingBottom: 8 },
  list: { flex: 1 },
  content: { gap: 10, padding: 16, paddingTop: 8 },
  button: { margin: 16 },
});
