import { detailsOf, isSameDoor } from '@services/delivery/addresses';
import type { PickedAddress } from '@services/delivery/places';
import type { AddressKind, SavedAddress } from '@services/models/address';
import { useState } from 'react';

/** Returns the state of an address form, and the values to save. */
export const useAddressForm = (saved?: SavedAddress) => {
  const [input, setInput] = useState(saved?.textAddress ?? '');
  const [place, setPlace] = useState<PickedAddress | undefined>(saved && { ...saved, hasStreetNumber: true });
  const [details, setDetails] = useState(detailsOf(saved ?? {}));
  const [kind, setKind] = useState(saved?.kind);

  const hasChanged = !saved || kind !== saved.kind || !isSameDoor({ ...place, ...details }, saved);

  // A typed address that wasn't selected from the list has no position.
  const isPicked = place !== undefined && input === place.textAddress;

  const valuesOf = (picked: PickedAddress, chosenKind: AddressKind) => ({
    kind: chosenKind,
    latitude: picked.latitude,
    longitude: picked.longitude,
    address: picked.textAddress,
    fullAddress: picked.formattedAddress,
    ...details,
  });

  return {
    input,
    type: (text: string) => {
      setInput(text);
      if (text === '') setPlace(undefined);
    },
    pick: (picked: PickedAddress) => {
      setPlace(picked);
      setInput(picked.textAddress);
    },
    details,
    setDetails,
    kind,
    setKind,
    picked: place?.textAddress,
    lacksNumber: place?.hasStreetNumber === false,
    /** The values to save; undefined if something is missing or nothing has changed. */
    values: isPicked && place.hasStreetNumber && kind && hasChanged ? valuesOf(place, kind) : undefined,
  };
};
