/*
 * Shows the name and email of the current user from the auth state, with a button that logs out.
 * The button only dispatches the action; the screen doesn't navigate by itself afterwards.
 */
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Who is signed in, and the way out. */
export const Profile = () => {
  const dispatch = useAppDispatch();
  // Can be missing, hence the optional access below: both texts are then empty, and the button
  // still shows.
  const user = useAppSelector(({ auth }) => auth.currentUser);
  return (
    <View style={styles.screen}>
      <View>
        <DesignSystemText mHeading center>
          {user?.name}
        </DesignSystemText>
        <DesignSystemText xsBody center>
          {user?.email}
        </DesignSystemText>
      </View>
      <DesignSystemButton
        large
        secondary
        title={strings.LOGOUT()}
        onPress={() => dispatch(authActions.logout())}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 32, padding: 24, backgroundColor: colors.white },
});
