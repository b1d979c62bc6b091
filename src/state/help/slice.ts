import { createSlice } from '@reduxjs/toolkit';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { putting } from '../core/reducers';

interface HelpValues {
  /** The help desk's answer to the last form. */
  contactForm: unknown;
  /** The store that the customer writes about. */
  contactFormStore: Store | null;
}

const initialState = completeState<HelpValues, 'contactFormStore'>(
  { contactForm: null, contactFormStore: null },
  ['contactFormStore'],
);

export const helpSlice = createSlice({
  name: '@@HELP',
  initialState,
  reducers: { SET_CONTACT_FORM_STORE: putting<typeof initialState>()('contactFormStore') },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@HELP')),
});

export const helpFetches = fetchesOf<typeof initialState>()('@@HELP', {
  SEND_CONTACT_FORM: { target: 'contactForm', changes: [] },
});
