import { type ComponentType, useRef } from 'react';
import { type ImageSource, type ImageSourceProps, resolveSource } from './resolveSource';

/**
 * Adds properties that select a picture's `source`. The selection is made only once, so lists need a key for each
 * record.
 */
export const withImageSource = <Props extends { source?: ImageSource }>(View: ComponentType<Props>) => {
  const WithImageSource = (props: Props & ImageSourceProps) => {
    const resolved = useRef<ImageSource>(undefined);
    resolved.current ??= resolveSource(props);
    return <View {...props} source={props.source ?? resolved.current} />;
  };
  return WithImageSource;
};
