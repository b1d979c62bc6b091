import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

interface Props {
  children: ReactNode;
  /** The distance to keep above the keyboard. */
  offset: number;
}

/** A view that ends above Android's keyboard, wherever it is on the screen. */
export const AboveKeyboard = ({ children, offset }: Props) => {
  const area = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const showing = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      area.current?.measure((_x, _y, _width, height, _pageX, pageY) =>
        setCovered(Math.max(0, pageY + height + offset - endCoordinates.screenY)),
      ),
    );
    const hiding = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, [offset]);

  return (
    <View ref={area} style={[styles.area, { paddingBottom: covered }]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
