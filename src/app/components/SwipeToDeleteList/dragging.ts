/** Also the way over which the button's icon grows. */
export const WIDTH_DELETE_BUTTON = 70;

/** The icon's size by how far its row was dragged: full once the button shows whole. */
export const leftScale = (dragX: number) => {
  'worklet';
  return Math.min(1, Math.max(0, -dragX / WIDTH_DELETE_BUTTON));
};

/** The icon's distance from its place by how far its row has opened, from 0 to 1. */
export const leftTranslateX = (progress: number) => {
  'worklet';
  return WIDTH_DELETE_BUTTON * (1 - progress);
};
