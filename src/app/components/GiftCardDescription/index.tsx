import { CustomText } from '@components/CustomText';
import type { Contact } from '@services/models/cart';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  receiver: Contact;
  /** Whether to leave out how the card is delivered. */
  hideDispatchDescription?: boolean;
}

/** Shows who receives a gift card. */
export const GiftCardDescription = ({ receiver, hideDispatchDescription = false }: Props) => (
  <View style={styles.column}>
    <CustomText bold style={styles.receiver}>
      {strings.FOR()}
      <CustomText>{`: ${receiver.name} (${receiver.email})`}</CustomText>
    </CustomText>
    {!hideDispatchDescription && (
      <View style={styles.note}>
        <CustomText bold style={styles.noteText}>
          {strings.DIGITAL_DELIVERY()}
          <CustomText style={styles.noteText}>{strings.IN_MINUTES()}</CustomText>
        </CustomText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 6, marginTop: 4 },
  receiver: { paddingLeft: 8 },
  note: { borderWidth: 1, borderColor: colors.giftcardOrange, borderRadius: 4, padding: 8 },
  noteText: { fontSize: 13, lineHeight: 18 },
});
