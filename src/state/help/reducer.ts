/*
 * Follows the fetch that sends the contact form, the only one listed here. The answer starts as
 * null, and completeState builds the initial state from it.
 */
import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';
import { helpTypes } from './types';

interface HelpValues {
  /** The help desk's answer to the last form. */
  contactForm: unknown;
}

const initialState = completeState<HelpValues>({ contactForm: null });

export type HelpState = typeof initialState;

export const helpReducer = sliceReducer({ initialState, fetches: [helpTypes.SEND_CONTACT_FORM] });
