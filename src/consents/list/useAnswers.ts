import { useRef, useState } from 'react';
import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import { getConsents, type Consent } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { differ, listConsents, withStatus, type Mode, type Scope } from './listConsents';

const none: Consent[] = [];

/** The listed consents with the traveller's current answers. */
export const useAnswers = (scope: Scope, mode: Mode, store: (consents: Consent[]) => Promise<void>) => {
  const stored = useAppSelector(state => getConsents(state).data) ?? none;
  const [edited, setEdited] = useState<{ of: Consent[]; list: Consent[] }>();
  const { personalizedTravelInformationId } = getConsentPermissionConfig(getConfig());
  const list =
    edited?.of === stored ? edited.list : listConsents(stored, scope, mode, personalizedTravelInformationId);
  const now = { consents: list, hasChanges: differ(list, stored) };

  // Keeps the list while the screen closes: once saved, no consent is unanswered any more.
  const [leaving, setLeaving] = useState<typeof now>();
  const [isSaving, setIsSaving] = useState(false);
  const last = useRef(Promise.resolve());

  const change = (id: string, isGiven: boolean) => {
    const changed = withStatus(list, isGiven ? 'GIVEN' : 'REJECTED', id);
    setEdited({ of: stored, list: changed });
    return changed;
  };

  /** One after another, since a slow permission dialog could else overwrite newer answers. */
  const save = (consents: Consent[]) => {
    const saving = last.current.then(() => store(consents));
    last.current = saving.catch(() => undefined);
    return saving;
  };

  const saveAndLeave = async (consents: Consent[]) => {
    setLeaving(now);
    setIsSaving(true);
    try {
      await save(consents);
    } catch (error) {
      setLeaving(undefined);
      throw error;
    } finally {
      setIsSaving(false);
    }
  };

  return { ...(leaving ?? now), isSaving, change, save, saveAndLeave };
};
