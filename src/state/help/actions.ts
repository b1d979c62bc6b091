/*
 * Loads and searches the help centre, and sends the customer's message with its pictures to the
 * help desk. The loads, the search and the message go through helpFetches, while a picture is
 * uploaded by a direct service call and then added to the slice. A refusal of a picture or a
 * message ends in a failure dialog, preferably with the help desk's own words.
 */
import type { PickedImage } from '@platform/imagePicker';
import { type ContactFormValues, helpService } from '@services/help';
import type { Failure } from '@services/http/response';
import { htmlText } from '@utils/htmlText';
import { keysToCamelCase } from '@utils/keyCase';
import { isRecord } from '@utils/records';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { messageOf, showFailure } from '../dialog/failures';
import { back, navigate } from '../nav/actions';
import { isOpen } from '../nav/resets';
import { helpFetches, helpSlice } from './slice';

const { SET_CONTACT_FORM_STORE, RESET_SEARCH_RESULTS, CLEAN_ATTACHMENTS, ADD_ATTACHMENT, REMOVE_ATTACHMENT } =
  helpSlice.actions;

const MOST_RESULTS = 6;

/** Reads the reason from the help desk's refusal, which has a format of its own. */
const reasonIn = (refusal: unknown) => {
  const error = isRecord(refusal) ? refusal.error : undefined;
  // A description comes first, then error.message; values that aren't strings are skipped. So {
  // error: { message: 'Too big' } } gives 'Too big', while { error: 'invalid' } gives undefined
  // and the caller falls back on the general text.
  const reasons = isRecord(refusal) ? [refusal.description, isRecord(error) ? error.message : undefined] : [];
  return reasons.find(reason => typeof reason === 'string') as string | undefined;
};

const tellRefusal = (answer: Failure) => showFailure(reasonIn(answer.data) ?? messageOf(answer));

/** Closes the form and any screen above it, if it is still open. */
const closeForm = (): Thunk => (dispatch, getState) => {
  // The customer may have left the form while the message was being sent. Without this check, the
  // navigation below would open it again.
  if (!isOpen(getState(), 'ContactForm')) return;
  dispatch(navigate({ routeName: 'ContactForm' }));
  dispatch(back());
};

const getSections = () =>
  helpFetches.GET_SECTIONS({
    service: helpService.getSections,
    successSelector: ({ data }) => keysToCamelCase(data.sections),
  });

const getCategories = () =>
  helpFetches.GET_CATEGORIES({
    service: helpService.getCategories,
    successSelector: ({ data }) => keysToCamelCase(data.categories),
  });

export const helpActions = {
  getSections,
  getCategories,

  getArticles: (categoryId: number) =>
    helpFetches.GET_ARTICLES({
      service: helpService.getArticles,
      payload: categoryId,
      successSelector: ({ data }) =>
        data.articles.map(({ body, ...rest }) => ({ ...rest, body: htmlText(body) })),
    }),

  /**
   * Searches the help centre. Results show their section and category, so those are loaded again if that failed before.
   */
  search:
    (text: string, isAbandoned?: () => boolean): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      // Only a load that has failed is repeated; otherwise the falsy error itself goes into
      // Promise.all, which accepts plain values. The search starts without waiting for the
      // reloads, but the returned promise waits for all of them.
      const { sectionsError, categoriesError } = getState().help;
      return Promise.all([
        sectionsError && dispatch(getSections()),
        categoriesError && dispatch(getCategories()),
        dispatch(
          helpFetches.SEARCH({
            service: helpService.search,
            payload: text,
            isAbandoned,
            // Cuts the list before converting its keys, so at most six results are stored, in the
            // order of the answer.
            successSelector: ({ data }) => keysToCamelCase(data.results.slice(0, MOST_RESULTS)),
          }),
        ),
      ]);
    },
  clearResults: RESET_SEARCH_RESULTS,

  setContactFormStore: SET_CONTACT_FORM_STORE,
  cleanAttachments: CLEAN_ATTACHMENTS,
  removeAttachment: REMOVE_ATTACHMENT,

  /** Uploads a picture for the message that the customer is writing. */
  sendAttachment:
    (image: PickedImage, isAbandoned: () => boolean): Thunk<Promise<void>> =>
    async dispatch => {
      const response = await helpService.sendAttachment(image);
      // Once the caller has given up, the answer is dropped: no picture is added and no error is
      // shown.
      if (isAbandoned()) return;
      if (response.ok) {
        const { token, attachment } = response.data;
        dispatch(ADD_ATTACHMENT({ token, name: attachment.file_name }));
      } else dispatch(tellRefusal(response));
    },

  /** Sends a message to the help desk. */
  submitContactForm:
    (form: ContactFormValues): Thunk<Promise<void>> =>
    async dispatch => {
      const answer = await dispatch(
        helpFetches.SEND_CONTACT_FORM({ service: helpService.submitContactForm, payload: form }),
      );
      // The pictures are cleared only after a success, so that a refused message can be sent again
      // without new uploads. If there is no answer at all, the form stays as it is and no dialog
      // appears.
      if (answer?.ok) {
        dispatch(closeForm());
        dispatch(dialogActions.showDialog(messageDialogs.requestSent()));
        dispatch(CLEAN_ATTACHMENTS());
      } else if (answer) dispatch(tellRefusal(answer));
    },
};
