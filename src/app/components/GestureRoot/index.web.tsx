import type { PropsWithChildren } from 'react';

/** Browsers need no root view for gestures, so the first screen doesn't wait for the library. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
