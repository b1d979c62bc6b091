import { animations } from '@assets/animations.web';
import { useMemo } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Plays one of the app's animations as soon as it is visible. */
export const VectorAnimation = ({ name, style }: VectorAnimationProps) => {
  // A new object would restart the animation.
  const drawing = useMemo(() => ({ __html: animations[name] }), [name]);
  return (
    <View style={style}>
      {/* As a picture it would go on where its last showing ended. */}
      {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the drawing is the app's own */}
      <div aria-hidden dangerouslySetInnerHTML={drawing} style={{ height: '100%' }} />
    </View>
  );
};
