// Replaces the stack navigator's module of this name, which would load all of the browser's React Native for this part.
export { InteractionManager } from 'react-native';
