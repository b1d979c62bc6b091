import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { analyticsTypes } from './types';

/** What `logEvent` reports; every field but the name goes out as a parameter. */
export interface AnalyticsEvent {
  eventName: string;
  description: string;
  step?: string;
  eventType?: 'active' | 'passive';
  [parameter: string]: unknown;
}

interface AnalyticsValues {
  /** The last logged event. */
  event: Partial<AnalyticsEvent>;
}

const initialState = completeState<AnalyticsValues, 'event'>({ event: {} }, ['event']);

export const analyticsReducer = sliceReducer({
  initialState,
  handlers: { [analyticsTypes.LOG_EVENT]: onReadValue },
});
