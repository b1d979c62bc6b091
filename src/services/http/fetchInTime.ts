import { noLaterThan } from '@utils/noLaterThan';

/**
 * What an answer says, or null if it takes longer than so many milliseconds to arrive in full. To abort the request alone
 * wouldn't do: when the network goes while an answer comes in, an iPhone reads on for good.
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
