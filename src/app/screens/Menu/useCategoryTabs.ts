import { routes } from '@constants/routes';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { useAppDispatch } from '@state/hooks';
import { strings } from '@translations/app';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useMemo } from 'react';
import { CRUSTO_POINTS_KEY } from './rows';
import type { MenuSection } from './sections';

const pointsTab = { identifier: CRUSTO_POINTS_KEY, title: strings.CRUSTO_POINTS() };

/** Returns the menu's tabs: one for the points card, if there is one, and one for each section. */
export const useCategoryTabs = (
  sections: readonly MenuSection[],
  hasPointsCard: boolean,
  scrollTo: (key: string) => void,
) => {
  const dispatch = useAppDispatch();
  const tabs = useMemo(
    () => (hasPointsCard ? [pointsTab, ...sections] : sections),
    [hasPointsCard, sections],
  );

  const pressTab = useLatestCallback((pressed: string) => {
    const name = tabs.find(({ identifier }) => identifier === pressed)?.title ?? '';
    dispatch(logEvent(EVENTS.CHANGE_CATEGORY({ currentRoute: routes.Home, name })));
    scrollTo(pressed);
  });

  return { tabs, pressTab };
};
