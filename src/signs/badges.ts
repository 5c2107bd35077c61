import { useMemo } from 'react';
import type { AppView, Badge } from '@/backend/graphqlOperations';
import { getPropertyForLanguage } from '@/utils/translate';

type Badges = Badge[] | null | undefined;

export const validBadges = (badges: Badges, appView?: AppView, now = Date.now()) =>
  (badges ?? []).filter(({ validUntil, views }) => {
    const isExpired = now > Date.parse(validUntil ?? '');
    return !isExpired && (!views || !appView || views.includes(appView));
  });

/** The badges to show in a view of the app; without a view, those of all views. */
export const useValidBadges = (badges: Badges, appView?: AppView) =>
  useMemo(() => validBadges(badges, appView), [badges, appView]);

export const getBadgesAccessibilityLabel = (badges: Badges) =>
  (badges ?? [])
    .map(({ accessibilityLabel }) => getPropertyForLanguage(accessibilityLabel))
    .filter(Boolean)
    .join(',');
