import { INVITED_USER_ID } from '@constants/users';
import { deviceRecords, forgetVisitor } from './deviceRecords';

const place = (textAddress: string) => ({ textAddress, latitude: 0, longitude: 0 });

const { updateRecentAddresses, getRecentAddresses } = deviceRecords;

test('the four latest addresses are kept for each customer, each once', async () => {
  await updateRecentAddresses(place('other'), INVITED_USER_ID);
  const texts = ['1', '2', '3', '4', '2', '5'];
  const lists = await Promise.all(texts.map(text => updateRecentAddresses(place(text), 501)));
  expect(lists.map(list => list.map(({ textAddress }) => textAddress).join(''))).toEqual([
    ...['1', '21', '321', '4321', '2431', '5243'],
  ]);
  await forgetVisitor();
  expect(Object.keys((await getRecentAddresses()) ?? {})).toEqual(['501']);
});
