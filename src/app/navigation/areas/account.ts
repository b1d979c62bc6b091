/** Signing in and up, and what customers keep about themselves. */
export { Login } from '@screens/Auth/screens/Login';
export { RecoverPassword } from '@screens/Auth/screens/RecoverPassword';
export { PasswordRecoverySuccess } from '@screens/Auth/screens/RecoverPassword/screens/PasswordRecoverySuccess';
export { ResetPasswordCodeVerification as RecoverPasswordCodeVerification } from '@screens/Auth/screens/RecoverPassword/screens/ResetPasswordCodeVerification';
export { SignUp } from '@screens/Auth/screens/SignUp';
export { SignUpCodeVerification as CodeVerification } from '@screens/Auth/screens/SignUp/screens/SignUpCodeVerification';
export { SocialLogin } from '@screens/Auth/screens/SocialLogin';
export { CompanyFormScreen as CompanyForm } from '@screens/Home/screens/CompanyForm';
export { GuestPasswordInput } from '@screens/Home/screens/Menu/screens/GuestPasswordInput';
export { Points } from '@screens/Home/screens/Points';
export { Profile } from '@screens/Home/screens/Profile';
export { AccountConfiguration } from '@screens/Home/screens/Profile/screens/AccountConfiguration';
export { DeleteAccount } from '@screens/Home/screens/Profile/screens/DeleteAccount';
export { MyCompanies } from '@screens/Home/screens/Profile/screens/MyCompanies';
export { MyCoupons } from '@screens/Home/screens/Profile/screens/MyCoupons';
export { PasswordConfiguration } from '@screens/Home/screens/Profile/screens/PasswordConfiguration';
export { PhoneConfiguration } from '@screens/Home/screens/Profile/screens/PhoneConfiguration';
export { PhoneUpdateVerification } from '@screens/Home/screens/Profile/screens/PhoneUpdateVerification';
