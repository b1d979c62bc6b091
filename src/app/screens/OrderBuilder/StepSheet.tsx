import { PizzaCustomizer } from '@components/PizzaCustomizer';
import { priceAlone } from '@components/useLinePrice';
import { VariantPicker } from '@components/VariantPicker';
import { isPizza } from '@constants/products';
import type { GroupProduct, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { asSide, offeredPizza, saucesFor } from '@services/offer/menu';
import {
  getProductDelta,
  type Offer,
  type OfferStep,
  offerLine,
  pickOf,
  pickOfPizza,
  type StepChoice,
  versionText,
} from '@services/offer/steps';
import { useAppSelector } from '@state/hooks';
import { offerPriceSelector, surchargeSelector } from '@state/offer/selectors';
import { strings as pizzas } from '@translations/pizzas';

interface Props {
  offer: Offer;
  step: OfferStep;
  choice: StepChoice;
  onChoose: (item: GroupProduct) => void;
}

const StepPizza = ({ offer, choice, entry, onChoose }: Props & { entry: MenuEntry }) => {
  const { selectedOfferItems: picks, quantity } = useAppSelector(state => state.offer);
  const { offerGroupId } = choice.product;
  return (
    <PizzaCustomizer
      entry={entry}
      offer={offer}
      buttonTitle={pizzas.NEXT()}
      quantity={quantity}
      pricing={pizza =>
        priceAlone(
          offerLine(offer, { ...picks, [offerGroupId]: pickOfPizza(pizza as ProductLine, offerGroupId) }),
        )
      }
      onSubmit={pizza => onChoose(pickOfPizza(pizza, offerGroupId))}
    />
  );
};

/** A sheet for choosing the variant of an offer's product, or its sauce. */
export const StepSheet = (props: Props) => {
  const { step, choice, onChoose } = props;
  const { product, versions } = choice;
  const { name, description, pictures } = product.menuable;
  /** The offer's price without the product chosen in this step. */
  const price = useAppSelector(state => offerPriceSelector(state) - surchargeSelector(state, step));
  const quantity = useAppSelector(state => state.offer.quantity);
  const menu = useAppSelector(state => state.menu.menuList);
  if (isPizza(product.menuableType)) return <StepPizza {...props} entry={offeredPizza(menu, choice)} />;

  const frame = {
    title: name,
    description,
    pictures,
    buttonTitle: pizzas.NEXT(),
    quantity,
    hasQuantity: false,
  };
  const sauces = saucesFor(menu, product);
  if (sauces.length > 0) {
    return (
      <VariantPicker
        {...frame}
        options={sauces.map(({ menuableId, menuable }) => ({
          id: menuableId,
          name: `${pizzas.SAUCE()} ${menuable.name}`,
          price: price + product.delta,
        }))}
        onSubmit={id => {
          const sauce = sauces.find(({ menuableId }) => menuableId === id);
          if (sauce) onChoose(pickOf(product, asSide(sauce)));
        }}
      />
    );
  }
  return (
    <VariantPicker
      {...frame}
      options={versions.map(version => ({
        id: version.menuableId,
        name: versionText(version) || name,
        detail: getProductDelta(version) || undefined,
        price: price + version.delta,
      }))}
      onSubmit={id => {
        const version = versions.find(({ menuableId }) => menuableId === id);
        if (version) onChoose(pickOf(version));
      }}
    />
  );
};

/** Whether the product needs a sheet, because the customer has to choose a variant or a sauce. */
export const hasQuestions = ({ product, versions }: StepChoice, sauces: readonly MenuEntry[]) =>
  isPizza(product.menuableType) || versions.length > 1 || sauces.length > 1;
