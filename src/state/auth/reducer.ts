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
import { type CompleteState, completeState } from '../core/completeState';
import { type Handler, onLoaded, onReadValue, onSuccess } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { authTypes as types } from './types';

interface AuthValues {
  currentUser: User | null;
  /** Never holds a value: of a sign-up only its loading and its error count. */
  registeredUser: null;
  /** The user directory's answer to the last code. */
  verification: unknown;
  /** Holds a value once a code has been sent again. */
  resendEmail: unknown;
  recoverPassword: unknown;
  addresses: readonly SavedAddress[];
  /** The kinds of address that no saved one has. */
  enabledAddressKinds: readonly AddressKind[];
  /** Where orders go. */
  activeAddress: Partial<Address>;
  /** From the start until the app counts as ready. */
  initialLoading: boolean;
  showTutorial: boolean;
  coupons: UsedCouponsPage | null;
  cards: readonly SavedCard[];
  /** The last card's bank page, or that card where no page is needed. */
  cardInscription: Partial<CardInscription> | SavedCard | null;
  /** What the former system knows of whoever signs in. */
  onboardingUser: LegacyAccount | null;
  /** Newest first. */
  recentAddresses: readonly Address[];
  /** The address that the customer is confirming. */
  loginAddress: Address | null;
  /** The link that is still to be followed. */
  deepLinkUrl: string | null;
  /** What a link asks of the menu. */
  deepLinkParams: LinkParams | null;
  newsletterSubscription: unknown;
  companies: readonly Company[];
  /** Where a guest goes on after having signed in. */
  redirectGuestUser: GuestRedirect | null;
  /** Whether the customer has confirmed being old enough for alcohol. */
  legalAge: boolean;
}

/** What a link asks for. Its ids are digits. */
export interface LinkParams {
  storeId?: string;
  promoId?: string;
  /** Something in the menu. */
  menuableId?: string;
  menuableType?: string;
}

export type GuestRedirect = (dispatch: Dispatch) => void;

/** Come into the slice with their first request. */
interface LateValues {
  recoverPasswordVerification: unknown;
  isPasswordUpdated: unknown;
  deleteCards: unknown;
  removeAddress: unknown;
}

const initialState = completeState<
  AuthValues,
  'initialLoading' | 'loginAddress' | 'deepLinkUrl' | 'deepLinkParams'
>(
  {
    currentUser: null,
    registeredUser: null,
    verification: null,
    resendEmail: null,
    recoverPassword: null,
    addresses: [],
    enabledAddressKinds: [],
    activeAddress: { scheduledTime: {} },
    initialLoading: true,
    showTutorial: false,
    coupons: null,
    cards: [],
    cardInscription: null,
    onboardingUser: null,
    recentAddresses: [],
    loginAddress: null,
    deepLinkUrl: null,
    deepLinkParams: null,
    newsletterSubscription: null,
    companies: [],
    redirectGuestUser: null,
    legalAge: false,
  },
  ['initialLoading', 'loginAddress', 'deepLinkUrl', 'deepLinkParams'],
);

export type AuthState = typeof initialState & Partial<CompleteState<LateValues>>;

const onClear: Handler<AuthState> = (state, action) =>
  onSuccess(state, { ...action, payload: Reflect.get(initialState, action.target ?? '') });

const onConfirmedPoints: Handler<AuthState> = ({ currentUser }, { payload }) => ({
  currentUser: currentUser && { ...currentUser, totalPoints: Number(payload) },
});

export const authReducer = sliceReducer<AuthState>({
  initialState,
  fetches: [
    types.LOGIN,
    types.LOGIN_ONBOARDING,
    types.SIGN_UP,
    types.SEND_CODE,
    types.RESEND_EMAIL,
    types.USER_INFO,
    types.CREATE_ADDRESS,
    types.DELETE_ADDRESS,
    types.RECOVER_PASSWORD,
    types.VERIFY_RECOVER_PASSWORD_CODE,
    types.GET_USER_ADDRESSES,
    types.UPDATE_USER,
    types.UPDATE_ADDRESS,
    types.CREATE_GUEST_USER,
    types.UPDATE_GUEST_USER,
    types.UPDATE_PASSWORD,
    types.GET_COUPONS,
    types.GET_CARDS,
    types.DELETE_CARDS,
    types.CREATE_CARD_INSCRIPTION,
    types.SUBSCRIBE_TO_NEWSLETTER,
    types.GET_COMPANIES,
  ],
  handlers: {
    [types.UPDATE_ADDRESSES]: onReadValue,
    [types.SET_ACTIVE_ADDRESS]: onReadValue,
    [types.UPDATE_CARDS]: onReadValue,
    [types.FINISH_INITIAL_LOADING]: onLoaded,
    [types.LOGOUT]: onSuccess,
    [types.CLEAR_TARGET_VALUES]: onClear,
    [types.UPDATE_CONFIRMED_POINTS]: onConfirmedPoints,
    [types.SET_ADDRESSES_KINDS]: onReadValue,
    [types.SET_READ_TUTORIAL]: onReadValue,
    [types.SET_RECENT_ADDRESSES]: onReadValue,
    [types.SET_LOGIN_ADDRESS]: onReadValue,
    [types.SET_DEEP_LINK_URL]: onReadValue,
    [types.SET_DEEP_LINK_PARAMS]: onReadValue,
    [types.SET_REDIRECT_GUEST_USER]: onReadValue,
    [types.DELETE_REDIRECT_GUEST_USER]: onReadValue,
    [types.SET_LEGAL_AGE]: onReadValue,
    [types.SET_SIGNUP_LOADING]: onReadValue,
    [types.SET_SIGNUP_ERROR]: onReadValue,
  },
});
