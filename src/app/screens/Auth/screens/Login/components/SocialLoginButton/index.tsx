import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

const providerDetails = {
  Facebook: { color: colors.facebookBlue, icon: pictures.provider_facebook },
  Google: { color: colors.googleRed, icon: pictures.provider_google },
  Apple: { color: colors.black, icon: pictures.provider_apple },
};

interface Props {
  socialName: keyof typeof providerDetails;
  onPress: () => unknown;
}

/** Signs in with the account of a social provider. */
export const SocialLoginButton = ({ socialName, onPress }: Props) => {
  const { color, icon } = providerDetails[socialName];
  return (
    <Touchable
      accessibilityLabel={socialName}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }]}
    >
      <PictureView source={icon} style={styles.icon} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 5,
    borderRadius: 5,
  },
  icon: { width: 24, height: 24, tintColor: colors.white },
});
