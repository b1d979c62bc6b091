import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { Touchable } from '@components/Touchable';
import type { Company } from '@services/models/account';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';
import { ChoiceRow } from './ChoiceRow';
import { SquareCheckbox } from './SquareCheckbox';

const getCompanyInfo = ({ name, identificationType, identificationNumber }: Company) =>
  `${name} - ${identificationType} Nº\u00a0${identificationNumber}`;

interface Props {
  isRequired: boolean;
  onToggle: () => void;
  onChooseCompany: () => void;
}

/** Lets customers have the bill made out to a company. */
export const ElectronicBillCard = ({ isRequired, onToggle, onChooseCompany }: Props) => {
  const company = useAppSelector(({ auth }) => auth.currentUser?.company);
  return (
    <Card style={styles.card}>
      <Touchable role="checkbox" aria-checked={isRequired} hitSlop={8} onPress={onToggle} style={styles.row}>
        <SquareCheckbox isSelected={isRequired} />
        <DesignSystemText sHeading>{strings.ELECTRONIC_BILL()}</DesignSystemText>
      </Touchable>
      <ChoiceRow disabled={!isRequired} invalid={isRequired && !company} onPress={onChooseCompany}>
        <CustomText style={styles.company}>
          {company ? getCompanyInfo(company) : strings.CHOOSE_COMPANY()}
        </CustomText>
      </ChoiceRow>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  company: { flexShrink: 1 },
});
