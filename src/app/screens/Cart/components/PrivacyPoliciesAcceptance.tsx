import { CustomSwitch } from '@components/CustomSwitch';
import { CustomText } from '@components/CustomText';
import { PRIVACY_POLICIES } from '@constants/webPages';
import { openOutside } from '@platform/links/openOutside';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** The customer has accepted once and for all. */
  isSettled: boolean;
  accepted: boolean;
  onChange: (accepted: boolean) => void;
  onShowTerms: () => void;
}

/** Without this no order can be given. */
export const PrivacyPoliciesAcceptance = ({ isSettled, accepted, onChange, onShowTerms }: Props) => {
  const text = (
    <CustomText secondary center={isSettled}>
      {`${strings.ACCEPT_THE()} `}
      <CustomText secondary onPress={() => openOutside(PRIVACY_POLICIES)} style={styles.link}>
        {strings.PRIVACY_POLICY()}
      </CustomText>
      {` ${strings.READ_AND_ACCEPTED()} `}
      <CustomText secondary onPress={onShowTerms} style={styles.link}>
        {strings.TERMS_OF_SALE()}
      </CustomText>
    </CustomText>
  );
  return (
    <View style={styles.section}>
      {isSettled ? (
        text
      ) : (
        <CustomSwitch
          value={accepted}
          onChange={onChange}
          title={`${strings.ACCEPT_THE()} ${strings.PRIVACY_POLICY()}`}
          invalid={!accepted}
          error={strings.REQUIRED_PRIVACY_POLICIES()}
        >
          {text}
        </CustomSwitch>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  link: { color: colors.seaGreen, textDecorationLine: 'underline' },
});
