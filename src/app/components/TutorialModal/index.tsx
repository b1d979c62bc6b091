import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { OverlayModal } from '@components/OverlayModal';
import { Separator } from '@components/Separator';
import { byCountry } from '@constants/countries';
import { authActions } from '@state/auth/actions';
import { showTutorialSelector } from '@state/auth/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { isLastItem } from '@utils/lists';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PortionLegend } from './PortionLegend';
import { strings } from './strings';
import { CAROUSEL_WIDTH, TutorialSlide } from './TutorialSlide';

const [first, second, third] = byCountry(
  {
    es: [pictures.img_tutorial_1es, pictures.img_tutorial_2es, pictures.img_tutorial_3es],
    pt: [pictures.img_tutorial_1pt, pictures.img_tutorial_2pt, pictures.img_tutorial_3pt],
  },
  [pictures.img_tutorial_1cl, pictures.img_tutorial_2cl, pictures.img_tutorial_3cl],
);

const STEPS = [
  { text: strings.STEPS(), image: first },
  { text: strings.PRESS(), image: second, children: <PortionLegend /> },
  {
    text: strings.TRY(),
    image: third,
    children: (
      <CustomText bold center>
        {strings.MAKE()}
      </CustomText>
    ),
  },
];

/** Explains once to each customer how to put a pizza together. */
export const TutorialModal = () => {
  const dispatch = useAppDispatch();
  const { showTutorial, userId } = useAppSelector(showTutorialSelector);
  const [current, setCurrent] = useState(0);

  useEffect(() => {
    dispatch(authActions.getReadTutorial(userId));
  }, [dispatch, userId]);

  const isLast = isLastItem(STEPS, current);
  return (
    <OverlayModal visible={showTutorial} aria-label={strings.TUTORIAL()}>
      <View style={styles.card}>
        <CustomText title center textProps={{ role: 'heading' }}>
          {strings.TUTORIAL()}
        </CustomText>
        <Separator />
        <CustomText bold center>
          {strings.CUSTOMIZE()}
        </CustomText>
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / CAROUSEL_WIDTH))}
          style={styles.carousel}
        >
          {STEPS.map(step => (
            <TutorialSlide key={step.text} {...step} />
          ))}
        </ScrollView>
        <View style={styles.dots}>
          {STEPS.map(({ text }, index) => (
            <View key={text} style={[styles.dot, index === current && styles.active]} />
          ))}
        </View>
        <DesignSystemButton
          large
          primary={isLast}
          link={!isLast}
          title={isLast ? strings.START() : strings.SKIP()}
          onPress={() => dispatch(authActions.closeTutorial(userId))}
        />
      </View>
    </OverlayModal>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: 12,
    width: '90%',
    padding: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  carousel: { alignSelf: 'center', flexGrow: 0, width: CAROUSEL_WIDTH },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.4, backgroundColor: colors.oceanGreen },
  active: { opacity: 1 },
});
