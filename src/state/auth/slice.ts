import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  CardInscription,
  Company,
  LegacyAccount,
  SavedCard,
  UsedCouponsPage,
} from '@services/models/account';
import type { Address, AddressKind, SavedAddress } from '@services/models/address';
import type { User } from '@services/models/user';
import type { Dispatch } from '../core/actions';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

/** The product, offer or section that a link opens in the menu. Its ids are digits. */
export interface LinkedItem {
  promoId?: string;
  menuableId?: string;
  menuableType?: string;
}

export type GuestRedirect = (dispatch: Dispatch) => void;

/** The values that belong to one account. They are removed as soon as another customer signs in. */
interface AccountValues {
  addresses: readonly SavedAddress[];
  /** The kinds of address for which the customer hasn't saved one yet. */
  enabledAddressKinds: readonly AddressKind[];
  /** The backend's answer to the latest deletion of an address. */
  removeAddress: unknown;
  coupons: UsedCouponsPage | null;
  cards: readonly SavedCard[];
  deleteCards: unknown;
  /** The bank's page for saving a card, or the saved card if no page was needed. */
  cardInscription: Partial<CardInscription> | SavedCard | null;
  companies: readonly Company[];
  isPasswordUpdated: unknown;
  /** The recent addresses, newest first. */
  recentAddresses: readonly Address[];
  /** Whether the customer has confirmed being old enough for alcohol. */
  legalAge: boolean;
  /** Whether the customer must still see the pizza builder's tutorial. */
  showTutorial: boolean;
}

interface AuthValues extends AccountValues {
  currentUser: User | null;
  /** This is always null: a sign-up only uses the fields for loading and error. */
  registeredUser: null;
  /** The user directory's answer to the latest code. */
  verification: unknown;
  /** Contains a value when another code has been sent. */
  resendEmail: unknown;
  recoverPassword: unknown;
  recoverPasswordVerification: unknown;
  /** The former system's data about the customer who is signing in. */
  onboardingUser: LegacyAccount | null;
  /** Whether the guest wants the newsletter, as chosen last. */
  newsletterSubscription: boolean | null;
  /** The address to which orders are delivered. */
  activeAddress: Partial<Address>;
  /** The address that the customer is confirming. */
  loginAddress: Address | null;
  /**
   * How many sessions there have been: signing in starts one, and so does the renewal of a token that the backend has
   * refused. Whatever was loaded for an earlier one may be a visitor's.
   */
  sessions: number;
  /** Whether the app is still starting. */
  initialLoading: boolean;
  /** A link that hasn't been followed yet. */
  deepLinkUrl: string | null;
  /** What the menu opens for a link once it has loaded. */
  linkedItem: LinkedItem | null;
  /** The place where a guest continues after signing in. */
  redirectGuestUser: GuestRedirect | null;
}

const noAccount = completeState<AccountValues>({
  addresses: [],
  enabledAddressKinds: [],
  removeAddress: null,
  coupons: null,
  cards: [],
  deleteCards: null,
  cardInscription: null,
  companies: [],
  isPasswordUpdated: null,
  recentAddresses: [],
  legalAge: false,
  showTutorial: false,
});

const initialState = {
  ...noAccount,
  ...completeState<
    Omit<AuthValues, keyof AccountValues>,
    'sessions' | 'initialLoading' | 'loginAddress' | 'deepLinkUrl' | 'linkedItem'
  >(
    {
      currentUser: null,
      registeredUser: null,
      verification: null,
      resendEmail: null,
      recoverPassword: null,
      recoverPasswordVerification: null,
      onboardingUser: null,
      newsletterSubscription: null,
      activeAddress: {},
      loginAddress: null,
      sessions: 0,
      initialLoading: true,
      deepLinkUrl: null,
      linkedItem: null,
      redirectGuestUser: null,
    },
    ['sessions', 'initialLoading', 'loginAddress', 'deepLinkUrl', 'linkedItem'],
  ),
};

export type AuthState = typeof initialState;

type State = Assignable<AuthState>;

const put = putting<AuthState>();

type Cleared =
  | 'verification'
  | 'resendEmail'
  | 'recoverPassword'
  | 'recoverPasswordVerification'
  | 'cardInscription';

const onAuthFetchStep = onFetchStep('@@AUTH');

