import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { type ModalProps, Platform } from 'react-native';

/** How long a window takes to go, in milliseconds. */
const FADE = 300;

/** When the next window may open above the screens, or above the window that this is provided in. */
const Below = createContext({ freeAt: 0 });

/**
 * The window of React Native's `Modal`. An iPhone opens none as long as another one is there or fades, and React Native
 * doesn't try again; only from within the other one may it open.
 */
export const PhoneWindow = ({ visible, animationType, onDismiss, children }: ModalProps) => {
  const below = useContext(Below);
  const [own] = useState({ freeAt: 0 });
  const [isOpen, setIsOpen] = useState(false);

  const open = useEffectEvent(() => {
    if (Platform.OS === 'ios' && Date.now() < below.freeAt) return undefined;
    below.freeAt = Number.POSITIVE_INFINITY;
    setIsOpen(true);
    return () => {
      const fade = animationType === 'none' ? 0 : FADE;
      below.freeAt = Date.now() + fade;
      setIsOpen(false);
      setTimeout(() => onDismiss?.(), fade);
    };
  });

  useEffect(() => (visible ? open() : undefined), [visible]);

  return isOpen && <Below.Provider value={own}>{children}</Below.Provider>;
};
