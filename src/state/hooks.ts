/*
 * Binds the hooks of react-redux to the app's own types, so that components needn't repeat them.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from './core/actions';
import type { RootState } from './rootState';

export const useAppDispatch: () => Dispatch = useDispatch.withTypes<Dispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();
