import { isCodeAtHand, loadLater } from '@platform/laterCode';
import { persist } from '@utils/persist';
import {
  createContext,
  createElement,
  type FunctionComponent,
  type ReactNode,
  useContext,
  useEffect,
  useState,
} from 'react';

const loads: (() => Promise<unknown>)[] = [];

/** The element that replaces a component while its code is loading. */
export const ComingContext = createContext<ReactNode>(null);

/**
 * Creates a component whose code is loaded when it is first shown, or earlier when the app is idle. Code that must be
 * downloaded and is rarely needed isn't loaded early. React's own `lazy` isn't used, because it shows the placeholder
 * for at least 300 ms.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
  { isRare = false } = {},
): FunctionComponent<Props> => {
  let loaded: FunctionComponent<Props> | undefined;
  let loading: Promise<void> | undefined;
  const fetch = () => {
    loading ??= persist(() => loadLater(load)).then(component => {
      loaded = component;
    });
    return loading;
  };
  if (isCodeAtHand || !isRare) loads.push(fetch);

  return props => {
    const [Component, setComponent] = useState(() => loaded);
    const coming = useContext(ComingContext);
    useEffect(() => {
      if (!Component) fetch().then(() => setComponent(() => loaded));
    }, [Component]);
    return Component ? createElement(Component, props) : coming;
  };
};

/** Loads the code of all lazy components one after the other, so that customers needn't wait for it later. */
export const preloadComponents = async () => {
  for (const load of loads) await load();
};
