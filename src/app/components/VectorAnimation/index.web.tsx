import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

// The player would fetch its program from its maker's server.
setWasmUrl(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm') as string);

/** Plays a vector animation from when it shows. */
export const VectorAnimation = ({
  source,
  style,
  loop = true,
  speed = 1,
  onFinish,
}: VectorAnimationProps) => {
  const [player, setPlayer] = useState<DotLottie | null>(null);

  useEffect(() => {
    if (!player || !onFinish) return;
    player.addEventListener('complete', onFinish);
    return () => player.removeEventListener('complete', onFinish);
  }, [player, onFinish]);

  return (
    <View style={style}>
      <DotLottieReact
        data={JSON.stringify(source)}
        autoplay
        loop={loop}
        speed={speed}
        dotLottieRefCallback={setPlayer}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
};
