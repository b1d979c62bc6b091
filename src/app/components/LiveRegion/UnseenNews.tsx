import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

/** In milliseconds. Readers drop what comes while a sheet closes and they return to what lies below it. */
const PAUSE = 1000;

/** Tells those who hear the screen what all others see for themselves. An empty text says nothing. */
export const UnseenNews = ({ text }: { text: string }) => {
  const [told, setTold] = useState(text);

  useEffect(() => {
    const timer = setTimeout(() => setTold(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <LiveRegion style={styles.region}>
      {told !== '' && <CustomText style={styles.unseen}>{told}</CustomText>}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({
  region: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  unseen: { color: colors.transparent },
});
