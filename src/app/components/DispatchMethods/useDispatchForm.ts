import { detailsOf } from '@services/delivery/addresses';
import type { Address, AddressDetails } from '@services/models/address';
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
import { useSubmitScheduledOrder } from './useSubmitScheduledOrder';

/**
 * Searches for the ways of delivery to an address, and stores what the customer selects until it is confirmed. At first
 * the delivery is selected, unless there is an earlier choice.
 */
export const useDispatchForm = (address: Partial<Address>, before: RequestedDispatch | null = null) => {
  const dispatch = useAppDispatch();
  const delivery = useAppSelector(state => state.delivery);
  const methods = useAppSelector(dispatchMethodsSelector);
  const addresses = useAppSelector(({ auth }) => auth.addresses);
  const [picked, setPicked] = useState<RequestedDispatch | null>(null);
  const [edited, setEdited] = useState<{ of: Partial<Address>; details: AddressDetails }>();
  const { latitude, longitude, formattedAddress } = address;

  const search = useCallback(() => {
    if (!latitude || !longitude) return;
    dispatch(deliveryActions.searchAround({ latitude, longitude, formattedAddress }));
  }, [dispatch, latitude, longitude, formattedAddress]);

  // This must happen before the first rendering, which would show the results of the former address.
  useLayoutEffect(search, [search]);

  // Nothing can be found near an address without a position.
  const sections = latitude && longitude ? methods : [];
  const open = getOpenDispatchMethods(sections);
  const shown = shownChoice(open, picked ?? before);
  const choice = shown?.choice ?? null;
  // Details that were typed before an address was selected belong to the new one.
  const isForHere = edited && (edited.of === address || !edited.of.textAddress);
  const details = isForHere ? edited.details : detailsOf(address);
  const isWholeAddress =
    !address.isPickUpPlace &&
    (Boolean(address.streetNumber) || isUserAddress(addresses, address.textAddress));
  const { handleSubmit, ...scheduled } = useSubmitScheduledOrder(choice);

  return {
    isLoading: delivery.deliveryStoreLoading || delivery.pointDeliveryStoresLoading,
    /** Whether nothing is delivered to the address. */
    isOutOfReach: sections.length === 0,
    /** The closed store to show, if it is the only one. */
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
      onChangeDetails: (changed: AddressDetails) => setEdited({ of: address, details: changed }),
      ...scheduled,
      stores: delivery.stores,
    },
    /** Passes the customer's choice on, unless a closed store still needs a time. */
    submit: (confirm: (change: DeliveryChange) => unknown) =>
      choice &&
      handleSubmit(schedule =>
        confirm({ choice, address: { ...(address as Address), ...details }, schedule }),
      ),
  };
};

export type DispatchForm = ReturnType<typeof useDispatchForm>;
