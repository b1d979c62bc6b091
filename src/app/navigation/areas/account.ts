/** The screens for signing in and up, and for the customer's account. */

export { AccountConfiguration } from '@screens/AccountConfiguration';
export { Login } from '@screens/Auth/screens/Login';
export { RecoverPassword } from '@screens/Auth/screens/RecoverPassword';
export { PasswordRecoverySuccess } from '@screens/Auth/screens/RecoverPassword/screens/PasswordRecoverySuccess';
export { ResetPasswordCodeVerification as RecoverPasswordCodeVerification } from '@screens/Auth/screens/RecoverPassword/screens/ResetPasswordCodeVerification';
export { SignUp } from '@screens/Auth/screens/SignUp';
export { SignUpCodeVerification as CodeVerification } from '@screens/Auth/screens/SignUp/screens/SignUpCodeVerification';
export { SocialLogin } from '@screens/Auth/screens/SocialLogin';
export { CompanyFormScreen as CompanyForm } from '@screens/CompanyForm';
export { DeleteAccount } from '@screens/DeleteAccount';
export { GiftCard } from '@screens/GiftCard';
export { GuestPasswordInput } from '@screens/GuestPasswordInput';
export { MyCompanies } from '@screens/MyCompanies';
export { MyCoupons } from '@screens/MyCoupons';
export { PasswordConfiguration } from '@screens/PasswordConfiguration';
export { PhoneConfiguration } from '@screens/PhoneConfiguration';
export { PhoneUpdateVerification } from '@screens/PhoneUpdateVerification';
export { Points } from '@screens/Points';
export { Profile } from '@screens/Profile';
