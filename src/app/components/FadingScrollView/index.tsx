import { LinearGradient } from '@components/LinearGradient';
import { changeColorOpacity, colors } from '@theme/colors';
import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  /** The maximum height. Longer content can be scrolled. */
  maxHeight: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A remaining distance that is too small to count as more content. */
const LITTLE = 8;

/** A short list that can be scrolled. Its lower end is faded while there is more below. */
export const FadingScrollView = ({ maxHeight, style, children }: Props) => {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [offset, setOffset] = useState(0);
  const hasMore = contentHeight - height - offset > LITTLE;
  return (
    <View style={[styles.area, { maxHeight }, style]}>
      <ScrollView
        persistentScrollbar
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, contentSize) => setContentHeight(contentSize)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
      >
        {children}
      </ScrollView>
      {hasMore && (
        <LinearGradient colors={[changeColorOpacity(colors.white), colors.white]} style={styles.fade} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flexShrink: 1, width: '100%' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 32 },
});
