import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { Company } from '@services/models/account';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  company: Company;
  onEdit: () => void;
  /** Runs when the company is chosen; absent if the list only serves to edit companies. */
  onChoose?: () => unknown;
}

export const CompanyCard = ({ company, onEdit, onChoose }: Props) => (
  <View style={styles.card}>
    <PictureView source={pictures.ic_apt} style={styles.icon} />
    <View style={styles.details}>
      <Touchable
        role={onChoose && 'button'}
        disabled={!onChoose}
        onPress={onChoose}
        hitSlop={BESIDE_TEXTS}
        style={styles.texts}
      >
        <CustomText bold>{company.name}</CustomText>
        <CustomText>{`${company.identificationType} Nº\u00a0${company.identificationNumber}`}</CustomText>
      </Touchable>
      <CustomText
        link
        onPress={onEdit}
        textProps={{ 'aria-label': `${strings.EDIT_COMPANY()}, ${company.name}` }}
      >
        {strings.EDIT_COMPANY()}
      </CustomText>
    </View>
    {company.active && (
      <CustomText bold oceanGreenColor style={styles.badge}>
        {strings.ACTIVE()}
      </CustomText>
    )}
  </View>
);

/** The area of the card beside the button for editing. */
const BESIDE_TEXTS = { top: 16, left: 52, right: 16 };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.alto,
    backgroundColor: colors.white,
  },
  icon: { width: 24, height: 24 },
  details: { flex: 1, gap: 2 },
  texts: { gap: 2 },
  badge: { position: 'absolute', top: -12, right: 12, paddingHorizontal: 6, backgroundColor: colors.white },
});
