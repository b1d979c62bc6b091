import { pictures } from '@assets';
import type { AddressKind } from '@services/models/address';
import { ownTexts } from '@translations/tables';

const strings = ownTexts(
  { home: 'Casa', work: 'Oficina', couple: 'Pareja', other: 'Otro' },
  { home: 'Casa', work: 'Escritório', couple: 'Companheira/o', other: 'Outros' },
);

const kinds: Record<AddressKind, { icon: number; label: () => string }> = {
  home: { icon: pictures.ic_house, label: strings.HOME },
  work: { icon: pictures.ic_dpt, label: strings.WORK },
  couple: { icon: pictures.ic_heart, label: strings.COUPLE },
  other: { icon: pictures.ic_loc, label: strings.OTHER },
};

export const addressTypeIcon = (kind: AddressKind = 'other') => (kinds[kind] ?? kinds.other).icon;

export const addressType = (kind: AddressKind = 'other') => (kinds[kind] ?? kinds.other).label();
