import type { PlainAction } from './actions';
import { type Handler, onFailure, onLoading, onSuccess } from './handlers';

interface SliceDescription<State> {
  initialState: State;
  /** Base types of the slice's fetch actions; each gets the loading, success and failure handlers. */
  fetches?: readonly string[];
  /** Handlers of further types. One of a fetch action's types replaces the generated handler. */
  handlers?: Readonly<Record<string, Handler<State>>>;
}

const fetchHandlers = (type: string) => ({
  [type]: onLoading,
  [`${type}_SUCCESS`]: onSuccess,
  [`${type}_FAILURE`]: onFailure,
});

export const sliceReducer = <State extends object>({
  initialState,
  fetches = [],
  handlers = {},
}: SliceDescription<State>) => {
  const table = new Map<string, Handler<State>>(
    Object.entries({ ...Object.assign({}, ...fetches.map(fetchHandlers)), ...handlers }),
  );
  return (state: State = initialState, action: PlainAction): State => {
    const handler = table.get(action.type);
    return handler ? { ...state, ...handler(state, action) } : state;
  };
};
