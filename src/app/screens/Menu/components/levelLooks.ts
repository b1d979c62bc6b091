import { pictures } from '@assets';
import { colors } from '@theme/colors';
import { strings } from '../strings';

/** The looks of offers for each level, by the level's number. The lowest level has none. */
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
