/*
 * Checks that closeOnOverlayPress decides whether a press or the back button asks for closing.
 */
import { OverlayModal } from '@components/OverlayModal';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

const onRequestClose = jest.fn();

const show = (closeOnOverlayPress: boolean) =>
  render(
    <OverlayModal visible closeOnOverlayPress={closeOnOverlayPress} onRequestClose={onRequestClose}>
      <Text>Procesando</Text>
    </OverlayModal>,
  );

/**
 * The made-up pageX shows that the event itself reaches the callback.
 */
const press = () => fireEvent.press(screen.getByText('Procesando'), { nativeEvent: { pageX: 3 } });
/**
 * The optional call matters: a window that must stay gives the Modal no handler.
 */
const goBack = () => screen.UNSAFE_getByType(Modal).props.onRequestClose?.();

beforeEach(() => jest.clearAllMocks());

test('a window that may be left asks for closing by a press, whose place it tells, and by back', () => {
  show(true);
  press();
  goBack();
  // The empty list stands for back, which passes no argument.
  expect(onRequestClose.mock.calls).toEqual([[{ nativeEvent: { pageX: 3 } }], []]);
});

test('any other window stays', () => {
  show(false);
  press();
  goBack();
  expect(onRequestClose).not.toHaveBeenCalled();
});
