import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import {
  AddFavoriteLocationDocument,
  RemoveFavoriteLocationDocument,
  UpdateFavoriteLocationDocument,
} from '@/backend/graphqlOperations';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { changeFavorites } from '@/profile/changeFavorites';
import { mapFavLocationToRouteplannerLocationItemData } from '@/route/routeplannerMappers';
import type { RouteplannerLocationItemData } from '@/route/types';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { t } from '@/utils/translate';
import { FormFrame } from './form/FormFrame';
import { IconPicker } from './form/IconPicker';
import { locationVariables } from './form/locationVariables';
import { PlaceField } from './form/PlaceField';
import { useFormSubmit } from './form/useFormSubmit';
import { useStableId } from './form/useStableId';

const texts = {
  confirmTitle: 'remove_location_confirmation_title',
  confirmMessage: 'remove_location_confirmation_message',
  saveFailed: 'error_save_favorite_location_message',
  deleteFailed: 'error_remove_favorite_location_message',
} as const;

const field = { gap: 8, marginBottom: 24 };

/** Adds, changes or deletes a favorite place. */
export const FavoriteLocationForm = ({
  navigation,
  route: { params },
}: ScreenProps<typeof Screens.FAVORITE_LOCATION_FORM>) => {
  const navigate = useNavigate();
  const edited = params?.mode === 'edit' ? params.location : undefined;
  const [place, setPlace] = useState(edited && mapFavLocationToRouteplannerLocationItemData(edited));
  const [name, setName] = useState(edited?.alias === edited?.name ? undefined : (edited?.alias ?? undefined));
  const [icon, setIcon] = useState(place?.type);

  const choose = (next?: RouteplannerLocationItemData) => {
    setPlace(next);
    setIcon(next && (next.type ?? 'ADRES'));
  };
  const findId = useStableId('locations', edited?.id);
  const saving = useFormSubmit(async () => {
    if (!place) return;
    const { id, isKept } = await findId();
    await changeFavorites(
      isKept ? UpdateFavoriteLocationDocument : AddFavoriteLocationDocument,
      locationVariables({ id, category: edited?.category, place, name, icon }),
    );
  }, navigation);
  const deleting = useFormSubmit(
    () => changeFavorites(RemoveFavoriteLocationDocument, { id: edited!.id }),
    navigation,
  );
  const isIdle = !saving.isRunning && !deleting.isRunning;

  useLayoutEffect(() => {
    navigation.setOptions({ title: t(edited ? 'edit_location_title' : 'add_favorite_location_modal_title') });
  }, [navigation, edited]);

  return (
    <FormFrame canSave={Boolean(place?.location)} saving={saving} deleting={edited && deleting} texts={texts}>
      <View style={field}>
        <Text bold>{t('favorite_location_form_address')}</Text>
        <PlaceField
          place={place}
          placeholder={t('favorite_location_form_address_placeholder')}
          isEditable={isIdle}
          onPress={() => navigate(Screens.FAVORITE_LOCATION_AUTOSUGGEST, { onSuggestionSelected: choose })}
          onClear={() => choose(undefined)}
        />
      </View>
      <View style={field}>
        <PartialBoldText content={t('favorite_location_form_name')} />
        <TextInput
          useDefaultStyle
          showClearButton
          accessibilityLabel={t('favorite_location_form_name').replaceAll('**', '')}
          placeholder={t('favorite_location_form_name_placeholder')}
          value={name}
          editable={isIdle}
          onChangeText={setName}
        />
      </View>
      <View style={field}>
        <Text bold>{t('favorite_location_form_icon')}</Text>
        <IconPicker selected={icon} isEnabled={isIdle} onSelect={setIcon} />
      </View>
    </FormFrame>
  );
};
