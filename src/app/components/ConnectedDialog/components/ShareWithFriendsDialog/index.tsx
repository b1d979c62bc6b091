import { InviteFriendsCard } from '@components/InviteFriendsCard';
import { strings as invitation } from '@components/InviteFriendsCard/strings';
import { OverlayModal } from '@components/OverlayModal';
import { UnseenExit } from '@components/OverlayModal/UnseenExit';
import { useToast } from '@components/Toast';
import { strings } from '@translations/home';
import { StyleSheet } from 'react-native';
import type { DialogProps } from '../../types';

/** Invites customers to invite their friends. */
export const ShareWithFriendsDialog = ({ visible, onCloseDialog }: DialogProps<'shareWithFriends'>) => {
  const { toast, showToast } = useToast();
  return (
    <OverlayModal
      visible={visible}
      aria-label={invitation.TITLE()}
      closeOnOverlayPress
      onRequestClose={onCloseDialog}
    >
      <InviteFriendsCard triggerToast={() => showToast(strings.CLIPBOARD_TOAST())} style={styles.card} />
      {toast}
      <UnseenExit onPress={onCloseDialog} />
    </OverlayModal>
  );
};

const styles = StyleSheet.create({ card: { width: '90%' } });
