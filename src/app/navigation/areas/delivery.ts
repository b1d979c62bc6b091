/** The screens for the way of delivery, and for saved addresses. */
export { DeliveryTime } from '@screens/DeliveryTime';
export { EditAddress } from '@screens/EditAddress';
export { EnterAddress } from '@screens/EnterAddress';
export { FindStores } from '@screens/FindStores';
export { FixLocation } from '@screens/FixLocation';
export { HandleAddress } from '@screens/HandleAddress';
export { MyAddresses } from '@screens/MyAddresses';
export { PickUpOrDelivery } from '@screens/PickUpOrDelivery';
export { ScheduleDeliveryTime } from '@screens/ScheduleDeliveryTime';
export { StoreLocation } from '@screens/StoreLocation';
