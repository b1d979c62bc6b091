import { PizzaCustomizer } from '@components/PizzaCustomizer';
import { priceAlone } from '@components/useLinePrice';
import { VariantPicker } from '@components/VariantPicker';
import { isPizza, productCategories } from '@constants/products';
import type { GroupProduct, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import {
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
import { formatDelta } from '@utils/money';

interface Props {
  offer: Offer;
  step: OfferStep;
  choice: StepChoice;
  onChoose: (item: GroupProduct) => void;
}

/** The menu's pizza, in the versions that the offer has, which cost what they add to it. */
const asOffered = (entry: MenuEntry, { versions }: StepChoice): MenuEntry => ({
  ...entry,
  variants: entry.variants?.flatMap(variant => {
    const version = versions.find(({ menuableId }) => menuableId === variant.menuableId);
    return version ? [{ ...variant, price: version.delta }] : [];
  }),
});

const StepPizza = ({ offer, choice, entry, onChoose }: Props & { entry: MenuEntry }) => {
  const picks = useAppSelector(state => state.offer.selectedOfferItems);
  const { offerGroupId } = choice.product;
  return (
    <PizzaCustomizer
      entry={asOffered(entry, choice)}
      offer={offer}
      buttonTitle={pizzas.NEXT()}
      pricing={pizza =>
        priceAlone(
          offerLine(offer, { ...picks, [offerGroupId]: pickOfPizza(pizza as ProductLine, offerGroupId) }),
        )
      }
      onSubmit={pizza => onChoose(pickOfPizza(pizza, offerGroupId))}
    />
  );
};

const isSauce = ({ menuable }: MenuEntry) => menuable.category === productCategories.SAUCE;

/** Asks in which version a product of the offer is wanted, or with what. */
export const StepSheet = (props: Props) => {
  const { step, choice, onChoose } = props;
  const { product, versions } = choice;
  const { productId, sideCategory, name, description, pictures } = product.menuable;
  /** Without what has been chosen in this step. */
  const price = useAppSelector(state => offerPriceSelector(state) - surchargeSelector(state, step));
  const menu = useAppSelector(state => state.menu.menuList);
  const entry = menu.find(({ menuable, menuableType }) => menuable.id === productId && isPizza(menuableType));
  if (isPizza(product.menuableType)) return entry ? <StepPizza {...props} entry={entry} /> : null;

  const frame = { title: name, description, pictures, buttonTitle: pizzas.NEXT(), hasQuantity: false };
  if (sideCategory) {
    const sauces = menu.filter(isSauce);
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
          if (!sauce) return;
          const { menuableId, menuableType, menuable } = sauce;
          onChoose(pickOf(product, { menuableId, menuableType, name: menuable.name }));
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
        detail: version.delta > 0 ? formatDelta(version.delta) : undefined,
        price: price + version.delta,
      }))}
      onSubmit={id => {
        const version = versions.find(({ menuableId }) => menuableId === id);
        if (version) onChoose(pickOf(version));
      }}
    />
  );
};

/** Whether there is anything to say about a choice before it is made. */
export const hasQuestions = ({ product, versions }: StepChoice) =>
  isPizza(product.menuableType) || versions.length > 1 || product.menuable.sideCategory !== null;
