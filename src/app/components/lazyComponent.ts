import { createElement, type FunctionComponent, lazy } from 'react';

const loads: (() => Promise<unknown>)[] = [];

/** A component whose code is loaded when it is first shown, or before, once the app has time. */
export const lazyComponent = <Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
): FunctionComponent<Props> => {
  loads.push(load);
  const Component = lazy(async () => ({ default: await load() }));
  return props => createElement(Component, props);
};

/** Loads the code of all lazy components, one after the other, so that none has to be waited for later. */
export const preloadComponents = async () => {
  for (const load of loads) await load().catch(() => undefined);
};
