import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { Touchable } from '@components/Touchable';
import { openCompanies } from '@screens/MyCompanies';
import type { Company } from '@services/models/account';
import { cartActions } from '@state/cart/actions';
import { billCompanySelector } from '@state/cart/bill';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';
import { ChoiceRow } from './ChoiceRow';
import { SquareCheckbox } from './SquareCheckbox';

const getCompanyInfo = ({ name, identificationType, identificationNumber }: Company) =>
  `${name} - ${identificationType} Nº\u00a0${identificationNumber}`;

/** Lets the customer request a bill for a company. */
export const ElectronicBillCard = () => {
  const dispatch = useAppDispatch();
  const isRequired = useAppSelector(({ cart }) => cart.wantsBill);
  const company = useAppSelector(billCompanySelector);
  return (
    <Card style={styles.card}>
      <Touchable
        role="checkbox"
        aria-checked={isRequired}
        hitSlop={8}
        onPress={() => dispatch(cartActions.setWantsBill(!isRequired))}
        style={styles.row}
      >
        <SquareCheckbox isSelected={isRequired} />
        <DesignSystemText sHeading>{strings.ELECTRONIC_BILL()}</DesignSystemText>
      </Touchable>
      <ChoiceRow
        disabled={!isRequired}
        invalid={isRequired && !company}
        onPress={() => dispatch(openCompanies())}
      >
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
