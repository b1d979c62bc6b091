/*
 * Checks which sharing buttons appear, and in which order, with and without an address for the
 * app. Without one the Facebook button is missing, because Facebook shares only addresses. Nothing
 * is pressed, so no timer starts.
 */
import { ShareButtonList } from '@components/ShareButtons';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

test.each([
  ['https://www.crustova.example/app', ['Email', 'Facebook', 'WhatsApp', 'Copiar']],
  [undefined, ['Email', 'WhatsApp', 'Copiar']],
])('where the app is to be had at %s, an invitation goes by %j', (appUrl, ways) => {
  const share = { code: 'ANA10', title: '', message: '', whatsappMessage: '', onSharePress: jest.fn() };
  render(
    <Provider store={createTestStore()}>
      <ShareButtonList {...share} appUrl={appUrl} />
    </Provider>,
  );
  const names = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names).toEqual(ways);
});
