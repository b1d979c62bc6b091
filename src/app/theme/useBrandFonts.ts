import { noLaterThan } from '@utils/noLaterThan';
import { useEffect, useState } from 'react';
import { loadBrandFonts } from './loadBrandFonts';

/** The longest wait for the fonts, in milliseconds. */
const PATIENCE = 3000;

/**
 * Returns true once the app's fonts have loaded, or after the longest wait. Fonts that arrive later still replace the
 * system's.
 */
export const useBrandFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const proceed = () => setIsReady(true);
    noLaterThan(PATIENCE, loadBrandFonts(), undefined).then(proceed, proceed);
  }, []);
  return isReady;
};
