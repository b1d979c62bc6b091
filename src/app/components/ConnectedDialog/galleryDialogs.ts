/** The dialogs that no screen opens at the moment. */
export { BusinessHours } from './components/BusinessHours';
export { ModifyPizza } from './components/ModifyPizza';
export { UpsellingModal } from './components/UpsellingModal';
