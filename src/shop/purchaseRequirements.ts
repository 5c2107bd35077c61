import type { ProfileResultQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

export type CachedProfile = NonNullable<ProfileResultQuery['profile']>;

interface Demand {
  /** Also ask for the name if the profile doesn't have it. */
  needsNames?: boolean;
}

/** The steps before a purchase or an activation that aren't done yet. Without a profile all of them. */
const missingSteps = (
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
 * Opens the screens for the missing steps, then continues. Uses the cached profile, since most travellers have done
 * everything and shouldn't wait.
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
