import { CustomText } from '@components/CustomText';
import { PRIVACY_POLICIES } from '@constants/webPages';
import { openOutside } from '@platform/links/openOutside';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';

interface Props {
  center: boolean;
  onShowTerms: () => void;
}

/** The text about the terms that an order accepts, with links to each document. */
export const AcceptTermsText = ({ center, onShowTerms }: Props) => (
  <CustomText secondary center={center}>
    {`${strings.ACCEPT_THE()} `}
    <CustomText secondary onPress={() => openOutside(PRIVACY_POLICIES)} style={styles.link}>
      {strings.PRIVACY_POLICY()}
    </CustomText>
    {` ${strings.READ_AND_ACCEPTED()} `}
    <CustomText secondary onPress={onShowTerms} style={styles.link}>
      {strings.TERMS_OF_SALE()}
    </CustomText>
  </CustomText>
);

const styles = StyleSheet.create({
  link: { color: colors.seaGreen, textDecorationLine: 'underline' },
});
