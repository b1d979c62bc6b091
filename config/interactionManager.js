// The stack navigator's own module of this name takes along all of the browser's React Native for one part.
export { InteractionManager } from 'react-native';
