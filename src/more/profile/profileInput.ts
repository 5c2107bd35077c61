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

/** Only what was changed here: the rest may have been saved anew on another phone. */
export const toInput = (known: PersonalData, held: PersonalData): UpdateProfileInput => ({
  ...(held.givenName !== known.givenName && { givenName: held.givenName?.trim() }),
  ...(held.familyName !== known.familyName && { familyName: held.familyName?.trim() }),
  ...(held.birthday !== known.birthday && { birthday: held.birthday }),
});

export const hasChanged = (known: PersonalData, held: PersonalData) =>
  Object.keys(toInput(known, held)).length > 0;
