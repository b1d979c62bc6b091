import type { OfferLine, ProductLine, UpsellingVariant } from '@services/models/cart';
import { getCrust, getSize } from '@translations/names';
import { now } from '@utils/clock';

type Upgrade = Pick<UpsellingVariant, 'crust' | 'size'>;

type UpgradableLine = ProductLine | OfferLine;

export type UpsellingLine = UpgradableLine & Required<Pick<UpgradableLine, 'upsellingVariant'>>;

export type UpsellingUndoLine = UpgradableLine & Required<Pick<UpgradableLine, 'upsellingVariantUndo'>>;

export const getVariantLabel = ({ crust, size }: Upgrade) => (crust ? getCrust(crust) : getSize(size));

const upsellingData = (
  line: UpgradableLine,
  upgrade: Upgrade & { menuableId: number },
  deltaPrice: number,
) => ({
  date: now().toISOString(),
  productId: 'menuableId' in line ? line.menuableId : undefined,
  productName: line.name,
  productDescription: line.description,
  upgradeId: upgrade.menuableId,
  upgradeDescription: getVariantLabel(upgrade),
  upgradePrice: line.quantity * deltaPrice,
});

/** Describes an upgrade that was offered or accepted. */
export const getGTMUpsellingEventData = (line: UpsellingLine) =>
  upsellingData(line, line.upsellingVariant, line.upsellingVariant.deltaPrice);

/** Describes an upgrade that was undone. */
export const getGTMUpsellingRemovedEventData = (line: UpsellingUndoLine) => {
  const { variant, undo } = line.upsellingVariantUndo;
  return upsellingData(line, variant, -undo.deltaPrice);
};
