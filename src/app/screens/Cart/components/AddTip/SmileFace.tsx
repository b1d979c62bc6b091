import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { scaleAnimation } from '@theme/animations';
import { scale } from '@theme/scaling';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

const faces = [
  pictures.winking_face,
  pictures.grinning_face,
  pictures.smiling_face_with_sunglasses,
  pictures.beaming_face_with_smiling_eyes,
  pictures.slightly_smiling_face,
];

/** A face that shows how the courier likes the selected tip. */
export const SmileFace = ({ position }: { position: number }) => {
  const face = faces[position] ?? pictures.slightly_smiling_face;
  const [growth] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new face pops up
  useEffect(() => {
    growth.setValue(0);
    const popping = scaleAnimation(growth);
    popping.start();
    return () => popping.stop();
  }, [growth, face]);

  const size = growth.interpolate({ inputRange: [0, 1], outputRange: [0.65, 1] });
  return (
    <View>
      <PictureView source={pictures.circle_border} style={styles.picture} />
      <Animated.View style={[styles.face, { opacity: growth, transform: [{ scale: size }] }]}>
        <PictureView source={face} style={styles.picture} />
      </Animated.View>
    </View>
  );
};

const SIDE = scale(30);

const styles = StyleSheet.create({
  picture: { width: SIDE, height: SIDE },
  face: { position: 'absolute' },
});
