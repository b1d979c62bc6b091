import { createSlice } from '@reduxjs/toolkit';
import { putting } from '../core/reducers';

interface LoyaltiesState {
  /** The customer's points without those that the cart spends. */
  readonly unconfirmedPoints: number;
}

const initialState: LoyaltiesState = { unconfirmedPoints: 0 };

export const loyaltiesSlice = createSlice({
  name: '@@LOYALTIES',
  initialState,
  reducers: { UPDATE_UNCONFIRMED_POINTS: putting<LoyaltiesState>()('unconfirmedPoints') },
});
