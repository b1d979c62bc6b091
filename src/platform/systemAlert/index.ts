import { Alert } from 'react-native';

/** The phone's own alert, with one button. */
export const systemAlert = (title: string, message?: string) => Alert.alert(title, message);
