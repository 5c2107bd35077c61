import type { UpdateProfileInput } from '@/backend/graphqlOperations';
import type { TextKey } from '@/utils/translate';

/** The form's fields; empty ones are undefined or null. */
export interface PersonalData {
  givenName?: string | null;
  familyName?: string | null;
  birthday?: string | null;
}

const isMissing = (known?: string | null, held?: string | null) => Boolean(known) && !held?.trim();

/** An existing name can be changed but not removed. */
export const findErrors = (
  known: PersonalData,
  held: PersonalData,
): { givenName?: TextKey; familyName?: TextKey } => ({
  ...(isMissing(known.givenName, held.givenName) && { givenName: 'verify_name_no_firstname_entered' }),
  ...(isMissing(known.familyName, held.familyName) && { familyName: 'verify_name_no_lastname_entered' }),
});

/** Only changed fields, since the others may have been changed on another phone. */
export const toInput = (known: PersonalData, held: PersonalData): UpdateProfileInput => ({
  ...(held.givenName !== known.givenName && { givenName: held.givenName?.trim() }),
  ...(held.familyName !== known.familyName && { familyName: held.familyName?.trim() }),
  ...(held.birthday !== known.birthday && { birthday: held.birthday }),
});

export const hasChanged = (known: PersonalData, held: PersonalData) =>
  Object.keys(toInput(known, held)).length > 0;
