import { AgeValidationModal } from '@components/AgeValidationModal';
import { HalfPizzaCustomizer } from '@components/HalfPizzaCustomizer';
import { asHighAsContent } from '@components/ModalWrapper';
import { PizzaCustomizer } from '@components/PizzaCustomizer';
import { ProductModalTitle } from '@components/ProductModalTitle';
import { VariantPicker } from '@components/VariantPicker';
import { MENU_PIZZA_SIZE_WITH_PRICE } from '@constants/pizzas';
import { isMakeYourPizzaCategory, isPizza, pizzaCategories } from '@constants/products';
import { findMenuEntryForLine } from '@services/cart/availability';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { getBasePizzaByCategory, isOwnPizzaEntry } from '@services/pizza/menuPizzas';
import { authActions } from '@state/auth/actions';
import { addItemToCart, saveToCart } from '@state/cart/fromMenu';
import type { Thunk } from '@state/core/actions';
import { canSellAlcohol } from '@state/menu/alcohol';
import { back, navigate } from '@state/nav/actions';
import type { SheetOptions } from '@state/nav/params';
import { strings as menu } from '@translations/menu';
import { strings as pizzas } from '@translations/pizzas';
import { formatMoney } from '@utils/money';
import type { ReactNode } from 'react';

const openSheet = (content: ReactNode, wrapperModalProps: SheetOptions) =>
  navigate({ routeName: 'Modal', params: { content, wrapperModalProps } });

interface Product {
  menuable: Pick<MenuEntry['menuable'], 'category' | 'name' | 'foodType'>;
}

/** Opens a product's sheet. Its picture replaces the header, except for pizzas that the customer designs. */
export const openProductSheet = ({ menuable: { category, name, foodType } }: Product, content: ReactNode) =>
  openSheet(
    content,
    isMakeYourPizzaCategory(category)
      ? { titleComponent: <ProductModalTitle title={name} tags={foodType} />, shouldShowClose: true }
      : { shouldShowHeader: false, shouldShowClose: true },
  );

/** Whether the customer may buy alcohol. If the age hasn't been confirmed yet, the customer is asked for it. */
export const mayBuyAlcohol = (): Thunk<boolean> => (dispatch, getState) => {
  if (!canSellAlcohol(getState())) return false;
  if (getState().auth.legalAge) return true;
  const confirm = () => {
    dispatch(authActions.setLegalAge());
    dispatch(back());
  };
  dispatch(
    openSheet(<AgeValidationModal onConfirm={confirm} onDeny={() => dispatch(back())} />, {
      shouldShowHeader: false,
      styleContainer: asHighAsContent,
      styleContent: asHighAsContent,
    }),
  );
  return false;
};

const openPizza =
  (entry: MenuEntry): Thunk =>
  dispatch => {
    dispatch(
      openProductSheet(
        entry,
        <PizzaCustomizer
          entry={entry}
          buttonTitle={pizzas.ADD_BY_SHORT()}
          hasQuantity
          showPrices={MENU_PIZZA_SIZE_WITH_PRICE}
          onSubmit={line => dispatch(addItemToCart(line))}
        />,
      ),
    );
  };

const openPicker =
  (entry: MenuEntry): Thunk =>
  dispatch => {
    const { menuable, variants = [] } = entry;
    dispatch(
      openProductSheet(
        entry,
        <VariantPicker
          title={menuable.name}
          description={menuable.description}
          pictures={menuable.pictures}
          options={variants.map(({ id, name = menuable.name, price }) => ({
            id,
            name,
            detail: formatMoney(price),
            price,
          }))}
          selectedId={entry.selectedVariantId}
          buttonTitle={pizzas.ADD_BY()}
          onSubmit={(selectedVariantId, quantity) =>
            dispatch(addItemToCart(menuItemToCartItem({ ...entry, selectedVariantId }, quantity)))
          }
        />,
      ),
    );
  };

const hasChoice = ({ menuableType, variants = [] }: MenuEntry) =>
  isPizza(menuableType) || variants.length > 1;

/** Adds a product to the cart, or opens its sheet if there is something to choose. */
export const openProduct =
  (entry: MenuEntry): Thunk<unknown> =>
  dispatch => {
    if (entry.menuable.isAlcohol && !dispatch(mayBuyAlcohol())) return undefined;
    if (!hasChoice(entry)) return dispatch(addItemToCart(menuItemToCartItem(entry)));
    return dispatch(isPizza(entry.menuableType) ? openPizza(entry) : openPicker(entry));
  };

/** Opens the screens for designing a pizza, or for changing one of the cart. */
export const openOwnPizza =
  (line?: ProductLine): Thunk =>
  (dispatch, getState) => {
    const entry = getBasePizzaByCategory(getState().menu.menuList, pizzaCategories.MAKE_YOUR_PIZZA);
    if (!entry) return;
    dispatch(
      openSheet(
        <PizzaCustomizer
          entry={entry}
          line={line}
          buttonTitle={line ? pizzas.SAVE() : pizzas.ADD_BY()}
          onSubmit={changed => dispatch(line ? saveToCart(line, changed) : addItemToCart(changed))}
        />,
        { title: menu.CREATE_YOUR_PIZZA(), shouldShowClose: true },
      ),
    );
  };

export const openHalfPizza =
  (line?: ProductLine): Thunk =>
  dispatch => {
    dispatch(
      openSheet(
        <HalfPizzaCustomizer
          line={line}
          onSubmit={changed => dispatch(line ? saveToCart(line, changed) : addItemToCart(changed))}
        />,
        { title: menu.CREATE_HALF_PIZZA(), shouldShowGoBack: true },
      ),
    );
  };

/** Opens a pizza of the cart in the screens where it was put together. */
export const openPizzaLine =
  (line: ProductLine): Thunk =>
  (dispatch, getState) => {
    if (line.halves) {
      dispatch(openHalfPizza(line));
      return;
    }
    const entry = findMenuEntryForLine(getState().menu.menuList, line);
    if (!entry) return;
    if (isOwnPizzaEntry(entry)) dispatch(openOwnPizza(line));
    else {
      dispatch(
        openProductSheet(
          entry,
          <PizzaCustomizer
            entry={entry}
            line={line}
            buttonTitle={pizzas.SAVE()}
            hasQuantity={!line.withLoyalty}
            showIngredients
            onSubmit={changed => dispatch(saveToCart(line, changed))}
          />,
        ),
      );
    }
  };
