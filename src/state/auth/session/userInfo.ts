import { authService } from '@services/auth';
import { setEmailHeader } from '@services/http/clients';
import type { ApiResponse } from '@services/http/response';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import { restoreLegalAge } from '../account/legalAge';
import { authFetches } from '../slice';

/** Loads the customer's record, and adds the fields that only the device knows. */
const loadUser = async (): Promise<ApiResponse<User>> => {
  const answer = await authService.getUserInfo();
  if (!answer.ok) return answer;
  const socialLogins = (await authService.getSocialLogin()) ?? [];
  const socialLogin = socialLogins.includes(answer.data.id);
  return { ...answer, data: { ...keysToCamelCase(answer.data), socialLogin } };
};

export const getUserInfo = () =>
  authFetches.USER_INFO({
    service: loadUser,
    injections: {
      withPostSuccess: (dispatch, { data: { id, email } }) => {
        setEmailHeader(email);
        dispatch(restoreLegalAge(id));
      },
    },
  });
