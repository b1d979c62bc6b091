export { Modal as Window } from 'react-native';

/** Browsers can open any number of windows at once. */
export const useRoomForWindow = () => true;
