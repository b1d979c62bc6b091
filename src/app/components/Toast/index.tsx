import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

const DURATION = 2500;

/** A short message that goes by itself: `toast` is drawn last in the view that it lies over. */
export const useToast = () => {
  const [shown, setShown] = useState<{ text: string } | null>(null);

  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(null), DURATION);
    return () => clearTimeout(timer);
  }, [shown]);

  const toast = (
    <LiveRegion pointerEvents="none" style={styles.area}>
      {shown && <CustomText style={styles.toast}>{shown.text}</CustomText>}
    </LiveRegion>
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
