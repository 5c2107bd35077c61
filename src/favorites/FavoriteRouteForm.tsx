import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import {
  AddFavoriteRouteDocument,
  RemoveFavoriteRouteDocument,
  UpdateFavoriteRouteDocument,
} from '@/backend/graphqlOperations';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { changeFavorites } from '@/profile/changeFavorites';
import { ALL_DEFAULT_TRANSPORTS } from '@/route/routeplannerConstants';
import {
  mapRouteArrivalToRouteplannerLocationItemData,
  mapRouteDepartureToRouteplannerLocationItemData,
} from '@/route/routeplannerMappers';
import { RouteTransportTypePicker } from '@/route/RouteTransportTypePicker';
import { toggleTransport } from '@/route/toggleTransport';
import type { RouteplannerLocationItemData } from '@/route/types';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { FormFrame } from './form/FormFrame';
import { PlaceField } from './form/PlaceField';
import { hasPlace, isSameEnd, routeInput } from './form/routeInput';
import { useFormSubmit } from './form/useFormSubmit';
import { useStableId } from './form/useStableId';

const texts = {
  confirmTitle: 'remove_route_confirmation_title',
  confirmMessage: 'remove_route_confirmation_message',
  saveFailed: 'error_save_favorite_route_message',
  deleteFailed: 'error_remove_favorite_route_message',
} as const;

const ends = [
  {
    end: 'departure',
    other: 'arrival',
    label: 'favorite_route_form_departure',
    placeholder: 'favorite_route_form_departure_placeholder',
  },
  {
    end: 'arrival',
    other: 'departure',
    label: 'favorite_route_form_destination',
    placeholder: 'favorite_route_form_destination_placeholder',
  },
] as const;

type Ends = Partial<Record<'departure' | 'arrival', RouteplannerLocationItemData>>;

const field = { gap: 8, marginBottom: 24 };

/** Adds, changes or deletes a favorite route. */
export const FavoriteRouteForm = ({
  navigation,
  route: { params },
}: ScreenProps<typeof Screens.FAVORITE_ROUTE_FORM>) => {
  const navigate = useNavigate();
  const edited = params?.mode === 'edit' ? params.route : undefined;
  const [chosen, setChosen] = useState<Ends>(
    edited
      ? {
          departure: mapRouteDepartureToRouteplannerLocationItemData(edited),
          arrival: mapRouteArrivalToRouteplannerLocationItemData(edited),
        }
      : {},
  );
  const [transports, setTransports] = useState(edited ? (edited.transports ?? []) : ALL_DEFAULT_TRANSPORTS);

  const { departure, arrival } = chosen;
  const findId = useStableId('routes', edited?.id);
  const saving = useFormSubmit(async () => {
    if (!departure || !arrival) return;
    const { id, isKept } = await findId();
    const input = routeInput(id, departure, arrival, transports);
    await changeFavorites(isKept ? UpdateFavoriteRouteDocument : AddFavoriteRouteDocument, { input });
  }, navigation);
  const deleting = useFormSubmit(
    () => changeFavorites(RemoveFavoriteRouteDocument, { id: edited!.id }),
    navigation,
  );
  const isIdle = !saving.isRunning && !deleting.isRunning;

  useLayoutEffect(() => {
    navigation.setOptions({ title: t(edited ? 'edit_route_title' : 'add_favorite_route_modal_title') });
  }, [navigation, edited]);

  return (
    <FormFrame
      canSave={hasPlace(departure) && hasPlace(arrival) && transports.length > 0}
      saving={saving}
      deleting={edited && deleting}
      texts={texts}
    >
      {ends.map(({ end, other, label, placeholder }) => (
        <View key={end} style={field}>
          <Text bold>{t(label)}</Text>
          <PlaceField
            place={chosen[end]}
            placeholder={t(placeholder)}
            isEditable={isIdle}
            onPress={() =>
              navigate(Screens.FAVORITE_LOCATION_AUTOSUGGEST, {
                showCurrentLocation: true,
                showFavorites: true,
                // If both ends are the same place, the other one is cleared.
                onSuggestionSelected: place =>
                  setChosen(before => {
                    const opposite = before[other];
                    return {
                      [end]: place,
                      [other]: opposite && isSameEnd(opposite, place) ? undefined : opposite,
                    };
                  }),
              })
            }
            onClear={() => setChosen({ ...chosen, [end]: undefined })}
          />
        </View>
      ))}
      <View style={field}>
        <Text bold>{t('favorite_route_form_transport')}</Text>
        <RouteTransportTypePicker
          enabled={isIdle}
          selectedTransports={transports}
          onTransportPressed={transport => setTransports(toggleTransport(transports, transport))}
        />
      </View>
    </FormFrame>
  );
};
