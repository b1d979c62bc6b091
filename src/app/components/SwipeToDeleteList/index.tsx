import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { strings } from '@translations/accessibility';
import { type ComponentType, useState } from 'react';
import { FlatList, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { type RowControls, SwipeableRow } from './SwipeableRow';

interface ListProps<Item> extends Omit<FlatListProps<Item>, 'renderItem' | 'keyExtractor' | 'extraData'> {
  keyExtractor: (item: Item) => string;
  /** What an item is called where its deletion is offered. */
  nameExtractor: (item: Item) => string;
  /** Refuses every deletion, as the cart does while its prices load. */
  disabled?: boolean;
  /** The cart's line of the promotion that the customer took when it was offered. It can't be deleted. */
  currentSelectedPromo?: Item | null;
  /** The owner's deletion, called once the row has shrunk away. If the item is still there when the promise ends, its row comes back. */
  onDeleteItem: (item: Item) => Promise<unknown>;
  onClickItem?: (item: Item) => void;
  /** Rows grow into view, unless false. */
  shouldAnimate?: boolean;
  /** The style of each row. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the part of each row that slides. */
  swipeStyle?: StyleProp<ViewStyle>;
}

/**
 * What draws a row gets this, and all properties of the list. In `memo` it is drawn again only when one of them
 * changes, not each time that a row is opened.
 */
export interface RowContentProps<Item> extends RowControls {
  item: Item;
  isPromoFromPromoSelling: boolean;
}

type Props<Item, ContentProps> = ListProps<Item> &
  Omit<ContentProps, keyof RowContentProps<Item>> & { renderItem: ComponentType<ContentProps> };

/** A list whose rows slide left to uncover a button that deletes them. One row is open at a time. */
export const SwipeToDeleteList = <Item extends object, ContentProps extends RowContentProps<Item>>(
  props: Props<Item, ContentProps>,
) => {
  const { keyExtractor, nameExtractor, disabled, currentSelectedPromo, renderItem: Content } = props;
  const [swipedItem, setSwipedItem] = useState<Item | null>(null);
  const hasSwipedItem = swipedItem !== null;
  const [deletedItem, setDeletedItem] = useState<Item | null>(null);
  const isGone =
    deletedItem !== null &&
    !Array.from(props.data ?? []).some(item => keyExtractor(item) === keyExtractor(deletedItem));

  return (
    <>
      <FlatList<Item>
        showsHorizontalScrollIndicator={false}
        {...props}
        extraData={swipedItem}
        renderItem={({ item }) => {
          const swiped = hasSwipedItem && keyExtractor(item) === keyExtractor(swipedItem);
          const isPromo = item === currentSelectedPromo;
          return (
            <SwipeableRow
              name={nameExtractor(item)}
              swiped={swiped}
              hasSwipedItem={hasSwipedItem}
              onSwipe={() => setSwipedItem(item)}
              onClearSwipedItem={() => setSwipedItem(null)}
              onDelete={() => {
                // Otherwise the next press on another row would only close this one.
                setSwipedItem(null);
                setDeletedItem(item);
                return props.onDeleteItem(item);
              }}
              onClick={props.onClickItem && (() => props.onClickItem?.(item))}
              shouldAnimate={props.shouldAnimate}
              shouldDisable={disabled || (hasSwipedItem && !swiped) || isPromo}
              containerStyle={props.containerStyle}
              style={props.swipeStyle}
            >
              {controls => {
                const own: RowContentProps<Item> = { ...controls, item, isPromoFromPromoSelling: isPromo };
                return <Content {...(props as unknown as ContentProps)} {...own} />;
              }}
            </SwipeableRow>
          );
        }}
      />
      <UnseenNews text={isGone ? strings.DELETED(nameExtractor(deletedItem)) : ''} />
    </>
  );
};
