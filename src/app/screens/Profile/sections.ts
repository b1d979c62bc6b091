import { pictures } from '@assets';
import type { SourceModel } from '@components/PictureView';
import { BUILD_COUNTRY } from '@constants/countries';
import { ENABLE_BILL_CARD } from '@constants/countryConstants';
import type { RouteName } from '@constants/routes';
import { FRANCHISES } from '@constants/webPages';
import { strings } from './strings';

export interface SectionItem {
  title: string;
  icon: SourceModel;
  /** The screen that the entry opens. */
  route?: RouteName;
  /** The page outside the app that the entry opens, if it has no screen. */
  url?: string;
}

export interface Section {
  title: string;
  items: readonly SectionItem[];
}

const hasFranchises = BUILD_COUNTRY === 'es' || BUILD_COUNTRY === 'pt';

const account: Section = {
  title: strings.ACCOUNT_SECTION(),
  items: [
    { title: strings.ADDRESSES(), icon: pictures.ic_localizacion_red, route: 'MyAddresses' },
    { title: strings.COUPONS(), icon: pictures.ic_coupon, route: 'MyCoupons' },
    { title: strings.MY_CARDS(), icon: pictures.ic_payment_method, route: 'MyCards' },
    ...(ENABLE_BILL_CARD
      ? [{ title: strings.MY_COMPANIES(), icon: pictures.ic_apt, route: 'MyCompanies' as const }]
      : []),
  ],
};

const doubts: Section = {
  title: strings.DOUBTS_SECTION(),
  items: [
    { title: strings.CONTACT(), icon: pictures.ic_help, route: 'ContactForm' },
    { title: strings.HELP(), icon: pictures.ic_help, route: 'HelpCategories' },
    {
      title: strings.TERMS_AND_CONDITIONS(),
      icon: pictures.ic_terms_conditions,
      route: 'TermsAndConditions',
    },
    ...(hasFranchises
      ? [{ title: strings.FRANCHISES(), icon: pictures['ic-franchises'], url: FRANCHISES }]
      : []),
  ],
};

export const profileSections = [account, doubts];

export const profileSectionsGuestUser = [doubts];
