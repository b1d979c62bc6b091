/** The screens from the cart to the payment and the order's progress. */
export { ActiveOrders } from '@screens/ActiveOrders';
export { CardAddition } from '@screens/CardAddition';
export { Cart } from '@screens/Cart';
export { CheckOrder } from '@screens/CheckOrder';
export { CrossSelling } from '@screens/CrossSelling';
export { GuestInformation } from '@screens/GuestInformation';
export { ModalPaymentMethods } from '@screens/ModalPaymentMethods';
export { MyCards } from '@screens/MyCards';
export { OnlinePayment } from '@screens/OnlinePayment';
export { PastOrders } from '@screens/PastOrders';
export { ScannerQrCode } from '@screens/ScannerQrCode';
