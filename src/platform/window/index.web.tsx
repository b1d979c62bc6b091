export { Modal as Window } from 'react-native';

/** A browser opens any number of windows at once. */
export const useRoomForWindow = () => true;
