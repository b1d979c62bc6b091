import { authService } from '@services/auth';
import type { Company } from '@services/models/account';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { retry } from '@utils/retry';
import { saveCart } from '../../cart/pricing';
import { cartSlice } from '../../cart/slice';
import type { FetchAction, Thunk } from '../../core/actions';
import { showFailure, tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import { authFetches } from '../slice';

const { GET_COMPANIES, CREATE_COMPANY, UPDATE_COMPANY, DELETE_COMPANY } = authFetches;

/**
 * The values of a company's form. The kind of identification is an option of the list, or the stored text if it hasn't
 * been changed.
 */
export interface CompanyValues extends Omit<Company, 'id' | 'identificationType'> {
  identificationType: string | { title: string };
}

const getCompanies = () =>
  GET_COMPANIES({
    service: authService.getCompanies,
    successSelector: ({ data }) => keysToCamelCase(data),
  });

const companyOf = ({ identificationType, ...company }: CompanyValues) => ({
  ...company,
  identificationType: typeof identificationType === 'string' ? identificationType : identificationType.title,
});

/** How long to repeat a failed reading, in milliseconds. The customer is waiting for it. */
const PATIENCE = 8000;

/** Loads the companies for a bill that depends on them. */
const reloadCompanies = (): Thunk<Promise<unknown>> => dispatch =>
  retry(() => dispatch(getCompanies()), { isEnough: answer => answer?.ok !== false, patience: PATIENCE });

/**
 * After a change no company is known until the backend's new version has arrived, so that no bill is made out to an
 * outdated one.
 */
const forgetCompanies = () => [];

/** Changes a company, loads the new version, and closes the form. Returns whether the change has succeeded. */
const change =
  <Body, Argument>(request: FetchAction<Body, Argument>): Thunk<Promise<boolean>> =>
  async dispatch => {
    const closeScreen = dispatch(closingOfScreen());
    const answer = await dispatch(request);
    const reloading = dispatch(reloadCompanies());
    if (answer?.ok) {
      await reloading;
      closeScreen();
    }
    dispatch(tellFailure(answer));
    return answer?.ok === true;
  };

/** The companies that bills can be made out to. */
export const companies = {
  getCompanies,
  reloadCompanies,

  /** Creates a company. With `isForBill`, this order's bill is made out to it. */
  createCompany:
    (values: CompanyValues, { isForBill = false } = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const known = getState().auth.companies;
      const request = CREATE_COMPANY({
        service: authService.createCompany,
        payload: companyOf(values),
        successSelector: forgetCompanies,
      });
      if (!(await dispatch(change(request))) || !isForBill) return;
      // The backend's answer doesn't name the new company, but the list does. A colleague may have added another one.
      const fresh = getState().auth.companies.filter(({ id }) => !known.some(company => company.id === id));
      const isTyped = (company: Company) => company.identificationNumber === values.identificationNumber;
      const added = fresh.length > 1 ? fresh.find(isTyped) : fresh[0];
      dispatch(cartSlice.actions.SET_BILL_COMPANY(added?.id ?? 'unknown'));
      dispatch(saveCart());
      if (!added) dispatch(showFailure(strings.CHOOSE_NEW_COMPANY()));
    },

  editCompany: (values: CompanyValues & { id: number }) =>
    change(
      UPDATE_COMPANY({
        service: authService.editCompany,
        payload: { company: companyOf(values), id: values.id },
        successSelector: forgetCompanies,
      }),
    ),

  deleteCompany: (id: number) =>
    change(
      DELETE_COMPANY({
        service: authService.deleteCompany,
        payload: id,
        successSelector: forgetCompanies,
      }),
    ),
};
