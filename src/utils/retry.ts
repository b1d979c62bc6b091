export const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

interface Patience<Answer> {
  /** Whether the answer will do. */
  isEnough: (answer: Answer) => boolean;
  /** For how long to try, in milliseconds. The first call is always made. */
  patience: number;
  /** Between two calls, in milliseconds. */
  pause?: number;
}

/** Calls until an answer will do or patience is over. Gives the last answer. */
export const retry = async <Answer>(
  call: () => Promise<Answer>,
  { isEnough, patience, pause = 2000 }: Patience<Answer>,
): Promise<Answer> => {
  const deadline = Date.now() + patience;
  for (;;) {
    const answer = await call();
    if (isEnough(answer) || Date.now() >= deadline) return answer;
    await wait(pause);
  }
};
