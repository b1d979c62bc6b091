import { crashReporter } from '@platform/crashReporter';
import type { ApiResponse } from '@services/http/response';
import type { SavedCard } from '@services/models/account';
import { sampleUser } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { authFetches, authSlice } from '../auth/slice';
import { settingsFetches } from '../settings/slice';
import type { FetchHooks } from './actions';

const card = (id: number): SavedCard => ({ id, kind: 'Visa', lastDigits: '1111' });
const accepted: ApiResponse<SavedCard[]> = { ok: true, status: 200, data: [card(1)] };
const refused: ApiResponse<SavedCard[]> = { ok: false, status: 422, problem: 'CLIENT_ERROR', data: 'why' };

type Cards = Parameters<typeof authFetches.GET_CARDS<SavedCard[], void>>[0];

const run = async (answer: ApiResponse<SavedCard[]>, more: Partial<Cards> = {}) => {
  const store = createTestStore();
  await store.dispatch(authFetches.GET_CARDS({ service: async () => answer, ...more }));
  const { cards, cardsLoading, cardsError } = store.getState().auth;
  return {
    steps: store.seen.map(({ type }) => type.replace('@@AUTH/GET_CARDS', '')),
    state: [cards, cardsLoading, cardsError],
  };
};

describe('a fetch', () => {
  test.each<[string, ApiResponse<SavedCard[]>, Partial<Cards>, string, unknown[]]>([
    ['stores the body', accepted, {}, '_SUCCESS', [[card(1)], false, null]],
    ['stores the problem and keeps the value', refused, {}, '_FAILURE', [[], false, 'CLIENT_ERROR']],
    [
      'selects what it stores',
      refused,
      { failureSelector: ({ data }) => data },
      '_FAILURE',
      [[], false, 'why'],
    ],
    [
      'can take a refusal for a success',
      refused,
      { injections: { withOutcome: () => accepted } },
      '_SUCCESS',
      [[card(1)], false, null],
    ],
    [
      'that the customer has given up stores nothing',
      accepted,
      { isAbandoned: () => true },
      '_SETTLED',
      [[], false, null],
    ],
  ])('%s', async (_, answer, more, end, state) => {
    expect(await run(answer, more)).toEqual({ steps: ['', end], state });
  });

  test.each<[string, Partial<Cards>]>([
    ['an answer of another shape', { successSelector: ({ data }) => data.map(({ id }) => card(id)) }],
    ['a call that breaks', { service: () => Promise.reject(new Error('broken')) }],
  ])('fails for %s, which is reported', async (_, more) => {
    const report = jest.spyOn(crashReporter, 'report').mockReset();
    const page = { ok: true, data: {} as SavedCard[] } as const;
    expect((await run(page, more)).state).toEqual([[], false, 'UNREADABLE_ANSWER']);
    expect(report).toHaveBeenCalledTimes(1);
  });

  test('shows as loading before its service is called, with an argument from the state', async () => {
    const store = createTestStore();
    const service = jest.fn(async (_loading: boolean) => accepted);
    await store.dispatch(authFetches.GET_CARDS({ service, payload: ({ auth }) => auth.cardsLoading }));
    expect(service).toHaveBeenCalledWith(true);
  });
});

describe('hooks', () => {
  const order = async (
    answer: ApiResponse<SavedCard[]>,
    hooks: (say: (what: string) => void) => FetchHooks<SavedCard[]>,
  ) => {
    const store = createTestStore();
    const said: string[] = [];
    const say = (what: string) => {
      said.push(`${what}, loading: ${store.getState().auth.cardsLoading}`);
    };
    await store.dispatch(authFetches.GET_CARDS({ service: async () => answer, injections: hooks(say) }));
    return said;
  };

  test.each<
    [string, ApiResponse<SavedCard[]>, (say: (what: string) => void) => FetchHooks<SavedCard[]>, string[]]
  >([
    [
      'that run after a step see its result in the store',
      accepted,
      say => ({ withPostSuccess: () => say('after'), withPostFailure: () => say('never') }),
      ['after, loading: false'],
    ],
    [
      'that replace the success decide whether more follows',
      accepted,
      say => ({ withSuccess: () => say('instead'), withPostSuccess: () => say('never') }),
      ['instead, loading: false'],
    ],
    [
      'that take their time count as successful',
      accepted,
      say => ({ withSuccess: async () => say('instead'), withPostSuccess: () => say('after') }),
      ['instead, loading: false', 'after, loading: false'],
    ],
    [
      'that replace the failure are always followed',
      refused,
      say => ({ withFailure: () => say('instead'), withPostFailure: () => say('after') }),
      ['instead, loading: false', 'after, loading: false'],
    ],
    [
      'that replace the start leave the target unmarked',
      accepted,
      say => ({ withPreFetch: () => say('start') }),
      ['start, loading: false'],
    ],
  ])('%s', async (_, answer, hooks, expected) => {
    expect(await order(answer, hooks)).toEqual(expected);
  });
});

