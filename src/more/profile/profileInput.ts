import type { UpdateProfileInput } from '@/backend/graphqlOperations';
import type { TextKey } from '@/utils/translate';

/** What the form holds; nothing where the account has nothing and nobody typed. */
export interface PersonalData {
  givenName?: string | null;
  familyName?: string | null;
  birthday?: string | null;
}

const isMissing = (known?: string | null, held?: string | null) => Boolean(known) && !held?.trim();

/** A name that the account has may change, but not vanish. */
export const findErrors = (
  known: PersonalData,
  held: PersonalData,
): { givenName?: TextKey; familyName?: TextKey } => ({
  ...(isMissing(known.givenName, held.givenName) && { givenName: 'verify_name_no_firstname_entered' }),
  ...(isMissing(known.familyName, held.familyName) && { familyName: 'verify_name_no_lastname_entered' }),
});

export const hasChanged = (known: PersonalData, held: PersonalData) =>
  (['givenName', 'familyName', 'birthday'] as const).some(name => known[name] !== held[name]);

/** A name that is missing on both sides is left out. */
export const toInput = ({ givenName, familyName, birthday }: PersonalData): UpdateProfileInput => ({
  ...(typeof givenName === 'string' && { givenName: givenName.trim() }),
  ...(typeof familyName === 'string' && { familyName: familyName.trim() }),
  birthday,
});
