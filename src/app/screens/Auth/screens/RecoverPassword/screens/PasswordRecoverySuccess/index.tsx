import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Confirms that the password has been changed. */
export const PasswordRecoverySuccess = ({ navigation }: ScreenProps<'PasswordRecoverySuccess'>) => {
  const isSignedIn = navigation.getParam('isUpdatePassword', false);
  return (
    <View style={styles.screen}>
      <PictureView source={pictures.changed_password_lock} style={styles.picture} />
      <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
        {strings.TITLE()}
      </DesignSystemText>
      <CustomText center>{strings.SUBTITLE()}</CustomText>
      <DesignSystemButton
        large
        primary
        title={isSignedIn ? strings.GO_BACK() : strings.GO_TO_LOGIN()}
        onPress={() => (isSignedIn ? navigation.popToTop() : navigation.navigate('Login'))}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colors.white,
  },
  picture: { width: 150, height: 180, tintColor: colors.silver },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
