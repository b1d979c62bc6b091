import { noLaterThan } from '@utils/noLaterThan';
import { type ApiResponse, isAnswered } from './response';

/** For the list, in milliseconds: its reader has waited for the answer already. */
const PATIENCE = 10_000;

/**
 * Whether a record was added. Where no answer comes, the list of them tells, since whoever is told of a failure adds the
 * same once more.
 */
export const addOnce = async <Added, Listed extends Added>(
  adding: Promise<ApiResponse<Added>>,
  getList: () => Promise<ApiResponse<Listed[]>>,
  isAdded: (record: Listed) => boolean,
): Promise<ApiResponse<Added>> => {
  const answer = await adding;
  if (isAnswered(answer)) return answer;
  const list = await noLaterThan<ApiResponse<Listed[]>>(PATIENCE, getList(), {
    ok: false,
    problem: 'TIMEOUT_ERROR',
  });
  const added = list.ok && list.data.findLast(isAdded);
  return added ? { ok: true, data: added } : answer;
};
