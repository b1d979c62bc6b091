import { CustomText } from '@components/CustomText';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

interface Props {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** What holds no longer, in money or points. Nobody hears that it is struck out, so it isn't read. */
export const FormerPrice = ({ children, style }: Props) => (
  <CustomText textProps={hidden} style={[style, styles.struckOut]}>
    {children}
  </CustomText>
);

const hidden = { 'aria-hidden': true };

const styles = StyleSheet.create({ struckOut: { textDecorationLine: 'line-through' } });
