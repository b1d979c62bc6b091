import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { Ground } from './Ground';

const GroundContext = createContext(new Ground());

const IphoneWindow = ({ visible = true, children, ...props }: ModalProps) => {
  const ground = useContext(GroundContext);
  const [own] = useState(() => new Ground());
  const open = useSyncExternalStore(ground.subscribe, ground.getOpen);
  useLayoutEffect(() => (visible ? ground.show(own) : undefined), [visible, ground, own]);
  return (
    <Modal {...props} visible={open === own} onShow={ground.rest} onDismiss={ground.rest}>
      <GroundContext.Provider value={own}>{children}</GroundContext.Provider>
    </Modal>
  );
};

const useIphoneGround = () => {
  const ground = useContext(GroundContext);
  return useSyncExternalStore(ground.subscribe, ground.isFree);
};

const isIphone = Platform.OS === 'ios';

/** A window over the screens, or over the window that it stands in. */
export const Window = isIphone ? IphoneWindow : Modal;

/**
 * Whether a window can open at once. Until then the one before has to stay mounted: of one that has been taken away
 * nobody hears when it has gone.
 */
export const useFreeGround = isIphone ? useIphoneGround : () => true;
