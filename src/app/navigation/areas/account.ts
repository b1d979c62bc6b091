/** Signing in and up, and what customers keep about themselves. */
export { Login } from '@screens/Auth/screens/Login';
export { SocialLogin } from '@screens/Auth/screens/SocialLogin';
export { Profile } from '@screens/Home/screens/Profile';
