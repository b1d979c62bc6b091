/** The dialogs that no screen opens now. */
export { BusinessHours } from './components/BusinessHours';
export { ModifyPizza } from './components/ModifyPizza';
export { UpsellingModal } from './components/UpsellingModal';
