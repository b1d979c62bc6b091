import { handlePhoneFormatChange } from './phone';

test.each([
  ['', '+56'],
  [undefined, '+56'],
  ['912345678', '+56912345678'],
  ['9123456789', '+56912345678'],
  ['+34612345678', '+56346123456'],
  ['56912345678', '+56912345678'],
  ['562212345', '+56562212345'],
])('%p becomes %s when the field is left', (phone, formatted) => {
  const set = jest.fn();
  handlePhoneFormatChange(phone, set);
  expect(set.mock.calls).toEqual([['phone', formatted]]);
});

test.each(['+56912345678', '+56', '9+5612345678901'])('%s stays as it is', phone => {
  const set = jest.fn();
  handlePhoneFormatChange(phone, set);
  expect(set).not.toHaveBeenCalled();
});
