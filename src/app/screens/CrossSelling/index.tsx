import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Loader } from '@components/Loader';
import { ModalWrapper } from '@components/ModalWrapper';
import { Separator } from '@components/Separator';
import { getPromotedProducts } from '@state/cart/promotedProducts';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { settingsActions } from '@state/settings/actions';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PromotedProduct } from './PromotedProduct';
import { strings } from './strings';

/** Offers additional products before the checkout, once per cart. */
export const CrossSelling = ({ navigation }: ScreenProps<'CrossSelling'>) => {
  const dispatch = useAppDispatch();
  const products = useAppSelector(({ cart }) => cart.promotedProducts);
  const isLoading = useAppSelector(({ cart }) => cart.promotedProductsLoading);
  const hasAdded = products.some(({ isAddedPromotedProduct }) => isAddedPromotedProduct);

  useEffect(() => {
    dispatch(getPromotedProducts());
    dispatch(settingsActions.hideCrossSelling());
  }, [dispatch]);

  return (
    <ModalWrapper title={strings.TITLE()} shouldShowGoBack>
      <Separator />
      {isLoading ? (
        <View style={styles.list}>
          <Loader />
        </View>
      ) : (
        <FlatList
          data={products}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <PromotedProduct product={item} />}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={
            <CustomText center style={styles.empty}>
              {strings.NO_PROMOTED_PRODUCTS()}
            </CustomText>
          }
          bounces={false}
          style={styles.list}
        />
      )}
      <Separator />
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <DesignSystemButton
          large
          primary
          title={hasAdded ? strings.CONTINUE() : strings.NO_THANK()}
          onPress={() => navigation.navigate('Cart')}
        />
      </SafeAreaView>
    </ModalWrapper>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { padding: 24 },
  footer: { padding: 16 },
});
