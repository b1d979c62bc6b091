import { CustomSwitch } from '@components/CustomSwitch';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import type { Ref } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import { type Shaker, useShaking } from '../useShaking';
import { AcceptTermsText } from './AcceptTermsText';

interface Props {
  ref?: Ref<Shaker>;
  /** Whether the customer has already accepted the policies for all orders. */
  isSettled: boolean;
  accepted: boolean;
  onChange: (accepted: boolean) => void;
  onShowTerms: () => void;
}

/** The checkbox for the privacy policies, which must be accepted before ordering. */
export const PrivacyPoliciesAcceptance = ({ ref, isSettled, accepted, onChange, onShowTerms }: Props) => {
  const text = <AcceptTermsText center={isSettled} onShowTerms={onShowTerms} />;
  const { view, shaking } = useShaking<View>(ref);
  return (
    <Animated.View ref={view} style={[styles.section, shaking]}>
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
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  section: { paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.separator },
});
