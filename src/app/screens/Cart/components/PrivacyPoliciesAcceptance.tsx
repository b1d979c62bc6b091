import { CustomSwitch } from '@components/CustomSwitch';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet, View } from 'react-native';
import { AcceptTermsText } from './AcceptTermsText';

interface Props {
  /** The customer has accepted once and for all. */
  isSettled: boolean;
  accepted: boolean;
  onChange: (accepted: boolean) => void;
  onShowTerms: () => void;
}

/** Without this no order can be given. */
export const PrivacyPoliciesAcceptance = ({ isSettled, accepted, onChange, onShowTerms }: Props) => {
  const text = <AcceptTermsText center={isSettled} onShowTerms={onShowTerms} />;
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
});
