import { useMemo } from 'react';
import type { AppView, Badge } from '@/backend/graphqlOperations';
import { getPropertyForLanguage } from '@/utils/translate';

type Badges = Badge[] | null | undefined;

export const validBadges = (badges: Badges, appView?: AppView, now = Date.now()) =>
  (badges ?? []).filter(({ validUntil, views }) => {
    const isExpired = now > Date.parse(validUntil ?? '');
    return !isExpired && (!views || !appView || views.includes(appView));
  });

/** The badges for one view of the app, or all badges if no view is given. */
export const useValidBadges = (badges: Badges, appView?: AppView) =>
  useMemo(() => validBadges(badges, appView), [badges, appView]);

export const getBadgesAccessibilityLabel = (badges: Badges) =>
  (badges ?? [])
    .map(({ accessibilityLabel }) => getPropertyForLanguage(accessibilityLabel))
    .filter(Boolean)
    .join(',');
