import { authService } from '@services/auth';
import type { Company } from '@services/models/account';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchAction, Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import { getUserInfo } from '../session/userInfo';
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

/** Reloads the customer's record together with the companies, because it contains the main company. */
const reload = (): Thunk<Promise<unknown>> => dispatch => {
  dispatch(getUserInfo());
  return dispatch(getCompanies());
};

/**
 * Changes a company. The list shows that it is loading until the backend's new version has arrived, and then the form
 * closes.
 */
const change =
  <Body, Argument>(request: FetchAction<Body, Argument>): Thunk<Promise<void>> =>
  async dispatch => {
    const closeScreen = dispatch(closingOfScreen());
    const changing = dispatch(request);
    await dispatch(reload());
    const answer = await changing;
    if (answer?.ok) closeScreen();
    dispatch(tellFailure(answer));
  };

/** The companies that bills can be made out to. */
export const companies = {
  getCompanies,

  /** Creates a company, and returns it. */
  createCompany:
    (values: CompanyValues): Thunk<Promise<Company | undefined>> =>
    async (dispatch, getState) => {
      const known = getState().auth.companies;
      await dispatch(
        change(CREATE_COMPANY({ service: authService.createCompany, payload: companyOf(values) })),
      );
      return getState().auth.companies.find(({ id }) => !known.some(company => company.id === id));
    },

  editCompany: (values: CompanyValues & { id: number }) =>
    change(
      UPDATE_COMPANY({
        service: authService.editCompany,
        payload: { company: companyOf(values), id: values.id },
      }),
    ),

  deleteCompany: (id: number) => change(DELETE_COMPANY({ service: authService.deleteCompany, payload: id })),
};
