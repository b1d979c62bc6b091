import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Loader } from '@components/Loader';
import { LoadFailure } from '@components/LoadFailure';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { CompanyForm } from '@screens/CompanyForm';
import type { Company } from '@services/models/account';
import { authActions } from '@state/auth/actions';
import { cartActions } from '@state/cart/actions';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { back, navigate } from '@state/nav/actions';
import { whenSettled } from '@state/nav/closing';
import type { SheetOptions } from '@state/nav/params';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CompanyCard } from './CompanyCard';
import { strings } from './strings';

interface ListProps {
  onOpen: (company?: Company) => void;
  onChoose?: (company: Company) => unknown;
}

const CompanyList = ({ onOpen, onChoose }: ListProps) => {
  const companies = useAppSelector(({ auth }) => auth.companies);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Separator text={strings.MY_COMPANIES()} />
      {companies.map(company => (
        <CompanyCard
          key={company.id}
          company={company}
          onEdit={() => onOpen(company)}
          onChoose={onChoose && (() => onChoose(company))}
        />
      ))}
      {companies.length === 0 && (
        <>
          <PictureView source={pictures.bill} style={styles.picture} />
          <CustomText center>{strings.NO_COMPANIES()}</CustomText>
        </>
      )}
      <DesignSystemButton link title={strings.ADD_COMPANY()} onPress={() => onOpen()} style={styles.add} />
    </ScrollView>
  );
};

const LoadedCompanies = (props: ListProps) => {
  const dispatch = useAppDispatch();
  const { companiesLoading, companiesError } = useAppSelector(({ auth }) => auth);

  useEffect(() => {
    dispatch(authActions.getCompanies());
  }, [dispatch]);

  if (companiesLoading) return <Loader pizzaBox />;
  if (!companiesError) return <CompanyList {...props} />;
  return (
    <LoadFailure
      error={companiesError}
      acceptText={strings.RETRY()}
      onRetry={() => dispatch(authActions.getCompanies())}
    />
  );
};

const showInSheet = (content: React.ReactNode, wrapperModalProps: SheetOptions) =>
  navigate({ routeName: 'Modal', params: { content, wrapperModalProps } });

const choose =
  ({ id }: Company): Thunk =>
  dispatch => {
    dispatch(cartActions.setBillCompany(id));
    dispatch(whenSettled(() => dispatch(back())));
  };

/** Opens the form in the list's sheet, and returns to the list afterwards. */
const openInSheet =
  (company?: Company): Thunk =>
  dispatch => {
    const title = strings.CHOOSE_ANOTHER_OPTION();
    const showList = () =>
      dispatch(
        showInSheet(
          <LoadedCompanies
            onOpen={one => dispatch(openInSheet(one))}
            onChoose={one => dispatch(choose(one))}
          />,
          { title, shouldShowClose: true },
        ),
      );
    const form = <CompanyForm company={company} isForBill />;
    dispatch(showInSheet(form, { title, shouldShowGoBack: true, onGoBack: showList }));
  };

/** Opens a sheet in which the customer chooses the company for this order's bill. */
export const openCompanies = (): Thunk => dispatch => {
  dispatch(
    showInSheet(
      <LoadedCompanies
        onOpen={company => dispatch(openInSheet(company))}
        onChoose={company => dispatch(choose(company))}
      />,
      { title: strings.CHOOSE_ANOTHER_OPTION(), shouldShowGoBack: true },
    ),
  );
};

/** The customer's companies for bills. */
export const MyCompanies = () => {
  const dispatch = useAppDispatch();
  return (
    <LoadedCompanies
      onOpen={company => dispatch(navigate({ routeName: 'CompanyForm', params: { company } }))}
    />
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: margins.list },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  add: { alignSelf: 'center' },
});
