import { background } from '@platform/background';

/** Also ends as soon as the app is put away, where its timers stop. */
export const wait = (milliseconds: number) =>
  new Promise<void>(resolve => {
    const end = () => {
      clearTimeout(timer);
      stopListening();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stopListening = background.onLeave(end);
  });

/** For how long a phone lets an app go on that was put away, in milliseconds. */
const TIME_IN_BACKGROUND = 25_000;

interface Patience<Answer> {
  /** Whether the answer will do. */
  isEnough: (answer: Answer) => boolean;
  /** For how long to try, in milliseconds. The first call is always made. */
  patience: number;
  /** Between two calls, in milliseconds. */
  pause?: number;
  /** Whether the call has reached somebody. While the app is in the background the next one then follows at once. */
  isHeard?: (answer: Answer) => boolean;
}

/** Calls until an answer will do or patience is over. Gives the last answer. */
export const retry = async <Answer>(
  call: () => Promise<Answer>,
  { isEnough, patience, pause = 2000, isHeard = () => false }: Patience<Answer>,
): Promise<Answer> => {
  const deadline = Date.now() + patience;
  // The device's clock may be set back meanwhile.
  let paused = 0;
  let leftAt: number | undefined;
  for (;;) {
    const answer = await call();
    if (isEnough(answer) || Date.now() >= deadline || paused >= patience) return answer;
    leftAt = background.isAway() ? (leftAt ?? Date.now()) : undefined;
    const mustHurry = leftAt !== undefined && Date.now() - leftAt < TIME_IN_BACKGROUND;
    if (mustHurry && isHeard(answer)) continue;
    await wait(pause);
    paused += pause;
  }
};
