import { useEffect, useState } from 'react';
import { loadBrandFonts } from './loadBrandFonts';

/**
 * Turns true once texts can be drawn in the app's own faces, or once it is clear that they can't be had and
 * the system's have to do.
 */
export const useBrandFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const proceed = () => setIsReady(true);
    loadBrandFonts().then(proceed, proceed);
  }, []);
  return isReady;
};
