import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { type ModalProps, Platform } from 'react-native';

/** The duration of a window's fade-out in milliseconds. */
const FADE = 300;

/** The time from which the next window can open above the screens, or above the window that provides this context. */
const Below = createContext({ freeAt: 0 });

interface Props extends Omit<ModalProps, 'onShow'> {
  onShow?: () => void;
}

/**
 * Replaces the window of React Native's `Modal`. An iPhone doesn't open a second window while the first is open or
 * fading out, unless it is opened from within the first. React Native doesn't try again.
 */
export const PhoneWindow = ({ visible, animationType, onShow, onDismiss, children }: Props) => {
  const below = useContext(Below);
  const [own] = useState({ freeAt: 0 });
  const [isOpen, setIsOpen] = useState(false);

  const open = useEffectEvent(() => {
    if (Platform.OS === 'ios' && Date.now() < below.freeAt) return undefined;
    below.freeAt = Number.POSITIVE_INFINITY;
    setIsOpen(true);
    setTimeout(() => onShow?.());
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
