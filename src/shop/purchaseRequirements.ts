import type { ProfileResultQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

export type CachedProfile = NonNullable<ProfileResultQuery['profile']>;

interface Demand {
  /** Also ask for the names when the profile lacks one of them. */
  needsNames?: boolean;
}

/** What the traveller still has to do before a purchase or an activation. Without a profile that is everything. */
export const missingSteps = (
  profile: Pick<CachedProfile, 'preferences' | 'person'> | null | undefined,
  { needsNames = false }: Demand = {},
) => {
  const isAgreed = (name: string) =>
    Boolean(profile?.preferences?.some(({ key, value }) => key === name && value === 'true'));
  const hasNames = Boolean(profile?.person?.givenName && profile.person.familyName);
  return {
    name: !isAgreed('hasVerifiedName') || (needsNames && !hasNames),
    agreement: !isAgreed('hasAcceptedLegalAgreement'),
  };
};

/**
 * Leads through the screens that are still due, then goes on: at once for most travellers. The profile is the one in
 * the cache, since nobody should wait here.
 */
export const usePurchaseRequirements = (demand?: Demand) => {
  const navigate = useNavigate();
  return (profile: CachedProfile | null | undefined, goOn: () => void) => {
    const { name, agreement } = missingSteps(profile, demand);
    if (name) {
      const legalAgreementToAsk = agreement ? 'tickets' : undefined;
      navigate(Screens.VERIFY_NAME, { onVerifyDone: goOn, legalAgreementToAsk });
    } else if (agreement) navigate(Screens.LEGAL_AGREEMENT, { onLegalAgreementDone: goOn });
    else goOn();
  };
};
