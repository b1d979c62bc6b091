/*
 * While it is mounted, this screen dispatches `reopen` every 15 seconds and shows a picture with
 * two centred texts. The view reads nothing from the store, so the outcome of a check doesn't
 * change what is drawn here.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { useAppDispatch } from '@state/hooks';
import { reopen } from '@state/menu/reopen';
import { colors } from '@theme/colors';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** The pause between two checks of the backend, in milliseconds. */
const PAUSE = 15_000;

/** Shown while the backend is closed for maintenance. */
export const Maintenance = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    // An interval first fires after a full pause, so the first check comes 15 seconds after
    // mounting, not at once.
    const timer = setInterval(() => dispatch(reopen()), PAUSE);
    // Without this, the timer would go on dispatching after the screen has gone.
    return () => clearInterval(timer);
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <PictureView source={pictures.ic_maintenance} style={styles.picture} />
      <CustomText title bold center>
        {strings.TITLE()}
      </CustomText>
      <CustomText subtitle center>
        {strings.SUBTITLE()}
      </CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    backgroundColor: colors.white,
  },
  picture: { width: 265, height: 170 },
});
