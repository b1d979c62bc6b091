import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Prices } from '@services/models/cart';

/** What `logEvent` reports; every field but the name goes out as a parameter. */
export interface AnalyticsEvent {
  eventName: string;
  description: string;
  step?: string;
  eventType?: 'active' | 'passive';
  [parameter: string]: unknown;
}

interface AnalyticsState {
  /** The last logged event. */
  event: AnalyticsEvent | null;
}

const initialState: AnalyticsState = { event: null };

export const analyticsSlice = createSlice({
  name: '@@ANALYTICS',
  initialState,
  reducers: {
    LOG_EVENT: (state: AnalyticsState, { payload }: PayloadAction<AnalyticsEvent>) => {
      state.event = payload;
    },
    /** Only reported: nothing of it is kept. */
    BEGIN_CHECKOUT: (_state, _action: PayloadAction<Prices>) => undefined,
  },
});
