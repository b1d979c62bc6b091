import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { WINDOW_WIDTH } from '@constants/device';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const CAROUSEL_WIDTH = 0.8 * WINDOW_WIDTH;

interface Props {
  image: number;
  text: string;
  /** Elements below the text. */
  children?: ReactNode;
}

export const TutorialSlide = ({ image, text, children }: Props) => (
  <View style={styles.slide}>
    <PictureView source={image} contentFit="contain" style={styles.picture} />
    <CustomText center>{text}</CustomText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  slide: { width: CAROUSEL_WIDTH, gap: 12, paddingHorizontal: 8 },
  picture: { alignSelf: 'center', width: 210, height: 150 },
});
