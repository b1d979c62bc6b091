import { act, renderHook } from '@testing-library/react-native';
import { useBrandFonts } from './useBrandFonts';

jest.mock('./loadBrandFonts', () => ({ loadBrandFonts: () => new Promise(() => undefined) }));

test('faces that never come keep the app waiting for a moment only', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useBrandFonts);
  expect(result.current).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current).toBe(true);
});
