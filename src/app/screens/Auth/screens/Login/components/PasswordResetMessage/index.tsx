import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../strings';

interface Props {
  onPress: () => void;
}

/** Tells a customer whose password has expired how to get a new one. */
export const PasswordResetMessage = ({ onPress }: Props) => (
  <View style={styles.panel}>
    <CustomText secondary>
      {strings.PASSWORD_RESET_ERROR_MESSAGE()}
      <CustomText link onPress={onPress}>
        {strings.PASSWORD_RESET_ERROR_LINK()}
      </CustomText>
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    padding: 10,
    marginTop: 15,
    borderWidth: 1,
    borderColor: colors.alto,
    backgroundColor: colors.white,
  },
});
