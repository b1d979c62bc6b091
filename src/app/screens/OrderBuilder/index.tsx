import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { LinePriceButton } from '@components/LinePriceButton';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/NoConnectionView';
import { StepSlide } from '@components/StepSlide';
import { useFocusOnChange } from '@components/useFocusOnChange';
import { useOfferPrice } from '@components/useOfferPrice';
import { IS_SMALL_DEVICE } from '@constants/device';
import { getStepName, isOfferComplete, isPassed } from '@services/offer/steps';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getOffer } from '@state/offer/build';
import { colors } from '@theme/colors';
import { strings as app } from '@translations/app';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StepProductList } from './components/StepProductList';
import { StepTabBar } from './components/StepTabBar';
import { strings } from './strings';
import { useFlow } from './useFlow';

/** Lets a customer put an offer together step by step. */
export const OrderBuilder = ({ navigation }: ScreenProps<'OrderBuilder'>) => {
  const dispatch = useAppDispatch();
  const {
    currentOffer: offer,
    currentOfferLoading,
    selectedOfferItems: picks,
  } = useAppSelector(state => state.offer);
  const price = useOfferPrice();
  const { current, isLast, isMending, goTo, goOn, choose, takeOut } = useFlow(offer, { navigation });
  const heading = useFocusOnChange<View>(current);

  const retry = () =>
    dispatch(getOffer({ offerId: navigation.getParam('offerId', 0), ofCart: navigation.getParam('ofCart') }));

  if (currentOfferLoading) return <Loader pizzaBox />;
  const step = offer?.groups[current];
  if (!offer || !step) return <NoConnectionView handleConnectivity={retry} />;
  const content = (position: number) => {
    const shown = offer.groups[position] ?? step;
    return (
      <>
        <View ref={position === current ? heading : undefined} style={styles.heading}>
          <DesignSystemText mHeading textProps={{ role: 'heading' }}>
            {getStepName(shown)}
          </DesignSystemText>
          {!isPassed(shown, picks) && <CustomText error>{app.CHOOSE_AN_OPTION()}</CustomText>}
        </View>
        <StepProductList
          offer={offer}
          step={shown}
          onChoose={choose}
          onTakeOut={item => takeOut(position, item)}
        />
      </>
    );
  };
  const canGoOn = isPassed(step, picks) && (!isLast || isOfferComplete(offer, picks));
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <StepTabBar current={current} isMending={isMending} onPress={position => goTo(position)} />
      <StepSlide position={current}>{content}</StepSlide>
      <LinePriceButton
        title={isLast ? strings.FINALIZE() : strings.CONTINUE()}
        price={price}
        disabled={!canGoOn}
        onPress={goOn}
        style={styles.button}
      />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  heading: { paddingHorizontal: 16, paddingBottom: 8 },
  button: { margin: 16, marginBottom: IS_SMALL_DEVICE ? 10 : 25 },
});
