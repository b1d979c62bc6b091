import { CustomText } from '@components/CustomText';
import { type RowContentProps, SwipeToDeleteList } from '@components/SwipeToDeleteList';
import { useState } from 'react';
import { View } from 'react-native';

interface Address {
  id: number;
  text: string;
}

const ADDRESSES: Address[] = [
  { id: 1, text: 'Av. Providencia 1234' },
  { id: 2, text: 'Los Leones 55, depto. 802' },
  { id: 3, text: 'No se puede eliminar' },
];

const AddressRow = ({ item, disabled }: RowContentProps<Address>) => (
  <View style={{ padding: 20, backgroundColor: 'white', borderBottomWidth: 1, borderColor: '#ededed' }}>
    <CustomText disabledText={disabled}>{item.text}</CustomText>
  </View>
);

const Addresses = () => {
  const [addresses, setAddresses] = useState(ADDRESSES);
  const [clicked, setClicked] = useState('');

  const deleteAddress = async ({ id }: Address) => {
    await new Promise(resolve => setTimeout(resolve, 500));
    if (id !== 3) setAddresses(current => current.filter(address => address.id !== id));
  };

  return (
    <View>
      <SwipeToDeleteList
        data={addresses}
        keyExtractor={({ id }) => String(id)}
        nameExtractor={({ text }) => text}
        renderItem={AddressRow}
        onDeleteItem={deleteAddress}
        onClickItem={({ text }) => setClicked(text)}
      />
      <CustomText disclaimer>{clicked}</CustomText>
    </View>
  );
};

export const examples = { 'Slide to the left': Addresses };
