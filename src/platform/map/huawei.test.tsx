import { act, renderHook } from '@testing-library/react-native';
import { useHasHMS } from './huawei';

const mockIsAvailable = jest.fn();

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ isAvailable: () => mockIsAvailable() }),
  requireNativeView: () => 'HuaweiMap',
}));

const answerOf = async (answer: Promise<boolean>) => {
  mockIsAvailable.mockReturnValueOnce(answer);
  const { result } = renderHook(useHasHMS);
  expect(result.current).toBe(false);
  await act(async () => undefined);
  return result.current;
};

test('each map asks the phone anew, and only a yes brings Huawei’s', async () => {
  expect(await answerOf(Promise.resolve(true))).toBe(true);
  expect(await answerOf(Promise.resolve(false))).toBe(false);
  expect(await answerOf(Promise.reject(new Error('The services don’t answer')))).toBe(false);
});
