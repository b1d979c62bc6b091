import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DURATION = 2500;

/** A short message that goes by itself: `toast` is drawn last in the view that it lies over. */
export const useToast = () => {
  const [shown, setShown] = useState<{ text: string } | null>(null);

  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(null), DURATION);
    return () => clearTimeout(timer);
  }, [shown]);

  const toast = shown && (
    <View pointerEvents="none" style={styles.area}>
      <CustomText textProps={{ 'aria-live': 'polite' }} style={styles.toast}>
        {shown.text}
      </CustomText>
    </View>
  );
  return { toast, showToast: (text: string) => setShown({ text }) };
};

const styles = StyleSheet.create({
  /** A little below the middle. */
  area: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 100,
  },
  toast: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.translucentDarkBlack,
    color: colors.white,
  },
});
