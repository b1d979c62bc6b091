/*
 * Checks the two buttons by role and name, by what a press calls, and by the flattened style of
 * the rendered elements. The first test holds both to the same rules; the later ones each look at
 * one button.
 */
import { CustomButton } from '@components/CustomButton';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, View } from 'react-native';

const styleOf = (element: { props: { style?: unknown } }) =>
  StyleSheet.flatten(element.props.style as object);

test.each([
  ['disabled', { disabled: true }],
  ['loading', { loading: true }],
])('buttons that are %s can’t be pressed, and still say what they are', (_, state) => {
  const onPress = jest.fn();
  render(
    <View>
      <CustomButton title="Pedir" onPress={onPress} {...state} />
      <DesignSystemButton title="Pagar" onPress={onPress} {...state} />
    </View>,
  );
  // While loading, CustomButton shows a spinner in place of its title, so this name comes from its
  // accessibility label.
  fireEvent.press(screen.getByRole('button', { name: 'Pedir' }));
  fireEvent.press(screen.getByRole('button', { name: 'Pagar' }));
  expect(onPress).not.toHaveBeenCalled();
});

test('a button whose action runs does nothing until it has ended', async () => {
  // The promise's executor runs during the press, so `finish` already holds the resolver when it
  // is called below.
  let finish = () => {};
  const order = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  render(<DesignSystemButton title="Pagar" onPress={order} />);
  const button = screen.getByRole('button', { name: 'Pagar' });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(order).toHaveBeenCalledTimes(1);
  // The async `act` lets the updates after the promise finish; without it the next press could
  // still be ignored.
  await act(async () => finish());
  fireEvent.press(button);
  expect(order).toHaveBeenCalledTimes(2);
});

test('the older button’s flags apply in a fixed order', () => {
  render(
    <CustomButton title="Pedir" onPress={jest.fn()} primaryBtn borderless bold textStyle={{ margin: 1 }} />,
  );
  // The height is 30 and not the bar's 50: `borderless` sets it, and `primaryBtn`, which is
  // applied later, sets none.
  expect(styleOf(screen.getByRole('button'))).toMatchObject({
    height: 30,
    backgroundColor: colors.oceanGreen,
  });
  expect(styleOf(screen.getByText('Pedir'))).toMatchObject({ textTransform: 'uppercase', margin: 1 });
});

// The first two rows pass the same flags in opposite order, and only the first expects white on
// top of the font.
test.each([
  ['large, then primary', { large: true, primary: true }, { ...fonts.sLabel, color: colors.white }],
  ['primary, then large', { primary: true, large: true }, fonts.sLabel],
  ['secondary', { secondary: true }, { color: colors.basil500 }],
  ['a link', { link: true }, { ...fonts.xsBody, color: colors.basil500 }],
])('the label of the design system’s button: %s', (_, variants, expected) => {
  render(<DesignSystemButton title="Pagar" {...variants} />);
  expect(styleOf(screen.getByText('Pagar'))).toMatchObject(expected);
});
