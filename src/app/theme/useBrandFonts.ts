import { noLaterThan } from '@utils/noLaterThan';
import { useEffect, useState } from 'react';
import { loadBrandFonts } from './loadBrandFonts';

/** In milliseconds. */
const PATIENCE = 3000;

/**
 * Turns true once texts can be drawn in the app's own faces, or once the system's have to do. Faces that come later
 * still take their place.
 */
export const useBrandFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const proceed = () => setIsReady(true);
    noLaterThan(PATIENCE, loadBrandFonts(), undefined).then(proceed, proceed);
  }, []);
  return isReady;
};
