import { createSlice } from '@reduxjs/toolkit';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';

interface HelpValues {
  /** The help desk's answer to the last form. */
  contactForm: unknown;
}

const initialState = completeState<HelpValues>({ contactForm: null });

export const helpSlice = createSlice({
  name: '@@HELP',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@HELP')),
});

export const helpFetches = fetchesOf<typeof initialState>()('@@HELP', {
  SEND_CONTACT_FORM: { target: 'contactForm', changes: [] },
});
