import { Shield } from '@components/Shield';
import { Window } from '@platform/window';
import { useRest } from '@utils/useRest';
import type { ModalProps } from 'react-native';

/** Covers a new window for a moment, so that a double press doesn't hit it. */
const PressShield = () => !useRest() && <Shield />;

/** The base of all windows: it covers the screen, is transparent, and fades in. */
export const AppWindow = ({ children, ...props }: ModalProps) => (
  <Window transparent animationType="fade" {...props}>
    {children}
    <PressShield />
  </Window>
);
