import { AddressList } from '@components/Addresses/AddressList';
import { UserAddresses } from '@components/UserAddresses';
import type { Address, SavedAddress } from '@services/models/address';

const place = (id: number, textAddress: string) => ({
  id,
  textAddress,
  latitude: -33.4,
  longitude: -70 - id,
});

const saved: SavedAddress[] = [
  { ...place(1, 'Los Leones 220'), kind: 'home' },
  { ...place(2, 'Avenida Presidente Eduardo Frei Montalva 1480, torre B'), kind: 'work' },
];
const recent: Address[] = [place(3, 'Merced 30')];

const press = () => undefined;

export const examples = {
  'Saved and recent': () => (
    <UserAddresses addresses={saved} recentAddresses={recent} onAddressSelected={press} />
  ),
  Loading: () => <UserAddresses loading addresses={[]} recentAddresses={[]} onAddressSelected={press} />,
  'One is selected': () => (
    <AddressList title="Direcciones" addresses={saved} selected={saved[1]} onAddressSelected={press} />
  ),
  'Only to be read': () => (
    <AddressList title="Direcciones" addresses={saved} clickable={false} onAddressSelected={press} />
  ),
};
