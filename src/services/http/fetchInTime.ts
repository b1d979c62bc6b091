import { noLaterThan } from '@utils/noLaterThan';

/**
 * Loads and reads an answer within the given time, or returns null. Aborting the request isn't enough: an iPhone that
 * loses its network while an answer arrives never stops reading.
 */
export const fetchInTime = async <Answer>(
  timeout: number,
  address: string,
  request: RequestInit,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer | null> => {
  const abort = new AbortController();
  const answer = fetch(address, { ...request, signal: abort.signal }).then(read);
  const inTime = await noLaterThan<Answer | null>(timeout, answer, null);
  if (inTime === null) abort.abort();
  return inTime;
};
