import { type ContactFormValues, helpService } from '@services/help';
import { isRecord } from '@utils/records';
import { messageOf, showFailure } from '../dialog/failures';
import { helpFetches, helpSlice } from './slice';

/** The help desk refuses a form in words of its own. */
const reasonIn = (refusal: unknown) => {
  const error = isRecord(refusal) ? refusal.error : undefined;
  return isRecord(error) && typeof error.message === 'string' ? error.message : undefined;
};

export const helpActions = {
  setContactFormStore: helpSlice.actions.SET_CONTACT_FORM_STORE,

  /** Writes to the help desk. */
  submitContactForm: (form: ContactFormValues) =>
    helpFetches.SEND_CONTACT_FORM({
      service: helpService.submitContactForm,
      payload: form,
      injections: {
        withPostFailure: (dispatch, response) => {
          dispatch(showFailure(reasonIn(response.data) ?? messageOf(response)));
        },
      },
    }),
};
