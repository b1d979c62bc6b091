import { ModalWrapper, type ModalWrapperProps } from '@components/ModalWrapper';
import type { ScreenProps } from '@state/nav/handle';
import type { ReactNode } from 'react';

/** A sheet over the screen. Whoever opens it hands over what it holds, in the route's params. */
export const ModalScreen = ({ navigation }: ScreenProps) => (
  <ModalWrapper
    {...navigation.getParam<ModalWrapperProps>('wrapperModalProps')}
    updateGestureResponseDistance={gestureResponseDistance =>
      navigation.setParams({ gestureResponseDistance })
    }
  >
    {navigation.getParam<ReactNode>('content')}
  </ModalWrapper>
);
