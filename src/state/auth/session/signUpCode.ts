import { authService } from '@services/auth';
import type { ApiResponse } from '@services/http/response';
import type { Thunk } from '../../core/actions';
import { leavingOfScreen } from '../../nav/closing';
import { sessionFetches } from '../slice';

/** Sends another code that confirms the e-mail address of an account. */
export const resendEmail =
  (username: string): Thunk<Promise<ApiResponse | null>> =>
  dispatch =>
    dispatch(
      sessionFetches.RESEND_EMAIL({
        service: authService.resendEmail,
        payload: username,
        isAbandoned: dispatch(leavingOfScreen()),
      }),
    );
