import { markers } from '@assets/markers';
import { render, screen } from '@testing-library/react-native';
import { Image, Platform } from 'react-native';
import { CustomMap } from '.';

jest.mock('react-native-maps', () => ({ __esModule: true, default: 'Map', Marker: 'Marker' }));

const size = { uri: 'picture', width: 36, height: 44, scale: 1 };

test('the phone’s map shows each picture, a pin with its tip at the place and a disc with its middle', () => {
  // Tests know no picture's size.
  jest.spyOn(Image, 'resolveAssetSource').mockReturnValue(size);
  const center = { latitude: 40, longitude: -3 };
  const pin = { ...center, image: markers.map_pin };
  const disc = { ...center, image: markers.marker_end, isDisc: true, name: 'courier' };
  render(<CustomMap label="Mapa" center={center} pins={[pin, disc]} />);

  const isIos = Platform.OS === 'ios';
  const shown = screen.UNSAFE_getAllByType('Marker' as never).map(marker => {
    const { image, anchor, centerOffset } = marker.props;
    return isIos ? [marker.findByType(Image).props.source, centerOffset.y] : [image, anchor?.y];
  });
  // Android's map takes a picture's tip by itself, and an iPhone's its middle.
  expect(shown).toEqual([
    [markers.map_pin, isIos ? -size.height / 2 : undefined],
    [markers.marker_end, isIos ? 0 : 0.5],
  ]);
});
