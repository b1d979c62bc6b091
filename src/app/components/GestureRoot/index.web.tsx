import type { PropsWithChildren } from 'react';

/** Browsers do without the gestures' library. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
