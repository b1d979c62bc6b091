/*
 * Checks how the switch weighs a press against its `value` property.
 */
import { CustomSwitch } from '@components/CustomSwitch';
import { fireEvent, render, screen } from '@testing-library/react-native';

test('stays where the customer puts it until it is given another value', () => {
  const onChange = jest.fn();
  const draw = (value: boolean) => <CustomSwitch title="Ofertas" value={value} onChange={onChange} />;
  const control = () => screen.getByRole('switch', { name: 'Ofertas' });
  const { rerender } = render(draw(false));
  fireEvent(control(), 'valueChange', true);
  // `value` is still false, as before, so the pressed position survives the new render.
  rerender(draw(false));
  expect(control()).toBeChecked();
  fireEvent(control(), 'valueChange', false);
  // Now `value` goes from false to true, which overrides the position just pressed.
  rerender(draw(true));
  expect(control()).toBeChecked();
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});
