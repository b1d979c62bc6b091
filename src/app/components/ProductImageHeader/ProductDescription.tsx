import { CustomText } from '@components/CustomText';
import { StyleSheet } from 'react-native';

/** What a product is, below its picture. */
export const ProductDescription = ({ text, center }: { text?: string | null; center?: boolean }) =>
  text ? (
    <CustomText secondary center={center} textProps={{ numberOfLines: 2 }} style={styles.text}>
      {text}
    </CustomText>
  ) : null;

const styles = StyleSheet.create({ text: { marginTop: 12 } });
