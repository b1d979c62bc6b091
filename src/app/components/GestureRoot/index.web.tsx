import type { PropsWithChildren } from 'react';

/** In browsers gestures need no root, and the first screen needn't wait for their code. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
