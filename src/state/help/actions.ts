import { type ContactFormValues, helpService } from '@services/help';
import { sliceActions } from '../core/sliceActions';
import { messageOf, showFailure } from '../dialog/failures';
import type { HelpState } from './reducer';
import { helpTypes } from './types';

const { fetch } = sliceActions<HelpState>();

export const helpActions = {
  /** Writes to the help desk. */
  submitContactForm: (form: ContactFormValues) =>
    fetch({
      type: helpTypes.SEND_CONTACT_FORM,
      target: 'contactForm',
      service: helpService.submitContactForm,
      payload: form,
      injections: {
        withPostFailure: (dispatch, response) =>
          dispatch(showFailure(response.data?.error?.message ?? messageOf(response))),
      },
    }),
};
