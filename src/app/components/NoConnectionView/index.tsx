/*
 * Fills its parent with a message about the missing connection and a button to try again. It
 * doesn't check the connection itself: the parent decides when to show it and when to replace it.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  /** Loads the screen's data again. */
  handleConnectivity: () => unknown;
}

export const NoConnectionView = ({ handleConnectivity }: Props) => (
  <View style={styles.panel}>
    <PictureView source={pictures.ic_network_error} style={styles.picture} />
    <CustomText title center>
      {strings.NO_CONNECTION()}
    </CustomText>
    <CustomText primary center>
      {strings.DESCRIPTION_NO_CONNECTION()}
    </CustomText>
    <DesignSystemButton
      large
      primary
      title={strings.TRY_AGAIN()}
      onPress={handleConnectivity}
      style={styles.button}
    />
  </View>
);

/**
 * Margins add to the gap: 12 + 15 = 27 points lie between picture and title, and 12 + 20 = 32
 * above the button.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 20,
    backgroundColor: colors.white,
  },
  picture: { width: verticalScale(150), height: verticalScale(150), marginBottom: 15 },
  button: { width: '100%', marginTop: 20 },
});
