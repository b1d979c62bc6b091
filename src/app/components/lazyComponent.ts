import { loadLater } from '@platform/laterCode';
import { persist } from '@utils/persist';
import { createElement, type FunctionComponent, lazy, useState } from 'react';

const loads: (() => Promise<unknown>)[] = [];

/** A component whose code is loaded when it is first shown, or before, once the app has time. */
export const lazyComponent = <Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
): FunctionComponent<Props> => {
  let loaded: FunctionComponent<Props> | undefined;
  const fetch = async () => {
    loaded = await persist(() => loadLater(load));
    return loaded;
  };
  loads.push(fetch);
  const Later = lazy(async () => ({ default: await fetch() }));

  return props => {
    // Code at hand is drawn without a wait. The choice stays, since a change would lose the component's state.
    const [Component] = useState<FunctionComponent<Props>>(() => loaded ?? Later);
    return createElement(Component, props);
  };
};

/** Loads the code of all lazy components, one after the other, so that none has to be waited for later. */
export const preloadComponents = async () => {
  for (const load of loads) await load();
};
