import accessibility from '@translations/accessibility';
import app from '@translations/app';
import auth from '@translations/auth';
import home from '@translations/home';
import permissions from '@translations/permissions';
import type { TranslationTable } from '@translations/tables';
import codeInput from './components/CodeInput/strings';
import codeVerification from './components/CodeVerification/strings';
import addCreditCardInfo from './components/ConnectedDialog/components/AddCreditCardInfo/strings';
import blockedItemsDialog from './components/ConnectedDialog/components/BlockedItemsDialog/strings';
import businessHours from './components/ConnectedDialog/components/BusinessHours/strings';
import cvcPromptDialog from './components/ConnectedDialog/components/CvcPromptDialog/strings';
import dynamicPricesDialog from './components/ConnectedDialog/components/DynamicPricesDialog/strings';
import missingItemsDialog from './components/ConnectedDialog/components/MissingItems/MissingItemsDialog/strings';
import noItemsToAddDialog from './components/ConnectedDialog/components/MissingItems/NoItemsToAddDialog/strings';
import modifyPizza from './components/ConnectedDialog/components/ModifyPizza/strings';
import orderCreatedDialog from './components/ConnectedDialog/components/OrderCreatedDialog/strings';
import orderCreatingDialog from './components/ConnectedDialog/components/OrderCreatingDialog/strings';
import paymentErrorDialog from './components/ConnectedDialog/components/PaymentErrorDialog/strings';
import customCheckbox from './components/CustomCheckboxList/components/CustomCheckbox/strings';
import customDialog from './components/CustomDialog/strings';
import giftCardDescription from './components/GiftCardDescription/strings';
import customizerCheckbox from './components/PizzaCustomizer/components/CustomCheckboxList/components/CustomCheckbox/strings';
import withNetworkError from './components/WithNetworkError/strings';
import login from './screens/Auth/screens/Login/strings';
import passwordRecoverySuccess from './screens/Auth/screens/RecoverPassword/screens/PasswordRecoverySuccess/strings';
import resetPasswordCodeVerification from './screens/Auth/screens/RecoverPassword/screens/ResetPasswordCodeVerification/strings';
import recoverPassword from './screens/Auth/screens/RecoverPassword/strings';
import signUpCodeVerification from './screens/Auth/screens/SignUp/screens/SignUpCodeVerification/strings';
import signUp from './screens/Auth/screens/SignUp/strings';
import companyForm from './screens/Home/screens/CompanyForm/strings';
import guestInformation from './screens/Home/screens/Menu/screens/GuestInformation/strings';
import guestPasswordInput from './screens/Home/screens/Menu/screens/GuestPasswordInput/strings';
import accountConfiguration from './screens/Home/screens/Profile/screens/AccountConfiguration/strings';
import deleteAccount from './screens/Home/screens/Profile/screens/DeleteAccount/strings';
import myCompanies from './screens/Home/screens/Profile/screens/MyCompanies/strings';
import passwordConfiguration from './screens/Home/screens/Profile/screens/PasswordConfiguration/strings';
import phoneConfiguration from './screens/Home/screens/Profile/screens/PhoneConfiguration/strings';
import profile from './screens/Home/screens/Profile/strings';
import maintenance from './screens/Maintenance/strings';

/**
 * Every text table, in the order of the imports above, which the formatter keeps. Order counts where two
 * tables of one namespace define the same key: the first one's text is shown.
 */
export const tables: readonly TranslationTable[] = [
  accessibility,
  home,
  app,
  auth,
  permissions,
  codeInput,
  codeVerification,
  addCreditCardInfo,
  blockedItemsDialog,
  businessHours,
  cvcPromptDialog,
  dynamicPricesDialog,
  missingItemsDialog,
  noItemsToAddDialog,
  modifyPizza,
  orderCreatedDialog,
  orderCreatingDialog,
  paymentErrorDialog,
  customCheckbox,
  customDialog,
  customizerCheckbox,
  giftCardDescription,
  withNetworkError,
  login,
  passwordRecoverySuccess,
  resetPasswordCodeVerification,
  recoverPassword,
  signUpCodeVerification,
  signUp,
  companyForm,
  guestInformation,
  guestPasswordInput,
  accountConfiguration,
  deleteAccount,
  myCompanies,
  passwordConfiguration,
  phoneConfiguration,
  profile,
  maintenance,
];
