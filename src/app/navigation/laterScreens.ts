/** The screens that come after the first. Their code comes in one piece, since they share most of it. */
export { Login } from '@screens/Auth/screens/Login';
export { SocialLogin } from '@screens/Auth/screens/SocialLogin';
export { Profile } from '@screens/Home/screens/Profile';
export { Maintenance } from '@screens/Maintenance';
export { ModalScreen } from '@screens/ModalScreen';
