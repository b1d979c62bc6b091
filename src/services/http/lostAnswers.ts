import { noLaterThan } from '@utils/noLaterThan';
import { type ApiResponse, isAnswered } from './response';

/** How long to wait for the list, in milliseconds. The customer has already waited for the first answer. */
const PATIENCE = 10_000;

type ReadList<Listed> = () => Promise<ApiResponse<Listed[]>>;

const read = <Listed>(getList: ReadList<Listed>) =>
  noLaterThan<ApiResponse<Listed[]>>(PATIENCE, getList(), { ok: false, problem: 'TIMEOUT_ERROR' });

/**
 * Adds a record exactly once. If no answer arrives, the list of records shows whether it was added, because a customer
 * who reads of a failure would add it again.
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

/**
 * Removes a record. After a failure the list of records shows whether it is gone, because an answer may have been lost.
 */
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
