import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Prices } from '@services/models/cart';

/** An event for `logEvent`. Each field except the name is sent as a parameter. */
export interface AnalyticsEvent {
  eventName: string;
  description: string;
  step?: string;
  eventType?: 'active' | 'passive';
  [parameter: string]: unknown;
}

interface AnalyticsState {
  /** The latest event. */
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
    /** Changes nothing in the store: only analytics reads this action. */
    BEGIN_CHECKOUT: (_state, _action: PayloadAction<Prices>) => undefined,
  },
});
