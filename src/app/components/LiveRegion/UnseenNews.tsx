import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

/** The delay in milliseconds. Screen readers drop announcements while a sheet closes. */
const PAUSE = 1000;

/** Announces to screen readers what others can see on the screen. An empty text isn't announced. */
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
  // Screen readers pass over what has no size. A colour wouldn't hide it: browsers can replace all of them.
  region: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' },
  // Otherwise each letter gets a line, and some readers spell the text.
  unseen: { width: 300 },
});