export const authSlice = createSlice({
  name: '@@AUTH',
  initialState,
  reducers: {
    /** Removes the account's values, before another customer signs in. */
    CLEAR_ACCOUNT: (state: State) => {
      Object.assign(state, noAccount);
    },
    LOGOUT: (state: State) => {
      state.currentUser = null;
    },
    CLEAR_TARGET_VALUES: (state: State, { payload: target }: PayloadAction<Cleared>) => {
      Object.assign(state, { [target]: null, [`${target}Loading`]: false, [`${target}Error`]: null });
    },
    COUNT_SESSION: (state: State) => {
      state.sessions += 1;
    },
    FINISH_INITIAL_LOADING: (state: State) => {
      state.initialLoading = false;
    },
    UPDATE_ADDRESSES: put('addresses'),
    SET_ADDRESSES_KINDS: put('enabledAddressKinds'),
    SET_RECENT_ADDRESSES: put('recentAddresses'),
    SET_ACTIVE_ADDRESS: put('activeAddress'),
    SET_LOGIN_ADDRESS: put('loginAddress'),
    UPDATE_CARDS: put('cards'),
    SET_LEGAL_AGE: put('legalAge'),
    SET_READ_TUTORIAL: put('showTutorial'),
    SET_DEEP_LINK_URL: put('deepLinkUrl'),
    SET_LINKED_ITEM: put('linkedItem'),
    SET_REDIRECT_GUEST_USER: put('redirectGuestUser'),
    DELETE_REDIRECT_GUEST_USER: (state: State) => {
      state.redirectGuestUser = null;
    },
  },
  extraReducers: builder =>
    builder.addDefaultCase((state: State, action) => {
      const { companies } = state;
      onAuthFetchStep(state, action);
      if (state.companies === companies || !state.currentUser) return;
      // The customer's record names the main company as well.
      const company = state.companies.find(({ active }) => active) ?? null;
      state.currentUser = { ...state.currentUser, company };
    }),
});

/** The calls that start a session. They are valid without one. */
export const sessionFetches = fetchesOf<AuthState>()(
  '@@AUTH',
  {
    LOGIN: { target: 'currentUser', changes: ['currentUser'] },
    LOGIN_ONBOARDING: 'onboardingUser',
    SIGN_UP: { target: 'registeredUser', changes: [] },
    SEND_CODE: { target: 'verification', changes: [] },
    RESEND_EMAIL: { target: 'resendEmail', changes: [] },
    RECOVER_PASSWORD: { target: 'recoverPassword', changes: [] },
    VERIFY_RECOVER_PASSWORD_CODE: { target: 'recoverPasswordVerification', changes: [] },
  },
  'everybody',
);

export const authFetches = fetchesOf<AuthState>()(
  '@@AUTH',
  {
    USER_INFO: 'currentUser',
    GET_USER_ADDRESSES: 'addresses',
    GET_COUPONS: 'coupons',
    GET_CARDS: 'cards',
    GET_COMPANIES: 'companies',

    CREATE_GUEST_USER: { target: 'currentUser', changes: ['currentUser'] },
    UPDATE_GUEST_USER: { target: 'currentUser', changes: ['currentUser'] },
    UPDATE_USER: { target: 'currentUser', changes: ['currentUser'] },
    CREATE_ADDRESS: { target: 'currentUser', changes: ['currentUser', 'addresses'] },
    UPDATE_ADDRESS: { target: 'currentUser', changes: ['currentUser', 'addresses'] },
    DELETE_ADDRESS: { target: 'removeAddress', changes: ['currentUser', 'addresses'] },
    DELETE_CARDS: { target: 'deleteCards', changes: ['cards'] },
    CREATE_CARD_INSCRIPTION: { target: 'cardInscription', changes: [] },
    CREATE_COMPANY: { target: 'companies', changes: ['currentUser', 'companies'] },
    UPDATE_COMPANY: { target: 'companies', changes: ['currentUser', 'companies'] },
    DELETE_COMPANY: { target: 'companies', changes: ['currentUser', 'companies'] },

    UPDATE_PASSWORD: { target: 'isPasswordUpdated', changes: [] },
    SUBSCRIBE_TO_NEWSLETTER: { target: 'newsletterSubscription', changes: [] },
  },
  'customer',
);
