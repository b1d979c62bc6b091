/** Browsers have no protected storage, so they use the ordinary one. */
export { deviceStorage as protectedStorage } from './deviceStorage';
