/*
 * Builds the list of choices for an address's kind, each with its label and icon, and finds a
 * choice by the kind that an address holds.
 */
import { addressTypeIcon } from '@components/Addresses/kinds';
import { ADDRESS_TYPES } from '@constants/delivery';
import { strings } from './strings';

const { HOME, WORK, COUPLE, OTHER } = ADDRESS_TYPES;

/** The kinds of saved addresses. */
export const addressKinds = [
  { id: 1, option: HOME, name: strings.HOME(), icon: addressTypeIcon(HOME) },
  { id: 2, option: WORK, name: strings.WORK(), icon: addressTypeIcon(WORK) },
  { id: 3, option: COUPLE, name: strings.COUPLE(), icon: addressTypeIcon(COUPLE) },
  { id: 4, option: OTHER, name: strings.OTHER(), icon: addressTypeIcon(OTHER) },
];

/**
 * Gives undefined for a missing or unknown option, so a new address starts without a choice.
 */
export const getAddressKindByOption = (option?: string) => addressKinds.find(kind => kind.option === option);
