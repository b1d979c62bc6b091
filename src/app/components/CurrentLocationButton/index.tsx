import { DesignSystemButton } from '@components/DesignSystemButton';
import { safeLocationRequest } from '@components/permissions';
import { location } from '@platform/location';
import type { Address } from '@services/models/address';
import { deliveryActions } from '@state/delivery/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { useLatestCallback } from '@utils/useLatestCallback';
import { StyleSheet } from 'react-native';

const strings = ownTexts(
  { useCurrentLocation: 'Usar mi ubicación actual' },
  { useCurrentLocation: 'Usar a minha localização atual' },
);

interface Props {
  /** The text of the address field. If it changes during the search, the customer has decided otherwise. */
  input: string;
  onFind: (address: Address) => unknown;
}

/** Finds the customer's current address. */
export const CurrentLocationButton = ({ input, onFind }: Props) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ auth, delivery }) => delivery.addressLoading || auth.addressesLoading);

  const isStillWanted = useLatestCallback((before: string) => before === input);

  const find = async () => {
    const hasLeft = dispatch(leavingOfScreen());
    const position = (await safeLocationRequest()) && (await location.getPosition());
    const address = position && (await dispatch(deliveryActions.getAddressByLocation(position)));
    if (address && !hasLeft() && isStillWanted(input)) await onFind(address);
  };

  return (
    <DesignSystemButton
      link
      leftIconName="locate"
      title={strings.USE_CURRENT_LOCATION()}
      disabled={isBusy}
      onPress={find}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({
  button: { minHeight: 44, backgroundColor: colors.white },
});
