/*
 * Renders the points logo with the country's picture, pt having its own. Source and label follow
 * the spread props, so a caller's label has no effect.
 */
import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { byCountry } from '@constants/countries';
import { strings } from '@translations/app';
import type { ComponentProps } from 'react';

const CRUSTO_POINTS_LOGO = byCountry({ pt: pictures.points_logo_pt }, pictures.points_logo);

/** The logo of the points programme. */
export const PointsLogo = (props: Omit<ComponentProps<typeof PictureView>, 'source'>) => (
  <PictureView {...props} source={CRUSTO_POINTS_LOGO} accessibilityLabel={strings.CRUSTO_POINTS()} />
);
