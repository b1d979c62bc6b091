import { Shield } from '@components/Shield';
import { Window } from '@platform/window';
import { useRest } from '@utils/useRest';
import type { ModalProps } from 'react-native';

/** A new window takes no presses at first. */
const PressShield = () => !useRest() && <Shield />;

/** What each window of the app is made of: it fades in over the whole screen, and one sees through it. */
export const AppWindow = ({ children, ...props }: ModalProps) => (
  <Window transparent animationType="fade" {...props}>
    {children}
    <PressShield />
  </Window>
);