describe('of requests about the same records', () => {
  /** Starts requests that the test answers one by one, in any order. */
  const start = () => {
    const store = createTestStore();
    const answers: ((cards: SavedCard[]) => Promise<void>)[] = [];
    const service = () =>
      new Promise<ApiResponse<SavedCard[]>>(resolve => {
        answers.push(async data => {
          resolve({ ok: true, data });
          for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
        });
      });
    return {
      ...store,
      read: (part?: number) => store.dispatch(authFetches.GET_CARDS({ service, part })),
      change: () => store.dispatch(authFetches.DELETE_CARDS({ service })),
      answer: (request: number, ...ids: number[]) => answers[request]?.(ids.map(card)),
      requests: answers,
      ids: () => store.getState().auth.cards.map(({ id }) => id),
      loading: () => store.getState().auth.cardsLoading,
    };
  };

  test('the newer reading counts, whichever is answered last', async () => {
    const app = start();
    app.read();
    app.read();
    await app.answer(1, 2);
    await app.answer(0, 1);
    expect([app.ids(), app.loading()]).toEqual([[2], false]);
  });

  test('whoever waits for an older reading waits for the newer one', async () => {
    const app = start();
    const told = app.read().then(answer => [answer, app.ids()]);
    app.read();
    await app.answer(0, 1);
    await app.answer(1, 2);
    expect(await told).toEqual([{ ok: true, data: [card(2)] }, [2]]);
  });

  test('a change makes readings old that began before it: they are asked for again', async () => {
    const app = start();
    app.read();
    app.change();
    await app.answer(0, 1, 2);
    expect([app.ids(), app.loading(), app.requests.length]).toEqual([[], true, 2]);
    await app.answer(1);
    await app.answer(2, 2);
    expect([app.ids(), app.loading()]).toEqual([[2], false]);
  });

  test('those about other parts don’t meet', async () => {
    const app = start();
    app.read(1);
    app.read(2);
    await app.answer(1, 2);
    await app.answer(0, 1);
    expect(app.ids()).toEqual([1]);
  });

  test('an older one that ends first leaves the newer one loading', async () => {
    const app = start();
    app.read(1);
    app.read(2);
    await app.answer(0, 1);
    expect([app.ids(), app.loading()]).toEqual([[1], true]);
    await app.answer(1, 2);
    expect([app.ids(), app.loading()]).toEqual([[2], false]);
  });

  test.each([
    ['signing out', authSlice.actions.LOGOUT()],
    ['somebody else has signed in', authFetches.USER_INFO.success(sampleUser({ id: 502 }))],
  ])('an answer that comes after %s tells nobody anything', async (_, action) => {
    const app = start();
    app.dispatch(authFetches.USER_INFO.success(sampleUser()));
    app.read();
    app.dispatch(action);
    await app.answer(0, 1);
    expect([app.ids(), app.loading()]).toEqual([[], false]);
  });
});

test('what doesn’t fit the store doesn’t compile', () => {
  const { dispatch } = createTestStore();
  const wrong = [
    // @ts-expect-error: the payload is a list of cards
    () => dispatch(authSlice.actions.UPDATE_CARDS('card')),
    // @ts-expect-error: so too where the action is written out
    () => dispatch({ type: '@@AUTH/UPDATE_CARDS', payload: 'card' }),
    // @ts-expect-error: there is no such action
    () => dispatch({ type: '@@AUTH/UPDATE_CRADS', payload: [] }),
    // @ts-expect-error: a fetch is made by its slice, which knows the target
    () => dispatch({ type: '@@AUTH/GET_CARDS', target: 'crads', service: async () => accepted }),
    // @ts-expect-error: settings are no cards
    () => dispatch(settingsFetches.GET_SETTINGS({ service: async () => accepted })),
    // @ts-expect-error: there is no such hook
    () => authFetches.GET_CARDS({ service: async () => accepted, injections: { withPostSucess: () => {} } }),
  ];
  expect(wrong).toHaveLength(6);
});
