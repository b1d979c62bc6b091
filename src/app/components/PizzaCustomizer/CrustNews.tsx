import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import type { Composition } from '@services/pizza/composition';
import { getCrust } from '@translations/names';
import { useState } from 'react';

/** Announces the new crust to screen readers if the former one doesn't exist in the selected size. */
export const CrustNews = ({ size, crust }: Pick<Composition, 'size' | 'crust'>) => {
  const [last, setLast] = useState({ size, crust, text: '' });
  if (size !== last.size || crust !== last.crust) {
    const isBrought = size !== last.size && crust !== last.crust;
    setLast({ size, crust, text: isBrought ? (getCrust(crust) ?? '') : '' });
  }
  return <UnseenNews text={last.text} />;
};
