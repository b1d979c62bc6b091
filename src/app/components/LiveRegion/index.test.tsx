/*
 * Checks which texts a live region announces on iOS, by replacing the system's announcement
 * function with a mock and rendering the region again.
 */
import { LiveRegion } from '@components/LiveRegion';
import { render } from '@testing-library/react-native';
import { AccessibilityInfo, Text, View } from 'react-native';

test('an iPhone reads what appears, and nothing that was there before', () => {
  const read = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const region = (count: number, error?: string) => (
    <LiveRegion>
      <Text>Quedan {count}</Text>
      {error !== undefined && (
        <View>
          <Text>. {error}</Text>
        </View>
      )}
    </LiveRegion>
  );
  const { rerender } = render(region(2));
  rerender(region(2));
  expect(read).not.toHaveBeenCalled();
  rerender(region(1, 'Elige otra'));
  // Texts are joined without separators, so the full stop between them comes from the nested text
  // itself.
  expect(read.mock.calls.map(([text]) => text)).toEqual(['Quedan 1. Elige otra']);
});
