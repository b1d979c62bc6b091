/*
 * Runs the address form's hook without a screen and follows its lacksNumber flag through five
 * steps on one form, each starting from the state that the last one left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAddressForm } from './useAddressForm';

const street = { textAddress: 'Calle 1', latitude: 1, longitude: 1, hasStreetNumber: false };

test('a street lacks its number until a place with one is chosen, or the text is deleted', () => {
  const { result } = renderHook(() => useAddressForm());
  const lacksNumberAfter = (step: () => void) => {
    act(step);
    return result.current.lacksNumber;
  };
  // Typing 'Calle 1 12' still gives true, because only a pick or an empty text changes the place.
  expect([
    lacksNumberAfter(() => result.current.pick(street)),
    lacksNumberAfter(() => result.current.type('Calle 1 12')),
    lacksNumberAfter(() => result.current.pick({ ...street, hasStreetNumber: true })),
    lacksNumberAfter(() => result.current.pick(street)),
    lacksNumberAfter(() => result.current.type('')),
  ]).toEqual([true, true, false, true, false]);
});
