export { moveFocusTo } from './keyboard';
