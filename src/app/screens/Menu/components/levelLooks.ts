import { pictures } from '@assets';
import { colors } from '@theme/colors';
import { strings } from '../strings';

/** Of offers for customers of a level, by its number. The lowest level has no look of its own. */
export const levelLooks = [
  undefined,
  {
    name: strings.BRONZE_LEVEL,
    color: colors.loyaltyBronzeDark,
    textColor: colors.white,
    badge: pictures.level_bronze,
  },
  {
    name: strings.SILVER_LEVEL,
    color: colors.loyaltySilverDark,
    textColor: colors.raisinBlack,
    badge: pictures.level_silver,
  },
  {
    name: strings.GOLD_LEVEL,
    color: colors.loyaltyGoldDark,
    textColor: colors.raisinBlack,
    badge: pictures.level_gold,
  },
];
