import { Platform } from 'react-native';
import { fonts } from './fonts';
import { withoutOutline } from './withoutOutline';

const { lineHeight } = fonts.xsBody;

/** What is typed into a field. Browsers cut letters off without a line height; on phones it would move the text. */
export const inputText = {
  ...fonts.xsBody,
  lineHeight: Platform.select({ web: lineHeight }),
  padding: 0,
  ...withoutOutline,
};
