import { t } from '@/utils/translate';
import { fullNameOf } from '../PlaceName';
import type { RouteplannerInputType, RouteplannerLocationItemData } from '../types';

const hintFor = (
  { isCurrentLocation, type }: RouteplannerLocationItemData,
  field?: RouteplannerInputType,
) => {
  const locationType = t(
    type === 'HALTE' ? 'acc_routeplanner_location_type_stop' : 'acc_routeplanner_location_type_location',
  );
  if (!field) {
    return isCurrentLocation
      ? t('acc_routeplanner_select_current_location_hint')
      : t('acc_routeplanner_select_location_hint', { locationType });
  }
  const departureOrArrival = t(
    field === 'DEPARTURE' ? 'acc_routeplanner_input_type_departure' : 'acc_routeplanner_input_type_arrival',
  );
  return isCurrentLocation
    ? t('acc_routeplanner_select_current_location_as_hint', { departureOrArrival })
    : t('acc_routeplanner_select_location_as_hint', { locationType, departureOrArrival });
};

/** The label and hint of a place in a list. */
export const placeA11yProps = (place: RouteplannerLocationItemData, field?: RouteplannerInputType) => ({
  accessibilityLabel: place.isCurrentLocation
    ? t('acc_routeplanner_select_current_location_label')
    : t('acc_routeplanner_select_location_label', { locationName: fullNameOf(place) }),
  accessibilityHint: hintFor(place, field),
});

export const removeWords = (place: RouteplannerLocationItemData) =>
  place.type === 'HALTE'
    ? {
        accessibilityLabel: t('acc_routeplanner_delete_recent_stop_label', { stop: place.title }),
        accessibilityHint: t('acc_routeplanner_delete_recent_stop_hint'),
      }
    : {
        accessibilityLabel: t('acc_routeplanner_delete_recent_location_label', {
          location: fullNameOf(place),
        }),
        accessibilityHint: t('acc_routeplanner_delete_recent_location_hint'),
      };
