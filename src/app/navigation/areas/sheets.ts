/** The sheets, and the maintenance screen. */
export { Maintenance } from '@screens/Maintenance';
export { ModalScreen as Modal, ModalScreen as NestedModal } from '@screens/ModalScreen';
