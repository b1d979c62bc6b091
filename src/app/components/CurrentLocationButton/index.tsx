import { DesignSystemButton } from '@components/DesignSystemButton';
import { safeLocationRequest } from '@components/permissions';
import { location } from '@platform/location';
import type { Address } from '@services/models/address';
import { deliveryActions } from '@state/delivery/actions';
import { choosing } from '@state/delivery/choosing';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { StyleSheet } from 'react-native';

const strings = ownTexts(
  { useCurrentLocation: 'Usar mi ubicación actual' },
  { useCurrentLocation: 'Usar a minha localização atual' },
);

interface Props {
  onFind: (address: Address) => unknown;
}

/** Finds the customer's current address. */
export const CurrentLocationButton = ({ onFind }: Props) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ auth, delivery }) => delivery.addressLoading || auth.addressesLoading);

  const find = async (isOutdated: () => boolean) => {
    const position = await location.getPosition();
    if (!position || isOutdated()) return;
    const address = await dispatch(deliveryActions.getAddressByLocation(position, isOutdated));
    if (address) onFind(address);
  };

  const press = async () => {
    const isOutdated = dispatch(choosing());
    // The button only waits for the permission: whoever types meanwhile may want the current address after all.
    if ((await safeLocationRequest()) && !isOutdated()) find(isOutdated);
  };

  return (
    <DesignSystemButton
      link
      leftIconName="locate"
      title={strings.USE_CURRENT_LOCATION()}
      disabled={isBusy}
      onPress={press}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({
  button: { minHeight: 44, backgroundColor: colors.white },
});
