import { type ComponentType, useRef } from 'react';
import { type ImageSource, type ImageSourceProps, resolveSource } from './resolveSource';

/**
 * Chooses the `source` of a picture view from the properties that name a picture. The first choice stays for
 * the view's life, so lists key their rows by record.
 */
export const withImageSource = <Props extends { source?: ImageSource }>(View: ComponentType<Props>) => {
  const WithImageSource = (props: Props & ImageSourceProps) => {
    const resolved = useRef<ImageSource>(undefined);
    resolved.current ??= resolveSource(props);
    return <View {...props} source={props.source ?? resolved.current} />;
  };
  return WithImageSource;
};
