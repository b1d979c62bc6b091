import type { DeliveryType } from '@constants/delivery';
import { keysToSnakeCase } from '@utils/keyCase';
import { codeIsGiftcard } from '../cart/request';
import { detailsOf } from '../delivery/addresses';
import { isPointDeliveryType, replaceToDeliveryType } from '../delivery/dispatchTypes';
import type { Address, AddressDetails } from '../models/address';
import { type CartLine, type GiftCardLine, isGiftCardLine, isOfferLine, isProductLine } from '../models/cart';
import type { PointChoice } from '../models/delivery';
import type { User } from '../models/user';

/** The contact data that the kitchen and the courier need. */
export type Orderer = Partial<Pick<User, 'name' | 'email' | 'phone'>>;

export interface OrderToPlace {
  user: Orderer;
  storeId: number;
  type: DeliveryType;
  /** The public place where the customer collects the order, if one was chosen. */
  point: PointChoice | null;
  address: Partial<Address>;
  /** The time for which the order is scheduled; null for as soon as possible. */
  requestedTime: string | null;
  lines: readonly CartLine[];
  /** The code of a coupon or a gift card. */
  code: string | null;
  paymentMethod: string;
  /** The tip's amount; false if this order can't have a tip. */
  tip: number | false;
  companyId?: number;
  acceptPoll?: boolean;
  privacyPolicies?: boolean;
}

const giftCardOf = (
  { name, total, amount, buyer, receiver, message }: GiftCardLine,
  buyerEmail?: string,
) => ({
  name,
  price: total,
  amount,
  buyerEmail: buyerEmail ?? buyer.email,
  buyerName: buyer.name,
  receiverName: receiver.name,
  receiverEmail: receiver.email,
  message,
});

const codeOf = ({ code, lines }: OrderToPlace) => {
  if (!code || lines.some(isGiftCardLine)) return {};
  return codeIsGiftcard(code) ? { giftCardCode: code } : { coupon: { code } };
};

const noDetails: Record<keyof AddressDetails, null> = { dispatchNote: null, apartmentDetails: null };

/** The request's fields for the place. Fields that don't apply to the way of delivery are null. */
const placeOf = ({ type, point, address }: OrderToPlace) =>
  isPointDeliveryType(type) && point
    ? {
        userAddress: point.store.textAddress,
        ...noDetails,
        deliveryLatitude: null,
        deliveryLongitude: null,
        hotspotId: point.store.id,
      }
    : {
        userAddress: address.textAddress,
        ...detailsOf(address),
        deliveryLatitude: address.latitude,
        deliveryLongitude: address.longitude,
        hotspotId: null,
      };

/** Builds the request body that places an order. */
export const orderRequest = (order: OrderToPlace) => {
  const { user, lines, requestedTime } = order;
  return keysToSnakeCase({
    order: {
      userPhone: user.phone,
      userEmail: user.email,
      userName: user.name,
      ...placeOf(order),
      dispatchMethod: replaceToDeliveryType(order.type),
      storeId: order.storeId,
      itemsAttributes: lines.filter(isProductLine),
      offerItemsAttributes: lines
        .filter(isOfferLine)
        .map(line => ({ ...line, description: line.variantName })),
      giftCardItemsAttributes: lines.filter(isGiftCardLine).map(line => giftCardOf(line, user.email)),
      paymentMethod: order.paymentMethod,
      companyId: order.companyId,
      tip: order.tip,
      ...codeOf(order),
      acceptPoll: order.acceptPoll,
      privacyPolicies: order.privacyPolicies,
    },
    ...(requestedTime && { requestedTime }),
  });
};

/**
 * A text that describes how, where and for whom an order is wanted. It serves to recognise an order that is confirmed a
 * second time. The e-mail address is left out, because a customer who corrects it still wants the same order.
 */
export const wishesOf = ({ user: { name, phone }, ...order }: OrderToPlace) =>
  JSON.stringify(orderRequest({ ...order, user: { name, phone }, lines: [] }));
