import { Alert } from 'react-native';
import type { SystemAlert } from './types';

/** The system's dialog: one button, or a choice between cancelling and an action. */
export const systemAlert: SystemAlert = (title, message, choice) =>
  Alert.alert(
    title,
    message,
    choice && [
      { text: choice.denyText, style: 'cancel', onPress: choice.onDeny },
      ...(choice.laterText ? [{ text: choice.laterText }] : []),
      { text: choice.acceptText, onPress: choice.onAccept },
    ],
  );
