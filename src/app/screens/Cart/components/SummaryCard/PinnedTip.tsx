import { Collapsible } from '@components/Collapsible';
import { tipSelector } from '@state/cart/tips';
import { shouldUseTipSelector } from '@state/cart/totals';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { formatMoney } from '@utils/money';
import { SummaryRow } from './SummaryRow';

/** The tip. It disappears when the order can no longer have one. */
export const PinnedTip = () => {
  const tip = useAppSelector(tipSelector);
  const canTip = useAppSelector(shouldUseTipSelector);
  if (tip === 0) return null;
  return (
    <Collapsible collapsed={!canTip} shouldAnimate={false}>
      <SummaryRow label={strings.PINNED_TIP()} value={formatMoney(tip)} />
    </Collapsible>
  );
};
