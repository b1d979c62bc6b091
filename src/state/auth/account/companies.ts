import { authService } from '@services/auth';
import type { Company } from '@services/models/account';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchAction, Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import { getUserInfo } from '../session/userInfo';
import { authFetches } from '../slice';

const { GET_COMPANIES, CREATE_COMPANY, UPDATE_COMPANY, DELETE_COMPANY } = authFetches;

/** What the form of a company holds; its kind of identification is an option, or a text as long as it isn't changed. */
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

/** The customer's record names the principal company, so it changes too. */
const reload = (): Thunk<Promise<unknown>> => dispatch => {
  dispatch(getUserInfo());
  return dispatch(getCompanies());
};

/**
 * Changes a company. The list waits for that, with whoever leads from it to the form again, and the form is closed once
 * the list is as the backend has it.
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

  /** Gives the new company. */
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
