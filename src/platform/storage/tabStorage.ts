/** Phones have no tabs, so they use the ordinary storage. */
export { deviceStorage as tabStorage } from './deviceStorage';
