import { strings } from '@translations/pizzas';

/** Of a pizza of two halves. */
export const STEP_INDICATOR_LABELS = [strings.BASE(), strings.HALF(1), strings.HALF(2)];

export const STEP_STATUS = { CURRENT: 'current', FINISHED: 'finished', UNFINISHED: 'unfinished' } as const;

/** A step that lacks nothing is finished before it is left. */
export const getStepStatus = (index: number, position: number, isCompleted: boolean) => {
  if (index < position || (index === position && isCompleted)) return STEP_STATUS.FINISHED;
  return index === position ? STEP_STATUS.CURRENT : STEP_STATUS.UNFINISHED;
};
