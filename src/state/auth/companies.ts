import { authService } from '@services/auth';
import type { Company } from '@services/models/account';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { closingOfScreen } from '../nav/closing';
import { ofCustomer } from './customerFetch';
import type { AuthState } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';
import { getUserInfo } from './userInfo';

const { fetch } = sliceActions<AuthState>();

/** What the form of a company holds; its kind of identification is an option, or a text as long as it isn't changed. */
export interface CompanyValues extends Omit<Company, 'id' | 'identificationType'> {
  identificationType: string | { title: string };
}

const getCompanies = () =>
  ofCustomer(
    fetch({
      type: types.GET_COMPANIES,
      target: targets.companies,
      service: authService.getCompanies,
      successSelector: ({ data }) => keysToCamelCase(data ?? []),
    }),
  );

const companyOf = ({ identificationType, ...company }: CompanyValues) => ({
  ...company,
  identificationType: typeof identificationType === 'string' ? identificationType : identificationType.title,
});

/** The customer's record names the principal company, so it changes too. */
const reload = (): Thunk => dispatch => {
  dispatch(getUserInfo());
  dispatch(getCompanies());
};

const change =
  <Argument>(
    type: string,
    service: (argument: Argument) => ReturnType<typeof authService.createCompany>,
    payload: Argument,
  ): Thunk<Promise<void>> =>
  dispatch => {
    const closeScreen = dispatch(closingOfScreen());
    const withPostSuccess = () => {
      dispatch(reload());
      closeScreen();
    };
    return dispatch(ofCustomer({ type, service, payload: () => payload, injections: { withPostSuccess } }));
  };

/** The companies that bills can be made out to. */
export const companies = {
  getCompanies,

  createCompany: (values: CompanyValues) =>
    change(types.CREATE_COMPANY, authService.createCompany, companyOf(values)),

  editCompany: ({ id, ...values }: CompanyValues & { id: number }) =>
    change(types.UPDATE_COMPANY, authService.editCompany, { company: companyOf(values), id }),

  deleteCompany: (id: number) => change(types.DELETE_COMPANY, authService.deleteCompany, id),
};
