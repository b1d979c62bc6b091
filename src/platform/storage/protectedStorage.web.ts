/** A browser has no protected storage of its own. */
export { deviceStorage as protectedStorage } from './deviceStorage';
