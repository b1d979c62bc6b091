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

/** How the code of each component is loaded early. */
const loads = new Map<unknown, () => Promise<void>>();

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

  const Lazy: FunctionComponent<Props> = props => {
    const [Component, setComponent] = useState(() => loaded);
    const coming = useContext(ComingContext);
    useEffect(() => {
      if (!Component) fetch().then(() => setComponent(() => loaded));
    }, [Component]);
    return Component ? createElement(Component, props) : coming;
  };
  if (isCodeAtHand || !isRare) loads.set(Lazy, fetch);
  return Lazy;
};

/** Loads the code of those that are lazy, one after the other, so that customers needn't wait for it later. */
export const preloadComponents = async (components: object) => {
  for (const component of Object.values(components)) await loads.get(component)?.();
};
