import { CustomText } from '@components/CustomText';
import { authActions } from '@state/auth/actions';
import { redirectToCart } from '@state/auth/session/firstScreens';
import { useAppDispatch } from '@state/hooks';
import { strings } from '@translations/cart';
import { ChoiceRow } from '../ChoiceRow';

/** Leads visitors to the sign-in, and from there back to the cart. */
export const SuggestLogInRow = () => {
  const dispatch = useAppDispatch();
  return (
    <ChoiceRow onPress={() => dispatch(authActions.loginFromGuest(redirectToCart))}>
      <CustomText oceanGreen>{strings.SUGGEST_LOG_IN()}</CustomText>
    </ChoiceRow>
  );
};
