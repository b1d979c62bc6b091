/*
 * Checks two contracts of the form: when it reports the end of its content, and which properties
 * win on its button.
 */
import { BaseForm } from '@components/BaseForm';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from '@theme/colors';
import { StyleSheet, Text } from 'react-native';

/**
 * The event starts at the text and goes up to the nearest scroll handler. With a padding of 50 the
 * end begins where 400 + y reaches 1000 - 50, so 549 is just short of it and 550 is the first hit.
 */
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByText('Datos'), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: 1000 },
      layoutMeasurement: { height: 400 },
    },
  });

test.each([
  ['within the given distance', 50, 1],
  ['never without one', undefined, 0],
])('the end of the content is reported %s', (_, paddingToBottom, times) => {
  const onBottomReached = jest.fn();
  const form = (bottomReached: boolean) => (
    <BaseForm scrollable {...{ onBottomReached, bottomReached, paddingToBottom }}>
      <Text>Datos</Text>
    </BaseForm>
  );
  const { rerender } = render(form(false));
  scrollTo(549);
  expect(onBottomReached).not.toHaveBeenCalled();
  scrollTo(550);
  expect(onBottomReached).toHaveBeenCalledTimes(times);
  // Once the end is marked as handled, even the very end at 600 must not add a call.
  rerender(form(true));
  scrollTo(600);
  expect(onBottomReached).toHaveBeenCalledTimes(times);
});

test('properties that the form doesn’t know reach its button, and win', () => {
  const onSubmit = jest.fn();
  render(
    <BaseForm
      showButton
      primaryBtn
      buttonTitle="Guardar"
      buttonDisabled={false}
      disabled
      onSubmit={onSubmit}
    />,
  );
  // `disabled` isn't a property of the form itself, so it is spread onto the button after
  // `buttonDisabled` and overrides its false.
  const button = screen.getByRole('button', { name: 'Guardar' });
  fireEvent.press(button);
  expect(onSubmit).not.toHaveBeenCalled();
  expect(StyleSheet.flatten(button.props.style)).toMatchObject({
    backgroundColor: colors.basil500,
    opacity: 0.25,
  });
});
