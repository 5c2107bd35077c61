import styled, { useTheme } from 'styled-components/native';
import type { Location } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { PlaceIcon } from '@/route/PlaceIcon';
import { fullNameOf, PlaceName } from '@/route/PlaceName';
import { ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { Pencil, TrashRed } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import { CardFrame, Sign, type CardProps } from './cards/CardFrame';

interface Props extends CardProps {
  location: Location;
  /** Shows a button that opens the form, instead of an arrow. */
  showPencil?: boolean;
  /** Marks favorites, in lists that also contain other places. */
  showFavoriteState?: boolean;
  onRemoveLocation?: () => void;
}

const Place = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 16px;
`;

/** A favorite place. A press plans a route to it. */
export const FavoriteLocationCard = memoised(
  ({ location, isEditing, showPencil, showFavoriteState, onRemoveLocation, ...card }: Props) => {
    const theme = useTheme();
    const navigate = useNavigate();
    const name = fullNameOf({ title: location.name ?? '', alias: location.alias });
    const words = { location: name };

    const sign = () => {
      if (isEditing)
        return (
          <Sign>
            <TrashRed
              large
              accessibilityRole="button"
              accessibilityLabel={t('acc_remove_location', words)}
              accessibilityHint={t('acc_remove_location_hint')}
              onPress={onRemoveLocation}
            />
          </Sign>
        );
      return (
        showPencil && (
          <Sign>
            <Pencil
              large
              tintColor={theme.font.defaultColor}
              accessibilityRole="button"
              accessibilityLabel={`${t('edit_location_title')}: ${name}`}
              accessibilityHint={t('acc_edit_location_hint')}
              onPress={() =>
                navigate(Stacks.FAVORITE_LOCATION_FORM, {
                  screen: Screens.FAVORITE_LOCATION_FORM,
                  params: { mode: 'edit', location },
                })
              }
            />
          </Sign>
        )
      );
    };

    return (
      <CardFrame
        {...card}
        isEditing={isEditing}
        sign={sign()}
        up={{
          accessibilityLabel: t('acc_move_favorite_location_up_label', words),
          accessibilityHint: t('acc_move_favorite_location_up_hint'),
        }}
        down={{
          accessibilityLabel: t('acc_move_favorite_location_down_label', words),
          accessibilityHint: t('acc_move_favorite_location_down_hint'),
        }}
      >
        <Place
          accessibilityRole="button"
          accessibilityLabel={name}
          accessibilityHint={t('favorite_location_acc_hint')}
          activeOpacity={0.6}
          disabled={isEditing}
          onPress={() =>
            navigate(Stacks.ROUTEPLANNER, {
              screen: Screens.ROUTEPLANNER,
              params: { idOfFavLocation: location.id },
            })
          }
        >
          <PlaceIcon type={location.type} isFavorite={showFavoriteState} />
          <PlaceName name={name} />
          {!isEditing && !showPencil && <ArrowRight large />}
        </Place>
      </CardFrame>
    );
  },
);
FavoriteLocationCard.displayName = 'FavoriteLocationCard';
