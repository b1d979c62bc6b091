import { render, screen } from '@testing-library/react-native';
import { loadSharedTexts } from '../../../../test/texts';
import { UserAddresses } from '.';

beforeAll(loadSharedTexts);

test('an address that was used with another flat before it was saved is listed once', () => {
  const used = { textAddress: 'Calle 1', latitude: 1, longitude: 1, apartmentDetails: '4B' };
  const saved = { ...used, id: 4, kind: 'home', apartmentDetails: '9C' } as const;
  const other = { ...used, textAddress: 'Calle 2' };
  render(
    <UserAddresses addresses={[saved]} recentAddresses={[used, other]} onAddressSelected={() => undefined} />,
  );
  expect(screen.getAllByText(/^Calle/).map(({ children }) => children[0])).toEqual(['Calle 1', 'Calle 2']);
});
