import { noLaterThan } from '@utils/noLaterThan';
import { type ApiResponse, isAnswered } from './response';

/** For the list, in milliseconds: its reader has waited for the answer already. */
const PATIENCE = 10_000;

type ReadList<Listed> = () => Promise<ApiResponse<Listed[]>>;

const read = <Listed>(getList: ReadList<Listed>) =>
  noLaterThan<ApiResponse<Listed[]>>(PATIENCE, getList(), { ok: false, problem: 'TIMEOUT_ERROR' });

/**
 * Whether a record was added. Where no answer comes, the list of them tells, since whoever is told of a failure adds the
 * same once more.
 */
export const addOnce = async <Added, Listed extends Added>(
  adding: Promise<ApiResponse<Added>>,
  getList: ReadList<Listed>,
  isAdded: (record: Listed) => boolean,
): Promise<ApiResponse<Added>> => {
  const answer = await adding;
  if (isAnswered(answer)) return answer;
  const list = await read(getList);
  const added = list.ok && list.data.findLast(isAdded);
  return added ? { ok: true, data: added } : answer;
};

/** Whether a record is gone. After a failure the list of them tells: an answer may have been lost, now or before. */
export const removeOnce = async (
  removing: Promise<ApiResponse>,
  getList: ReadList<{ id: number }>,
  id: number,
): Promise<ApiResponse> => {
  const answer = await removing;
  if (answer.ok) return answer;
  const list = await read(getList);
  const isGone = list.ok && !list.data.some(record => record.id === id);
  return isGone ? { ok: true, data: undefined } : answer;
};
