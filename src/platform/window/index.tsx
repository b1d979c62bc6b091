import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { Presenter } from './Presenter';

const PresenterContext = createContext(new Presenter());

const IphoneWindow = ({ visible = true, children, ...props }: ModalProps) => {
  const presenter = useContext(PresenterContext);
  const [own] = useState(() => new Presenter(presenter));
  const open = useSyncExternalStore(presenter.subscribe, presenter.getOpen);
  useLayoutEffect(() => (visible ? presenter.show(own) : undefined), [visible, presenter, own]);
  return (
    <Modal {...props} visible={open === own} onShow={presenter.rest} onDismiss={presenter.rest}>
      <PresenterContext.Provider value={own}>{children}</PresenterContext.Provider>
    </Modal>
  );
};

const useFreePresenter = () => {
  const presenter = useContext(PresenterContext);
  return useSyncExternalStore(presenter.subscribe, presenter.isFree);
};

const isIphone = Platform.OS === 'ios';

/** A window above the screens, or above the window that contains it. */
export const Window = isIphone ? IphoneWindow : Modal;

/**
 * Whether a window would open at once. Until then the previous one must stay mounted, because an unmounted window
 * doesn't report when it has closed.
 */
export const useRoomForWindow = isIphone ? useFreePresenter : () => true;
