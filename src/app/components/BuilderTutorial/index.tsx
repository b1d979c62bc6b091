/*
 * Shows a tutorial of three slides in an overlay, as long as the store says that it should be
 * visible. On mounting it asks the store for the reading state of the current user, and its button
 * closes the tutorial for that same user. The slides are built once, when the module loads, from
 * pictures chosen by country, while the scroll position decides which dot is lit and how the
 * button looks.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { OverlayModal } from '@components/OverlayModal';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { byCountry } from '@constants/countries';
import { authActions } from '@state/auth/actions';
import { showTutorialSelector } from '@state/auth/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { isLastItem } from '@utils/lists';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from './strings';

/**
 * `active` has to follow `dot` in the style list, because it overrides the opacity of 0.4.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: 12,
    width: '90%',
    padding: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  slide: { gap: 12, paddingHorizontal: 8 },
  picture: { alignSelf: 'center', width: 210, height: 150 },
  portions: { flexDirection: 'row', flexWrap: 'wrap' },
  portion: { flexDirection: 'row', alignItems: 'center', gap: 6, width: '50%', padding: 4 },
  circle: { width: 22, height: 22 },
  caption: { flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.4, backgroundColor: colors.oceanGreen },
  active: { opacity: 1 },
});

/**
 * The texts also serve as keys in the list, so no two of them may be equal. With a width of 50%
 * each, the four portions wrap into two rows.
 */
const portions = [
  { picture: pictures.circle_full, text: strings.WHOLE() },
  { picture: pictures.circle_full_x2, text: strings.DOUBLE() },
  { picture: pictures.circle_half_1, text: strings.HALF() },
  { picture: pictures.circle_half_1_x2, text: strings.DOUBLE_HALF() },
];

/**
 * The order in each list is the order of the slides. The last argument holds the pictures for when
 * neither `es` nor `pt` applies.
 */
const [first, second, third] = byCountry(
  {
    es: [pictures.img_tutorial_1es, pictures.img_tutorial_2es, pictures.img_tutorial_3es],
    pt: [pictures.img_tutorial_1pt, pictures.img_tutorial_2pt, pictures.img_tutorial_3pt],
  },
  [pictures.img_tutorial_1cl, pictures.img_tutorial_2cl, pictures.img_tutorial_3cl],
);

/**
 * `detail` is optional extra content below a slide's text. Each `text` is the key of both its
 * slide and its dot, so it has to be unique.
 */
const slides = [
  { picture: first, text: strings.STEPS() },
  {
    picture: second,
    text: strings.PRESS(),
    detail: (
      <View style={styles.portions}>
        {portions.map(({ picture, text }) => (
          <View key={text} style={styles.portion}>
            <PictureView source={picture} style={styles.circle} />
            <CustomText disclaimer style={styles.caption}>
              {text}
            </CustomText>
          </View>
        ))}
      </View>
    ),
  },
  {
    picture: third,
    text: strings.TRY(),
    detail: (
      <CustomText bold center>
        {strings.MAKE()}
      </CustomText>
    ),
  },
];

/** Explains once to each customer how something is put together. */
export const BuilderTutorial = () => {
  const dispatch = useAppDispatch();
  const { showTutorial, userId } = useAppSelector(showTutorialSelector);
  const [current, setCurrent] = useState(0);
  // The scroll view and each slide share this width. Paging moves by the scroll view's own width,
  // so a different slide width would make the pages stop between slides.
  const width = useWindowDimensions().width * 0.8;

  // Runs again if another user signs in, since the reading state is asked for by user.
  useEffect(() => {
    dispatch(authActions.getReadTutorial(userId));
  }, [dispatch, userId]);

  // Leaving early and finishing dispatch the same action, so a skipped tutorial is closed like a
  // finished one. Only the button's title and look differ.
  const isLast = isLastItem(slides, current);
  // The current slide is the offset divided by the width, rounded. In a window 400 wide a slide is
  // 320 wide, so an offset of 159 still gives slide 0 and 160 gives slide 1: the dot changes
  // halfway.
  return (
    <OverlayModal visible={showTutorial}>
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
          onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
          style={{ width, flexGrow: 0 }}
        >
          {slides.map(({ picture, text, detail }) => (
            <View key={text} style={[styles.slide, { width }]}>
              <PictureView source={picture} contentFit="contain" style={styles.picture} />
              <CustomText center>{text}</CustomText>
              {detail}
            </View>
          ))}
        </ScrollView>
        <View style={styles.dots}>
          {slides.map(({ text }, index) => (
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
