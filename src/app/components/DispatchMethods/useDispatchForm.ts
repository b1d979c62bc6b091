import type { Address } from '@services/models/address';
import { deliveryActions } from '@state/delivery/actions';
import type { DeliveryChange } from '@state/delivery/commit';
import {
  dispatchMethodsSelector,
  getOpenDispatchMethods,
  isDispatchDisabled,
  isUserAddress,
  type RequestedDispatch,
  shownChoice,
} from '@state/delivery/dispatchRules';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { useCallback, useLayoutEffect, useState } from 'react';
import type { Details } from './DeliveryDetails';
import { useSubmitScheduledOrder } from './useSubmitScheduledOrder';

const detailsOf = ({ apartmentDetails, dispatchNote }: Partial<Address>): Details => ({
  apartmentDetails: apartmentDetails ?? '',
  dispatchNote: dispatchNote ?? '',
});

/**
 * Looks for the ways to an address, and holds what the customer chooses of them until it is confirmed. Without a choice
 * from before, the delivery comes first.
 */
export const useDispatchForm = (address: Partial<Address>, before: RequestedDispatch | null = null) => {
  const dispatch = useAppDispatch();
  const delivery = useAppSelector(state => state.delivery);
  const methods = useAppSelector(dispatchMethodsSelector);
  const addresses = useAppSelector(({ auth }) => auth.addresses);
  const [picked, setPicked] = useState<RequestedDispatch | null>(null);
  const [edited, setEdited] = useState<{ of: Partial<Address>; details: Details }>();
  const { latitude, longitude, formattedAddress } = address;

  const search = useCallback(() => {
    if (!latitude || !longitude) return;
    dispatch(deliveryActions.searchAround({ latitude, longitude, formattedAddress }));
  }, [dispatch, latitude, longitude, formattedAddress]);

  // Before anything is drawn, so that nothing of an address before is seen.
  useLayoutEffect(search, [search]);

  // An address without a position has nothing near it.
  const sections = latitude && longitude ? methods : [];
  const open = getOpenDispatchMethods(sections);
  const shown = shownChoice(open, picked ?? before);
  const choice = shown?.choice ?? null;
  // What was typed before any address was chosen is meant for the one that comes.
  const isForHere = edited && (edited.of === address || !edited.of.textAddress);
  const details = isForHere ? edited.details : detailsOf(address);
  const isWholeAddress = Boolean(address.streetNumber) || isUserAddress(addresses, address.textAddress);
  const { handleSubmit, ...scheduled } = useSubmitScheduledOrder(choice);

  return {
    isLoading: delivery.deliveryStoreLoading || delivery.pointDeliveryStoresLoading,
    /** Nothing gets there. */
    isOutOfReach: sections.length === 0,
    /** Shown where the only store is closed. */
    closedStore: open.length === 0 ? delivery.deliveryStore : null,
    isDisabled: isDispatchDisabled(choice, isWholeAddress, details.dispatchNote),
    chooser: shown && {
      ...shown,
      sections: open,
      onChoose: setPicked,
      onRetry: search,
      address: address.textAddress ?? '',
      position: { latitude: latitude ?? 0, longitude: longitude ?? 0 },
      isWholeAddress,
      details,
      onChangeDetails: (changed: Details) => setEdited({ of: address, details: changed }),
      ...scheduled,
      stores: delivery.stores,
    },
    /** Hands over all that is chosen, unless a closed store still lacks its time. */
    submit: (confirm: (change: DeliveryChange) => unknown) =>
      choice &&
      handleSubmit(schedule =>
        confirm({ choice, address: { ...(address as Address), ...details }, schedule }),
      ),
  };
};

export type DispatchForm = ReturnType<typeof useDispatchForm>;
