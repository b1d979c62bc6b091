/*
 * Draws a store's name, address and map, with a button that opens directions to it. Both the store
 * and the starting point arrive as navigation parameters. The store is turned into one position,
 * which serves as the map's centre, its single pin and the destination of the route. If opening
 * the route fails, the user sees an alert and stays on this screen.
 */
import { CustomButton } from '@components/CustomButton';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { PickUpTime } from '@components/PickUpTime';
import { showAlert } from '@components/showAlert';
import { CustomMap } from '@platform/map';
import { formatLocation } from '@services/delivery/geocoding';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import { openMapsWithDirections } from './directions';

/**
 * The keys here are camel case, but the texts are read as functions in upper snake case: mapError
 * becomes strings.MAP_ERROR().
 */
const strings = ownTexts(
  { howToArrive: 'Cómo llegar', mapError: 'Hubo un problema abriendo el mapa' },
  { howToArrive: 'Como chegar', mapError: 'Houve um problema ao abrir o mapa' },
);

/** Shows where an order can be collected, with directions. */
export const StoreLocation = ({ navigation }: ScreenProps<'StoreLocation'>) => {
  const store = navigation.getParam('storeInfo');
  const start = navigation.getParam('orderCoordinates');
  // Without a store there is no destination, and without a start no route, so nothing is drawn.
  // This check must stay above formatLocation, which needs the store.
  if (!store || !start) return null;
  const place = formatLocation(store);

  const showWay = async () => {
    try {
      await openMapsWithDirections(start, place);
    } catch (error) {
      // A thrown value need not be an Error, so anything else is converted to a string first.
      showAlert(error instanceof Error ? error.message : String(error), strings.MAP_ERROR());
    }
  };

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
          {store.name}
        </DesignSystemText>
        <CustomText center>{store.textAddress}</CustomText>
        {'pickUpWaitTime' in store && <PickUpTime store={store} />}
      </View>
      <CustomMap label={store.textAddress} center={place} pins={[place]} canMove style={styles.map} />
      <CustomButton
        borderless
        bold
        center
        title={strings.HOW_TO_ARRIVE()}
        onPress={showWay}
        style={styles.way}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20, backgroundColor: colors.white },
  header: { flex: 2, alignItems: 'center', justifyContent: 'center', gap: 6 },
  map: { flex: 7, borderWidth: 1, borderColor: colors.alto, borderRadius: 10 },
  way: { marginVertical: 20 },
});
