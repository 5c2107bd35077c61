import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { t, type TextKey } from '@/utils/translate';
import type { DeveloperRow } from './DeveloperItem';

const sorted = <Toggle>(toggles: Record<string, Toggle>) =>
  Object.entries(toggles)
    .sort(([one], [other]) => one.localeCompare(other))
    .map(([, toggle]) => toggle);

/** A switch for each feature toggle. Only affects this kind of build. */
export const useToggles = () => {
  const dispatch = useAppDispatch();
  const current = useAppSelector(preferencesSelectors.getFeatureToggles);
  const legacy = useAppSelector(preferencesSelectors.getLegacyFeatureToggles);
  return {
    current: sorted(current).map((toggle): DeveloperRow => ({
      id: `TOGGLE_${toggle.id}`,
      text: t(`feature_toggle_${toggle.id}` as TextKey),
      toggle: {
        value: toggle.devAlphaEnabled,
        onChange: devAlphaEnabled =>
          dispatch(preferencesActions.setFeatureToggle({ ...toggle, devAlphaEnabled })),
      },
    })),
    legacy: sorted(legacy).map(({ id, label, enabledLocally }): DeveloperRow => ({
      id: `TOGGLE_${id}`,
      text: t(label as TextKey),
      toggle: {
        value: enabledLocally,
        onChange: value => dispatch(preferencesActions.setLegacyFeatureToggle(id, value, false)),
      },
    })),
  };
};
