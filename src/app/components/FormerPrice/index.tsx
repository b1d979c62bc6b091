import { CustomText } from '@components/CustomText';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

interface Props {
  children: string;
  style?: StyleProp<TextStyle>;
}

/**
 * A price that no longer applies, crossed out. Screen readers skip it, because they can't tell that it is crossed out.
 */
export const FormerPrice = ({ children, style }: Props) => (
  <CustomText textProps={hidden} style={[style, styles.struckOut]}>
    {children}
  </CustomText>
);

const hidden = { 'aria-hidden': true };

const styles = StyleSheet.create({ struckOut: { textDecorationLine: 'line-through' } });
