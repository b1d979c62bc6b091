import { ModalWrapper } from '@components/ModalWrapper';
import type { ScreenProps } from '@state/nav/handle';

/** A sheet above the current screen. Its content is in the route's params. */
export const ModalScreen = ({ navigation }: ScreenProps<'Modal' | 'NestedModal'>) => (
  <ModalWrapper
    {...navigation.getParam('wrapperModalProps')}
    updateGestureResponseDistance={gestureResponseDistance =>
      navigation.setParams({ gestureResponseDistance })
    }
  >
    {navigation.getParam('content')}
  </ModalWrapper>
);
