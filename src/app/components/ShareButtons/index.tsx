import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { dialogActions } from '@state/dialog/actions';
import { messageDialogs } from '@state/dialog/entries/messages';
import { useAppDispatch } from '@state/hooks';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';
import { SHARING_OPTIONS, type Share, type SharingOption, shareTargets } from './targets';

export { SHARING_OPTIONS } from './targets';

/** The delay in milliseconds before another app opens, so that the customer can read that the code was copied. */
const TOAST_DELAY = 1500;

interface Props extends Share {
  /** The message for WhatsApp, in which asterisks make a text bold. */
  whatsappMessage: string;
  /** Runs at once, while the other app opens after a delay. */
  onSharePress: () => void;
  exclude?: SharingOption;
  /** Whether the buttons are boxes with icons, and not round pictures. */
  outlined?: boolean;
}

/** Buttons for sharing an invitation. */
export const ShareButtonList = (props: Props) => {
  const { whatsappMessage, onSharePress, exclude, outlined = false, ...share } = props;
  const dispatch = useAppDispatch();
  // Facebook only shares addresses.
  const hidden = [exclude, !share.appUrl && SHARING_OPTIONS.FACEBOOK];

  const press = (option: SharingOption) => {
    onSharePress();
    const message = option === SHARING_OPTIONS.WHATSAPP ? whatsappMessage : share.message;
    setTimeout(async () => {
      try {
        await shareTargets[option].run({ ...share, message });
      } catch {
        dispatch(dialogActions.showDialog(messageDialogs.onFailure(strings.SHARE_ERROR())));
      }
    }, TOAST_DELAY);
  };

  return (
    <View role="group" aria-label={strings.INVITE_FRIENDS()} style={styles.row}>
      {Object.values(SHARING_OPTIONS)
        .filter(option => !hidden.includes(option))
        .map(option => (
          <Touchable
            key={option}
            accessibilityLabel={shareTargets[option].label}
            onPress={() => press(option)}
            style={outlined && styles.box}
          >
            <PictureView
              source={shareTargets[option][outlined ? 'sign' : 'picture']}
              style={outlined ? styles.sign : styles.picture}
            />
          </Touchable>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  picture: { width: 48, height: 48 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderColor: colors.seaGreen,
    borderRadius: 4,
  },
  sign: { width: 20, height: 20, tintColor: colors.seaGreen },
});
