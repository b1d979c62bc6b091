import { Platform } from 'react-native';
import { fonts } from './fonts';
import { withoutOutline } from './withoutOutline';

const { lineHeight } = fonts.xsBody;

/** The style of text fields. Browsers cut letters off without a line height, which would move the text on phones. */
export const inputText = {
  ...fonts.xsBody,
  lineHeight: Platform.select({ web: lineHeight }),
  padding: 0,
  ...withoutOutline,
};
