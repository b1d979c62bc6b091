import { openCompanies } from '@screens/MyCompanies';
import { authService } from '@services/auth';
import { billCompanySelector } from '@state/cart/bill';
import { focusedPath } from '@state/nav/navigators';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';

const company = {
  id: 2,
  name: 'Siete Mares',
  identification_type: 'NIT',
  identification_number: '123456-7',
  phone: '+50255551234',
  email: 'pagos@mail.com',
};

test('the company that is pressed at the checkout gets this order’s bill, and isn’t changed', async () => {
  jest.spyOn(authService, 'getCompanies').mockResolvedValue({ ok: true, status: 200, data: [company] });
  const edit = jest.spyOn(authService, 'editCompany');
  const app = startApp('Cart');
  app.dispatch(openCompanies());
  const sheet = focusedPath(app.getState().nav).at(-1)?.params?.content as ReactElement;
  render(<Provider store={app}>{sheet}</Provider>);
  fireEvent.press(await screen.findByText('Siete Mares'));
  expect(billCompanySelector(app.getState())).toMatchObject({ id: 2 });
  expect(edit).not.toHaveBeenCalled();
});
