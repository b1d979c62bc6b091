import { Collapsible } from '@components/Collapsible';
import { UnseenNews } from '@components/LiveRegion/UnseenNews';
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
  const row = { label: strings.PINNED_TIP(), value: formatMoney(tip) };
  return (
    <>
      {tip > 0 && (
        <Collapsible collapsed={!canTip} shouldAnimate={false}>
          <SummaryRow {...row} />
        </Collapsible>
      )}
      <UnseenNews text={tip > 0 && canTip ? `${row.label} ${row.value}` : ''} />
    </>
  );
};
