import type { ApiResponse } from '@services/http/response';
import { createTestStore } from '../../../test/store';
import { authTypes } from '../auth/types';
import type { RootState } from '../rootState';
import type { FetchAction, FetchHooks } from './actions';

const refused: ApiResponse<string> = { ok: false, status: 422, problem: 'CLIENT_ERROR', data: 'why' };
const accepted: ApiResponse<string> = { ok: true, status: 200, data: 'Ana' };

const login = (response: ApiResponse<string>, more: Partial<FetchAction<string, void>> = {}) => ({
  type: authTypes.LOGIN,
  target: 'currentUser',
  service: async () => response,
  ...more,
});

const run = async (action: FetchAction<string, void>) => {
  const store = createTestStore();
  await store.dispatch(action);
  const { currentUser, currentUserLoading, currentUserError } = store.getState().auth;
  return {
    types: store.seen.map(({ type }) => type),
    state: [currentUser, currentUserLoading, currentUserError],
  };
};

describe('a fetch', () => {
  test.each<[string, FetchAction<string, void>, string[], unknown[]]>([
    ['stores the body', login(accepted), [authTypes.LOGIN, authTypes.LOGIN_SUCCESS], ['Ana', false, null]],
    [
      'stores the problem and keeps the value',
      login(refused),
      [authTypes.LOGIN, authTypes.LOGIN_FAILURE],
      [null, false, 'CLIENT_ERROR'],
    ],
    [
      'selects what it stores',
      login(refused, { failureSelector: ({ data }) => data }),
      [authTypes.LOGIN, authTypes.LOGIN_FAILURE],
      [null, false, 'why'],
    ],
    [
      'can take a refusal for a success',
      login(refused, { injections: { withOutcome: ({ status }) => status === 422 } }),
      [authTypes.LOGIN, authTypes.LOGIN_SUCCESS],
      ['why', false, null],
    ],
    [
      'without a target only says that it starts',
      login(accepted, { target: undefined }),
      [authTypes.LOGIN],
      [null, false, null],
    ],
    [
      'drops an answer that no longer matters',
      login(accepted, { isOvertaken: () => true }),
      [authTypes.LOGIN],
      [null, true, null],
    ],
    ['without a type stores nothing', login(accepted, { type: undefined }), [], [null, false, null]],
  ])('%s', async (_, action, types, state) => {
    expect(await run(action)).toEqual({ types, state });
  });

  test('shows as loading before its service is called, with an argument from the state', async () => {
    const store = createTestStore();
    const service = jest.fn(async (loading: boolean) => ({ ok: true, data: loading }));
    await store.dispatch({
      type: authTypes.LOGIN,
      target: 'currentUser',
      service,
      payload: ({ auth }: RootState) => auth.currentUserLoading,
    });
    expect(service).toHaveBeenCalledWith(true);
  });
});

describe('hooks', () => {
  const order = async (
    response: ApiResponse<string>,
    hooks: (say: (what: string) => void) => FetchHooks<string>,
  ) => {
    const store = createTestStore();
    const said: string[] = [];
    const say = (what: string) => {
      said.push(`${what}:${store.getState().auth.currentUserLoading}`);
    };
    await store.dispatch(login(response, { injections: hooks(say) }));
    return [...said, ...store.seen.map(({ type }) => type)];
  };

  test.each<[string, ApiResponse<string>, (say: (what: string) => void) => FetchHooks<string>, string[]]>([
    [
      'that run after a step see its result in the store',
      accepted,
      say => ({ withPostSuccess: () => say('after'), withPostFailure: () => say('never') }),
      ['after:false', authTypes.LOGIN, authTypes.LOGIN_SUCCESS],
    ],
    [
      'that replace the success decide whether more follows',
      accepted,
      say => ({ withSuccess: () => say('instead'), withPostSuccess: () => say('never') }),
      ['instead:true', authTypes.LOGIN],
    ],
    [
      'that take their time count as successful',
      accepted,
      say => ({ withSuccess: async () => say('instead'), withPostSuccess: () => say('after') }),
      ['instead:true', 'after:true', authTypes.LOGIN],
    ],
    [
      'that replace the failure are always followed',
      refused,
      say => ({ withFailure: () => say('instead'), withPostFailure: () => say('after') }),
      ['instead:true', 'after:true', authTypes.LOGIN],
    ],
    [
      'that replace the start leave the target unmarked',
      accepted,
      say => ({ withPreFetch: () => say('start') }),
      ['start:false', authTypes.LOGIN_SUCCESS],
    ],
  ])('%s', async (_, response, hooks, expected) => {
    expect(await order(response, hooks)).toEqual(expected);
  });

  test('that throw, and services that reject, reject the dispatch', async () => {
    const store = createTestStore();
    const broken = () => Promise.reject(new Error('broken'));
    await expect(store.dispatch({ service: broken })).rejects.toThrow('broken');
    const throwing = () => {
      throw new Error('thrown');
    };
    await expect(store.dispatch(login(accepted, { injections: { withSuccess: throwing } }))).rejects.toThrow(
      'thrown',
    );
  });
});
