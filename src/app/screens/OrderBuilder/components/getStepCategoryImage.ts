import { pictures } from '@assets';
import { byCountry } from '@constants/countries';
import type { stepKind } from '@services/offer/steps';

const chilean = {
  pizza: pictures.step_pizza_cl,
  dessert: pictures.step_dessert_cl,
  drink: pictures.step_drink_cl,
  side: pictures.step_side_cl,
  optionalStep: pictures.step_optional,
};

const iberian = {
  pizza: pictures.step_pizza_es,
  dessert: pictures.step_dessert_es,
  drink: pictures.step_drink_es,
  side: pictures.step_side_es,
  optionalStep: pictures.step_optional_es,
};

const coloured = byCountry(
  { cl: chilean, es: iberian, pt: iberian },
  {
    pizza: pictures.step_pizza,
    dessert: pictures.step_dessert,
    drink: pictures.step_drink,
    side: pictures.step_side,
    optionalStep: pictures.step_optional,
  },
);

const grey = {
  pizza: pictures.step_pizza_grey,
  dessert: pictures.step_dessert_grey,
  drink: pictures.step_drink_grey,
  side: pictures.step_side_grey,
  optionalStep: pictures.step_optional_grey,
};

/** Returns the picture of a step. It is coloured if the step can be opened. */
export const getStepCategoryImage = (kind: ReturnType<typeof stepKind>, isActive: boolean) =>
  (isActive ? coloured : grey)[kind];
