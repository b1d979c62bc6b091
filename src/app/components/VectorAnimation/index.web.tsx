import { animations } from '@assets/animations.web';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Plays one of the app's animations from when it shows. */
export const VectorAnimation = ({ name, style }: VectorAnimationProps) => (
  <View style={style}>
    {/* As a picture it would go on where its last showing ended. */}
    {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the drawing is the app's own */}
    <div aria-hidden dangerouslySetInnerHTML={{ __html: animations[name] }} style={{ height: '100%' }} />
  </View>
);
