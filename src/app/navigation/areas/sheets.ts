/** What lies over other screens, or takes their place. */
export { Maintenance } from '@screens/Maintenance';
export { ModalScreen as Modal, ModalScreen as NestedModal } from '@screens/ModalScreen';
