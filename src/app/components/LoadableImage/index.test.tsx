/*
 * Checks how a picture is selected from a record and what covers it while it isn't available. The
 * first tests call the selection directly; the others render the component, fire the image's
 * events by hand and count the images on the screen.
 */
import { LoadableImage, NearScreen } from '@components/LoadableImage';
import type { Picture } from '@services/models/picture';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';
import { resolveSource } from './resolveSource';

const picture = (category: string): Picture => ({
  id: 1,
  key: category,
  category,
  url: `${category}.png`,
  thumbnails: { small: `${category}-small.png`, medium: '', large: '' },
});
const photo = picture('photo');
/**
 * The icon comes first, so a selection by position instead of category would fail the test for the
 * photo.
 */
const pictures = [picture('icon'), photo];

test.each([
  ['the address before all', { uri: 'own.png', pictures }, 'own.png'],
  ['the photo', { pictures }, 'photo.png'],
  ['the icon', { pictures, icon: true }, 'icon.png'],
  ['nothing for a pizza that has no picture to edit', { pictures, editable: true }, undefined],
  ['a thumbnail', { pictures, thumbnail: true, sizeImage: 'small' }, 'photo-small.png'],
  [
    'the whole picture for a thumbnail that is missing',
    { pictures, thumbnail: true, sizeImage: 'large' },
    'photo.png',
  ],
])('chooses %s', (_, props, uri) => {
  // `toEqual` ignores undefined properties, so a result with only a `priority` matches the case
  // without a picture.
  expect(resolveSource(props)).toEqual({ uri, priority: 'high' });
});

/**
 * The picture is rendered before its placeholder, so it's the first image, and a second one means
 * that it's covered.
 */
const image = () => screen.UNSAFE_queryAllByType(Image)[0];
const isCovered = () => screen.UNSAFE_getAllByType(Image).length > 1;

const store = createTestStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('pictures may arrive later; the first one chosen stays, scaled as the caller says', () => {
  // An empty list selects nothing, so the choice stays open until the next render; from then on, a
  // new address is ignored.
  const { rerender } = render(<LoadableImage pictures={[]} />, { wrapper });
  rerender(<LoadableImage pictures={[photo]} />);
  rerender(<LoadableImage pictures={[{ ...photo, url: 'other.png' }]} contentFit="contain" />);
  expect(image()?.props).toMatchObject({ source: { uri: 'photo.png' }, contentFit: 'contain' });
});

test.each([
  ['has loaded', false],
  ['has failed', true],
])('a picture that %s', (_, fails) => {
  render(<LoadableImage uri="pizza.png" />, { wrapper });
  expect(isCovered()).toBe(true);
  if (fails) fireEvent(image() as never, 'error');
  // The end of loading only removes the spinner's state; after an error, the failure keeps the
  // cover in place.
  fireEvent(image() as never, 'loadEnd');
  expect(isCovered()).toBe(fails);
});

test('a picture that is scrolled far away is given up, and covered again until it is back', () => {
  const list = (isNear: boolean) => (
    <NearScreen value={isNear}>
      <LoadableImage uri="pizza.png" />
    </NearScreen>
  );
  const { rerender } = render(list(true), { wrapper });
  fireEvent(image() as never, 'loadEnd');
  rerender(list(false));
  expect(image()).toBeUndefined();
  rerender(list(true));
  // Leaving the screen's surroundings unmounted the image, so its loading state starts afresh.
  expect(isCovered()).toBe(true);
});
