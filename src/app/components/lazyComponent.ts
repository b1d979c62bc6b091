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

/** What shows in the place of a component whose code is on its way. */
export const ComingContext = createContext<ReactNode>(null);

/**
 * A component whose code is loaded when it is first shown, or before, once the app has time, unless it would have to be
 * downloaded and hardly anybody needs it. React's own way would keep what takes its place on screen for 300 ms at least.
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

/** Loads the code of all lazy components, one after the other, so that none has to be waited for later. */
export const preloadComponents = async () => {
  for (const load of loads) await load();
};
