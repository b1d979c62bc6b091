import '../../loadTranslations';
import { openProduct } from '@components/productSheets';
import { productCategories } from '@constants/products';
import { authService } from '@services/auth';
import type { Banner } from '@services/models/menu';
import { deliveryActions } from '@state/delivery/actions';
import { getCatalogue } from '@state/menu/catalogue';
import { focusedPath } from '@state/nav/navigators';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { useBannerPress } from './useBannerPress';

answerFromBackend();

afterEach(() => authService.cleanLocalStorage());

const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const pressBannerOf = async (category: string) => {
  await signInBefore('ana@mail.com');
  const app = startApp('Menu');
  await app.dispatch(deliveryActions.setUp());
  await app.dispatch(getCatalogue());
  const find = () =>
    app.getState().menu.menuList.find(each => each.menuable.category === category && each.variants?.[1]);
  const entry = find();
  const variant = entry?.variants?.at(-1);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider initialMetrics={screenSize}>
      <Provider store={app}>{children}</Provider>
    </SafeAreaProvider>
  );
  const scrollTo = jest.fn();
  const { result } = renderHook(() => useBannerPress(scrollTo), { wrapper });
  const banner = {
    bannerableType: variant?.menuableType,
    bannerableId: variant?.menuableId,
    bannerable: { id: variant?.menuableId, productId: entry?.menuableId },
  } as Banner;
  act(() => result.current(banner));
  /** Renders the sheet that is open. */
  const renderSheet = () => {
    const params: { content?: ReactElement } = { ...focusedPath(app.getState().nav).at(-1)?.params };
    render(params.content as ReactElement, { wrapper });
  };
  return { app, find, variant, scrollTo, renderSheet };
};

test('a banner of a pizza opens it in the size and crust that it shows', async () => {
  const { variant, renderSheet } = await pressBannerOf(productCategories.PIZZA);
  renderSheet();
  const [size, crust] = variant?.name?.split(' - ') ?? [];
  await screen.findByRole('radio', { checked: true, name: new RegExp(`^${size}`) });
  screen.getByRole('radio', { checked: true, name: new RegExp(`^${crust}`) });
});

test('a banner of a drink leads to its card, whose sheet opens with that version', async () => {
  const { app, find, variant, scrollTo, renderSheet } = await pressBannerOf(productCategories.DRINK);
  const entry = find();
  expect(scrollTo).toHaveBeenCalledWith(`product${entry?.id}`);
  act(() => void (entry && app.dispatch(openProduct(entry))));
  renderSheet();
  screen.getByRole('radio', { checked: true, name: new RegExp(`^${variant?.name}`) });
});
