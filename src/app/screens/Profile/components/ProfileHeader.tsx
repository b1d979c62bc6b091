import { pictures } from '@assets';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { crustoPointsEnabled } from '@constants/settings';
import { colors } from '@theme/colors';
import { formatCrustoPoints } from '@translations/points';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';

interface Props {
  name?: string;
  isLoggedUser: boolean;
  points: number;
  onSettingsPressed: () => void;
  /** Opens the points of a registered customer, or the sign-in for others. */
  onCrustoPointsPressed: () => void;
}

const invitation = () => (crustoPointsEnabled ? strings.START_REGISTER() : strings.REGISTER());

/** Shows the customer's name and points. */
export const ProfileHeader = (props: Props) => {
  const { isLoggedUser, points } = props;
  const hasButton = !isLoggedUser || crustoPointsEnabled;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.badge}>
          <PictureView source={pictures.ic_profile_colors} style={styles.picture} />
        </View>
        <View style={styles.name}>
          <DesignSystemText sHeading textProps={{ role: 'heading', numberOfLines: 2 }}>
            {props.name || strings.GUEST()}
          </DesignSystemText>
          {isLoggedUser && (
            <DesignSystemButton
              link
              title={strings.SETTINGS()}
              onPress={props.onSettingsPressed}
              style={styles.settings}
            />
          )}
        </View>
      </View>
      {hasButton && (
        <DesignSystemButton
          primary
          title={isLoggedUser ? `${strings.YOU_GOT()} ${formatCrustoPoints(points)}` : invitation()}
          onPress={props.onCrustoPointsPressed}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.wildSand,
  },
  picture: { width: 38, height: 38 },
  name: { flex: 1 },
  settings: { alignSelf: 'flex-start' },
});
