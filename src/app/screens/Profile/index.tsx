import { Card } from '@components/Card';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { InviteFriendsCard } from '@components/InviteFriendsCard';
import { useToast } from '@components/Toast';
import { TABBAR_WITH_NOTCH_HEIGHT, VERSION } from '@constants/device';
import { authActions } from '@state/auth/actions';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { accountDialogs } from '@state/auth/session/dialogs';
import { dialogActions } from '@state/dialog/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { unconfirmedPointsSelector } from '@state/loyalties/balance';
import type { ScreenProps } from '@state/nav/handle';
import { shouldShowMemberGetMember } from '@state/settings/switches';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { dateFormat } from '@utils/dates';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProfileHeader } from './components/ProfileHeader';
import { ProfileSection } from './components/ProfileSection';
import { profileSections, profileSectionsGuestUser } from './sections';
import { strings } from './strings';

/** The profile: the customer's data, help, and the sign-out. */
export const Profile = ({ navigation }: ScreenProps<'Profile'>) => {
  const dispatch = useAppDispatch();
  const { toast, showToast } = useToast();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const isLoggedUser = useAppSelector(isLoggedUserSelector);
  const canInvite = useAppSelector(shouldShowMemberGetMember);
  const points = useAppSelector(unconfirmedPointsSelector);

  const goToSignUp = () => {
    const known = user && {
      name: user.name,
      email: user.email,
      phone: user.phone ?? undefined,
      birthdate: user.birthdate ? dateFormat(user.birthdate) : undefined,
    };
    dispatch(dialogActions.showDialog(accountDialogs.logGuestUser('SignUp', known ?? undefined)));
  };

  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Card style={styles.card}>
          <ProfileHeader
            name={user?.name}
            isLoggedUser={isLoggedUser}
            points={points}
            onSettingsPressed={() => navigation.navigate('AccountConfiguration')}
            onCrustoPointsPressed={isLoggedUser ? () => navigation.navigate('Points') : goToSignUp}
          />
          {(isLoggedUser ? profileSections : profileSectionsGuestUser).map(section => (
            <ProfileSection
              key={section.title}
              {...section}
              onGoToSectionScreen={route => navigation.navigate(route)}
            />
          ))}
          <DesignSystemButton
            link
            title={strings.LOGOUT()}
            onPress={() => dispatch(authActions.logout())}
            style={styles.logout}
          />
        </Card>
        {canInvite && (
          <InviteFriendsCard
            triggerToast={() => showToast(strings.CLIPBOARD_TOAST())}
            style={styles.invitation}
          />
        )}
        <DesignSystemText xsBody center style={styles.version}>
          {`${strings.VERSION()} ${VERSION}`}
        </DesignSystemText>
      </ScrollView>
      {toast}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wildSand },
  content: { paddingBottom: TABBAR_WITH_NOTCH_HEIGHT + 16 },
  card: { padding: margins.list },
  logout: { alignSelf: 'center', marginTop: 24, marginBottom: 8 },
  invitation: { marginTop: 12 },
  version: { marginTop: 16, color: colors.doveGray },
});
