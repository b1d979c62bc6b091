import { TooltipBubble } from '@components/TooltipBubble';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

test('the system’s back closes a bubble', async () => {
  const onClose = jest.fn();
  await render(
    <TooltipBubble anchor={{ current: null }} onClose={onClose}>
      <Text>Mañana</Text>
    </TooltipBubble>,
  );
  await fireEvent(screen.getByText('Mañana'), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
});
