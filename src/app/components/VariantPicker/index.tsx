import { ProductDescription } from '@components/ProductImageHeader/ProductDescription';
import { ProductScrollView } from '@components/ProductScrollView';
import { ProductSheet } from '@components/ProductSheet';
import { RadioOption } from '@components/RadioOption';
import { Separator } from '@components/Separator';
import { imageCategories } from '@constants/products';
import { getLargeProductImage } from '@services/menu/productImages';
import type { Picture } from '@services/models/picture';
import { useAppSelector } from '@state/hooks';
import { strings as app } from '@translations/app';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface PickerOption {
  id: number;
  name: string;
  /** A text at the right of the row. */
  detail?: string;
  /** The price on the button. */
  price: number;
}

interface Props {
  title: string;
  description?: string | null;
  pictures?: readonly Picture[];
  options: readonly PickerOption[];
  /** The option that is chosen at first. */
  selectedId?: number;
  buttonTitle: string;
  quantity?: number;
  /** Whether the customer can choose a quantity. */
  hasQuantity?: boolean;
  onSubmit: (optionId: number, quantity: number) => unknown;
}

/** Lets a customer choose among the versions of a product, or what comes with it. */
export const VariantPicker = ({ options, hasQuantity = true, ...props }: Props) => {
  const [selectedId, setSelectedId] = useState(props.selectedId);
  const [quantity, setQuantity] = useState(props.quantity ?? 1);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const selected = options.find(({ id }) => id === selectedId);
  const prices = new Set(options.map(({ price }) => price));
  return (
    <ProductSheet
      title={props.buttonTitle}
      // Where all cost the same, that is known before one is chosen.
      price={selected?.price ?? (prices.size === 1 ? options[0]?.price : undefined)}
      isBusy={isCartBusy}
      disabled={!selected}
      onPress={() => selected && props.onSubmit(selected.id, quantity)}
      quantity={quantity}
      onChangeQuantity={hasQuantity ? setQuantity : undefined}
    >
      <ProductScrollView
        title={props.title}
        image={getLargeProductImage(props.pictures, imageCategories.ICON)}
      >
        <View style={styles.content}>
          <ProductDescription center text={props.description} />
          <Separator text={app.CHOOSE_YOUR_OPTION()} style={styles.heading} />
          <View role="radiogroup" aria-label={app.CHOOSE_YOUR_OPTION()} style={styles.options}>
            {options.map(({ id, name, detail }) => (
              <RadioOption
                key={id}
                title={name}
                detail={detail}
                selected={id === selectedId}
                onPress={() => setSelectedId(id)}
              />
            ))}
          </View>
        </View>
      </ProductScrollView>
    </ProductSheet>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  heading: { marginVertical: 16 },
  options: { gap: 8 },
});
