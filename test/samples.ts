import type { GiftCardLine, OfferLine, ProductLine } from '@services/models/cart';
import type { Schedule } from '@services/models/delivery';
import type { MenuEntry, Promotion } from '@services/models/menu';
import type { User } from '@services/models/user';

/** Creates a sample record of the store. A test only passes the fields that matter to it. */
export const sampleUser = (more: Partial<User> = {}): User => ({
  id: 501,
  externalId: '501',
  guest: false,
  email: 'ana@mail.com',
  name: 'Ana Rojas',
  phone: '+56912345678',
  totalPoints: 0,
  loyaltyLevel: 1,
  quickOrderId: null,
  ...more,
});

/** An order for the half-hour that starts at this time, which is written as UTC and means the store's. */
export const sampleSchedule = (startTime: string): Schedule => ({
  scheduledDeliveryDay: { id: 0, option: 0, name: 'Hoy', date: startTime },
  scheduledDeliveryTime: { startTime, endTime: startTime, format: 'A las doce', index: 0 },
});

export const sampleLine = (more: Partial<ProductLine> = {}): ProductLine => ({
  menuableId: 1,
  menuableType: 'ComplementVariant',
  name: 'Palitos de ajo',
  quantity: 1,
  total: 2990,
  ...more,
});

export const sampleCombo = (more: Partial<OfferLine> = {}): OfferLine => ({
  offerId: 8,
  offerType: 'Combo',
  groupProducts: [],
  name: 'Dúo',
  quantity: 1,
  total: 15_000,
  ...more,
});

export const sampleGiftCard = (more: Partial<GiftCardLine> = {}): GiftCardLine => ({
  isGiftCard: true,
  giftCardId: 1,
  name: 'Gift Card',
  amount: 20_000,
  buyer: { name: 'Beto', email: 'beto@example.com' },
  receiver: { name: 'Ana Rojas', email: 'ana@example.com' },
  quantity: 1,
  total: 20_000,
  ...more,
});

export const sampleProduct = ({
  menuable,
  ...more
}: Partial<Omit<MenuEntry, 'menuable'>> & { menuable?: Partial<MenuEntry['menuable']> } = {}): MenuEntry => {
  const id = more.id ?? 1;
  return {
    id,
    menuableId: id,
    menuableType: 'Complement',
    price: 2990,
    priceCurrency: 'CLP',
    description: null,
    menuable: {
      id,
      name: 'Palitos de ajo',
      description: 'Recién horneados',
      category: 'side',
      sideCategory: null,
      dropdownText: null,
      productHide: false,
      isAlcohol: false,
      foodType: [],
      loyaltyMultiplier: 1,
      pictures: [],
      ...menuable,
    },
    ...more,
  };
};

export const samplePromotion = (more: Partial<Promotion> = {}): Promotion => ({
  id: 8,
  offerType: 'Combo',
  name: 'Dúo',
  description: 'Pizza mediana y bebida',
  dropdownText: 'Pizza + bebida',
  variantName: '',
  grouper: null,
  price: 13_990,
  minPrice: 13_990,
  discount: 0,
  priceCurrency: 'CLP',
  customizable: false,
  loyaltyMultiplier: 1,
  loyaltyLevels: [],
  pictures: [],
  dispatchMethod: 'both',
  startDatetime: '',
  endDatetime: '',
  ...more,
});
