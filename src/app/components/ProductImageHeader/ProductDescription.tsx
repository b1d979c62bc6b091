import { CustomText } from '@components/CustomText';
import { fonts } from '@theme/fonts';
import { StyleSheet } from 'react-native';

/** The description below a product's picture. */
export const ProductDescription = ({ text, center }: { text?: string | null; center?: boolean }) =>
  text ? (
    <CustomText center={center} style={styles.text}>
      {text}
    </CustomText>
  ) : null;

const styles = StyleSheet.create({ text: { ...fonts.catalogStepDescription, marginTop: 12 } });
