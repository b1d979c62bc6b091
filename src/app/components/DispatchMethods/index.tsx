import { markers } from '@assets/markers';
import { CustomText } from '@components/CustomText';
import { LoadFailure } from '@components/LoadFailure';
import { useNavigationHandle } from '@components/NavigationContext';
import { ScheduledDeliveryPicker } from '@components/ScheduledDeliveryPicker';
import { StoreCardList } from '@components/StoreCardList';
import type { Position } from '@platform/location';
import { CustomMap } from '@platform/map';
import { isDelivery, isPointDeliveryType } from '@services/delivery/dispatchTypes';
import type { AddressDetails } from '@services/models/address';
import type { DispatchChoice, DispatchSection, Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import type { RequestedDispatch } from '@state/delivery/dispatchRules';
import { needsSchedule } from '@state/delivery/schedule';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';
import { DeliveryDetails } from './DeliveryDetails';
import { DispatchMethodTab } from './DispatchMethodTab';

interface ChoicesProps {
  /** The visible tab. */
  section: DispatchSection;
  choice: DispatchChoice;
  onChoose: (wish: RequestedDispatch) => void;
  /** The customer's address, for deliveries. */
  address: string;
  position: Position;
  /** Whether the address has a number, without which it can't be found. */
  isWholeAddress: boolean;
  details: AddressDetails;
  onChangeDetails: (details: AddressDetails) => void;
  schedule: Schedule | null;
  onSchedule: (schedule: Schedule) => void;
  showError: boolean;
  /** The stores on the map. */
  stores: readonly Store[];
}

const Choices = (props: ChoicesProps) => {
  const { section, choice, onChoose, position } = props;
  const { navigate } = useNavigationHandle();

  const openMap = ({ store }: DispatchChoice) =>
    navigate('StoreLocation', { storeInfo: store, orderCoordinates: position });

  return (
    <>
      {needsSchedule(choice) && !('stores' in choice.store) ? (
        <ScheduledDeliveryPicker
          store={choice.store}
          schedule={props.schedule}
          onSchedule={props.onSchedule}
          showError={props.showError}
        />
      ) : (
        <StoreCardList
          choices={section.items}
          selected={choice}
          address={props.address}
          needsAddress={isDelivery(choice.type) && !props.isWholeAddress}
          onPress={onChoose}
          onOpenMap={openMap}
        />
      )}

      {isDelivery(choice.type) && (
        <DeliveryDetails details={props.details} onChange={props.onChangeDetails} />
      )}
      {isPointDeliveryType(choice.type) && (
        <View style={styles.instructions}>
          {'deliveryInstructions' in choice.store && Boolean(choice.store.deliveryInstructions) && (
            <CustomText secondary>{choice.store.deliveryInstructions}</CustomText>
          )}
          <CustomText bold style={styles.id}>
            {strings.ID_TO_PICK_UP()}
          </CustomText>
        </View>
      )}
      {!isDelivery(choice.type) && (
        <CustomMap
          label={strings.AVAILABLE_STORES()}
          center={position}
          pins={[
            position,
            ...props.stores.map(({ coordinate }) => ({ ...coordinate, image: markers.map_pin })),
          ]}
          canMove
          style={styles.map}
        />
      )}
    </>
  );
};

interface Props extends Omit<ChoicesProps, 'choice'> {
  /** The tabs; at least one. */
  sections: readonly DispatchSection[];
  /** The selected choice; null if the tab's choices couldn't be loaded. */
  choice: DispatchChoice | null;
  onRetry: () => void;
}

/** Lets the customer choose between delivery and pick-up, and a place for the latter. The caller stores the choice. */
export const DispatchMethods = ({ sections, choice, onRetry, ...props }: Props) => {
  const { section, onChoose } = props;
  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {sections.map(({ title }) => (
          <DispatchMethodTab
            key={title}
            title={title}
            selected={title === section.title}
            onPress={type => type !== section.title && onChoose({ type, store: null })}
          />
        ))}
      </View>
      {choice ? (
        <Choices {...props} choice={choice} />
      ) : (
        <LoadFailure error={section.failure} onRetry={onRetry} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginBottom: 12,
    padding: 3,
    borderRadius: 10,
    backgroundColor: colors.gallery,
  },
  instructions: { gap: 6, padding: 12, borderWidth: 1, borderColor: colors.alto, borderRadius: 8 },
  id: { fontSize: 14, lineHeight: 20 },
  map: { height: 260, marginTop: 12, borderRadius: 10 },
});
