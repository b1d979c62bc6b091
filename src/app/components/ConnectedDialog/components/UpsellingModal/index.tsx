import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE } from '@constants/device';
import type { MenuEntry } from '@services/models/menu';
import { addSuggestedItemToCart, getSuggestions } from '@state/cart/suggestedProducts';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { DialogProps } from '../../types';
import { strings } from './strings';
import { UpsellingItem, UpsellingItemSkeleton } from './UpsellingItem';

/** Suggests products before the checkout. A press outside closes it, too. */
export const UpsellingModal = ({ visible, onCloseDialog }: DialogProps<'upsellingModal'>) => {
  const dispatch = useAppDispatch();
  const suggestions = useAppSelector(({ cart }) => cart.suggestions);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const [isAsking, setIsAsking] = useState(true);

  useEffect(() => {
    dispatch(getSuggestions()).then(() => setIsAsking(false));
  }, [dispatch]);

  const add = (entry: MenuEntry) => {
    dispatch(addSuggestedItemToCart(entry));
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.SOMETHING_MISSING()}
      acceptButton={false}
      onAcceptDialog={onCloseDialog}
      closeOnOverlayPress
      onRequestClose={() => onCloseDialog()}
      scrollable={false}
    >
      <ScrollView style={styles.list}>
        <CustomText title textProps={{ role: 'heading' }} style={styles.title}>
          {strings.SOMETHING_MISSING()}
        </CustomText>
        {suggestions.map(suggestion => (
          <UpsellingItem
            key={suggestion.id}
            suggestion={suggestion}
            disabled={isCartBusy}
            onPress={() => suggestion.entry && add(suggestion.entry)}
          />
        ))}
        {suggestions.length === 0 && isAsking && (
          <>
            <UpsellingItemSkeleton />
            <UpsellingItemSkeleton />
          </>
        )}
      </ScrollView>
      <Touchable onPress={onCloseDialog} hitSlop={10} style={styles.leave}>
        <CustomText secondaryLink>
          {`${strings.NO_THANK_YOU()} `}
          <CustomText link>{strings.GO_TO_CHECKOUT()}</CustomText>
        </CustomText>
      </Touchable>
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  title: { fontSize: IS_SMALL_DEVICE ? 16 : 18, lineHeight: 24 },
  leave: { alignSelf: 'flex-end', paddingVertical: 10 },
});
