import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Shown while the backend is down. Only a new start of the app leads out of it. */
export const Maintenance = () => (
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
