import { CustomText } from '@components/CustomText';
import { authActions } from '@state/auth/actions';
import { redirectToCart } from '@state/auth/session/firstScreens';
import { useAppDispatch } from '@state/hooks';
import { strings } from '@translations/cart';
import { ChoiceRow } from '../ChoiceRow';

/** Invites visitors to sign in, and returns to the cart afterwards. */
export const SuggestLogInRow = () => {
  const dispatch = useAppDispatch();
  return (
    <ChoiceRow onPress={() => dispatch(authActions.loginFromGuest(redirectToCart))}>
      <CustomText oceanGreen>{strings.SUGGEST_LOG_IN()}</CustomText>
    </ChoiceRow>
  );
};
