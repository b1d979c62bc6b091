import { pictures } from '@assets';
import { CartItemControls } from '@components/CartItem/CartItemControls';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { type RowContentProps, SwipeToDeleteList } from '@components/SwipeToDeleteList';
import { Touchable } from '@components/Touchable';
import { isPizza } from '@constants/products';
import { detailsOf } from '@services/cart/lineTexts';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { OfferLine } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOfferLine } from '@state/offer/open';
import { GAP } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings as pizzas } from '@translations/pizzas';
import { formatMoney } from '@utils/money';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';

interface Props {
  line: OfferLine;
  /** Whether the line is below a classic offer, where combos can't be changed and show only their total price. */
  isClassic: boolean;
}

type ContentProps = RowContentProps<OfferLine> & Pick<Props, 'isClassic'>;

const TextRow = ({ title, price }: { title: string; price?: number }) => (
  <View style={styles.row}>
    <CustomText textProps={{ numberOfLines: 1 }} style={[fonts.catalogStepTitle, styles.title]}>
      {title}
    </CustomText>
    {price !== undefined && <CustomText style={fonts.catalogStepPrice}>{formatMoney(price)}</CustomText>}
  </View>
);

const ModifyButton = ({ line }: { line: OfferLine }) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  return (
    <Touchable
      aria-label={`${pizzas.MODIFY()} ${line.name}`}
      disabled={isBusy}
      onPress={() => dispatch(openOfferLine(line))}
      hitSlop={6}
      style={styles.modify}
    >
      <PictureView
        source={pictures.line_modify}
        style={[styles.pencil, { tintColor: isBusy ? colors.dustyGray : colors.oceanGreen }]}
      />
    </Touchable>
  );
};

const Content = memo(({ isClassic, ...props }: ContentProps) => {
  const { item: line } = props;
  return (
    <View style={styles.box}>
      {isClassic ? (
        <TextRow title={line.name} />
      ) : (
        <TextRow title={strings.BASE_COMBO_PRICE()} price={line.minPrice} />
      )}
      {line.groupProducts.map(product => (
        <View key={product.offerGroupId} style={styles.product}>
          <TextRow
            title={product.name}
            price={isClassic ? undefined : (product.total ?? 0) - (product.subtotal ?? 0)}
          />
          {detailsOf(product).map((detail, index) => (
            <CustomText
              key={detail}
              textProps={{ numberOfLines: 3 }}
              style={
                index === 0 && isPizza(product.menuableType)
                  ? fonts.catalogStepSubtitle
                  : fonts.catalogStepDescription
              }
            >
              {detail}
            </CustomText>
          ))}
        </View>
      ))}
      <View style={styles.bottom}>
        {!isClassic && <ModifyButton line={line} />}
        <CartItemControls {...props} />
        <View style={styles.total}>
          <CustomText bold style={styles.totalText}>
            {formatMoney(line.total)}
          </CustomText>
        </View>
      </View>
    </View>
  );
});
Content.displayName = 'OfferLineContent';

/** A combo from the cart, shown below its offer. */
export const OfferCartLine = ({ line, isClassic }: Props) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  return (
    <SwipeToDeleteList
      data={[line]}
      keyExtractor={cartItemKeyExtractor}
      nameExtractor={({ name }) => name}
      renderItem={Content}
      isClassic={isClassic}
      disabled={isBusy}
      onDeleteItem={item => dispatch(cartActions.removeAllCartItem(item))}
      shouldAnimate={false}
      scrollEnabled={false}
      style={styles.line}
    />
  );
};

const styles = StyleSheet.create({
  line: { marginBottom: GAP },
  box: {
    padding: 12,
    borderWidth: 1,
    borderColor: colors.oceanGreen,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  product: { marginTop: 8, paddingTop: 8, borderTopWidth: 1, borderTopColor: colors.lightGray },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  modify: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  pencil: { width: 18, height: 18 },
  total: {
    height: 36,
    justifyContent: 'center',
    marginLeft: 'auto',
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 18,
  },
  totalText: { color: colors.seaGreen },
});
