import { authService } from '@services/auth';
import { isAnswered } from '@services/http/response';
import type { Company } from '@services/models/account';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchHooks, Thunk } from '../../core/actions';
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
const reload = (): Thunk => dispatch => {
  dispatch(getUserInfo());
  dispatch(getCompanies());
};

/** After a change both lists are as the backend has them, and the form is closed. */
const finishing = (): Thunk<() => void> => dispatch => {
  const closeScreen = dispatch(closingOfScreen());
  return () => {
    dispatch(reload());
    closeScreen();
  };
};

const afterSaving = (): Thunk<FetchHooks<unknown>> => dispatch => ({
  withPostSuccess: dispatch(finishing()),
  withPostFailure: (_, response, state) => {
    if (!isAnswered(response)) dispatch(reload());
    tellFailure(dispatch, response, state);
  },
});

/** The companies that bills can be made out to. */
export const companies = {
  getCompanies,

  createCompany:
    (values: CompanyValues): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        CREATE_COMPANY({
          service: authService.createCompany,
          payload: companyOf(values),
          injections: dispatch(afterSaving()),
        }),
      ),

  editCompany:
    (values: CompanyValues & { id: number }): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        UPDATE_COMPANY({
          service: authService.editCompany,
          payload: { company: companyOf(values), id: values.id },
          injections: dispatch(afterSaving()),
        }),
      ),

  deleteCompany:
    (id: number): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      const finish = dispatch(finishing());
      return dispatch(
        DELETE_COMPANY({
          service: authService.deleteCompany,
          payload: id,
          injections: {
            withPostSuccess: finish,
            // It may be gone all the same, if only the answer was lost.
            withPostFailure: async (_, response) => {
              await dispatch(getCompanies());
              const { auth } = getState();
              const isGone = !auth.companiesError && !auth.companies.some(company => company.id === id);
              if (isGone) finish();
              else tellFailure(dispatch, response, getState());
            },
          },
        }),
      );
    },
};
