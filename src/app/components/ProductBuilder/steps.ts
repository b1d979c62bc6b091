import { strings } from '@translations/pizzas';

/** The steps of a pizza in halves. */
export const STEP_INDICATOR_LABELS = [strings.BASE(), strings.HALF(1), strings.HALF(2)];

export const STEP_STATUS = { CURRENT: 'current', FINISHED: 'finished', UNFINISHED: 'unfinished' } as const;

/** Returns the state of a step. The current one counts as finished once nothing is missing. */
export const getStepStatus = (index: number, position: number, isCompleted: boolean) => {
  if (index < position || (index === position && isCompleted)) return STEP_STATUS.FINISHED;
  return index === position ? STEP_STATUS.CURRENT : STEP_STATUS.UNFINISHED;
};
