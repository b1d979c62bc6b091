import type { DeliveryType } from '@constants/delivery';
import { keysToSnakeCase } from '@utils/keyCase';
import { codeIsGiftcard } from '../cart/request';
import { isPointDeliveryType, replaceToDeliveryType } from '../delivery/dispatchTypes';
import type { Address } from '../models/address';
import { type CartLine, type GiftCardLine, isGiftCardLine, isOfferLine, isProductLine } from '../models/cart';
import type { PointChoice } from '../models/delivery';
import type { User } from '../models/user';

/** Who orders, as the kitchen and the courier need to know them. */
export type Orderer = Partial<Pick<User, 'name' | 'email' | 'phone'>>;

export interface OrderToPlace {
  user: Orderer;
  storeId: number;
  type: DeliveryType;
  /** The public place where the order is fetched, if it goes to one. */
  point: PointChoice | null;
  address: Partial<Address>;
  /** When an order for later is wanted. */
  requestedTime: string | null;
  lines: readonly CartLine[];
  /** Of a coupon or a gift card. */
  code: string | null;
  paymentMethod: string;
  /** False where tips don't apply. */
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

/** What doesn't apply to the way of delivery goes out as null. */
const placeOf = ({ type, point, address }: OrderToPlace) =>
  isPointDeliveryType(type) && point
    ? {
        userAddress: point.store.textAddress,
        dispatchNote: null,
        apartmentDetails: null,
        deliveryLatitude: null,
        deliveryLongitude: null,
        hotspotId: point.store.id,
      }
    : {
        userAddress: address.textAddress,
        dispatchNote: address.dispatchNote,
        apartmentDetails: address.apartmentDetails,
        deliveryLatitude: address.latitude,
        deliveryLongitude: address.longitude,
        hotspotId: null,
      };

/** The body that places an order. */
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
 * How, where and for whom an order is wanted, to know it again when it is sent a second time. The e-mail is left out: whoever
 * corrects theirs still wants the same order.
 */
export const wishesOf = ({ user: { name, phone }, ...order }: OrderToPlace) =>
  JSON.stringify(orderRequest({ ...order, user: { name, phone }, lines: [] }));
