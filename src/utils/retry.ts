import { background } from '@platform/background';

/** Waits. It also ends when the app goes to the background, where timers stop. */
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

/** How long a phone lets an app continue in the background, in milliseconds. */
const TIME_IN_BACKGROUND = 25_000;

interface Patience<Answer> {
  /** Whether the answer ends the attempts. */
  isEnough: (answer: Answer) => boolean;
  /** How long to try, in milliseconds. The first call is always made. */
  patience: number;
  /** The pause between two calls, in milliseconds. */
  pause?: number;
  /**
   * Whether the backend has received the call. While the app is in the background, the next call then follows without a
   * pause.
   */
  isHeard?: (answer: Answer) => boolean;
}

/** Repeats a call until its answer is sufficient or the time is over, and returns the last answer. */
export const retry = async <Answer>(
  call: () => Promise<Answer>,
  { isEnough, patience, pause = 2000, isHeard = () => false }: Patience<Answer>,
): Promise<Answer> => {
  const deadline = Date.now() + patience;
  // The pauses are added up, because the device's clock may be changed meanwhile.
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
