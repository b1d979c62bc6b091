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

/** A window over the screens, or over the window that it stands in. */
export const Window = isIphone ? IphoneWindow : Modal;

/**
 * Whether a window would open at once. Until then the one before has to stay mounted: of one that has been taken away
 * nobody hears when it has gone.
 */
export const useRoomForWindow = isIphone ? useFreePresenter : () => true;
