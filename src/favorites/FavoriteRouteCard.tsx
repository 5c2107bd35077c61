import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { FavoriteRouteFragmentFragment } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { JourneyCard, journeyA11yProps } from '@/route/JourneyCard';
import {
  mapRouteArrivalToRouteplannerLocationItemData,
  mapRouteDepartureToRouteplannerLocationItemData,
} from '@/route/routeplannerMappers';
import type { RouteplannerLocationItemData } from '@/route/types';
import { ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { Pencil, TrashRed } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import { CardFrame, type CardProps } from './cards/CardFrame';

interface Props extends CardProps {
  route: FavoriteRouteFragmentFragment;
  /** Shows a button that opens the form, instead of an arrow. */
  showPencil?: boolean;
  onRemoveRoute?: () => void;
}

const Journey = styled(SafeTouchable)`
  padding: 16px;
`;

/** Beside the touchable instead of inside, since buttons can't be nested. */
const Corner = styled.View`
  position: absolute;
  top: 16px;
  right: 16px;
  height: 53px;
  justify-content: center;
`;

const nameOf = ({ isCurrentLocation, title }: RouteplannerLocationItemData) =>
  isCurrentLocation ? t('current_location') : title;

/** A favorite route. A press searches it. */
export const FavoriteRouteCard = memoised(
  ({ route, isEditing, showPencil, onRemoveRoute, ...card }: Props) => {
    const theme = useTheme();
    const navigate = useNavigate();
    const journey = {
      departure: nameOf(mapRouteDepartureToRouteplannerLocationItemData(route)),
      arrival: nameOf(mapRouteArrivalToRouteplannerLocationItemData(route)),
      transports: route.transports ?? [],
    };
    const name = `${journey.departure} - ${journey.arrival}`;

    const sign = () => {
      if (isEditing) {
        return (
          <TrashRed
            large
            accessibilityRole="button"
            accessibilityLabel={`${t('remove_route_confirmation_title')}: ${name}`}
            accessibilityHint={t('acc_remove_route_hint')}
            onPress={onRemoveRoute}
          />
        );
      }
      if (!showPencil) return <ArrowRight large />;
      return (
        <Pencil
          large
          tintColor={theme.font.defaultColor}
          accessibilityRole="button"
          accessibilityLabel={`${t('edit_route_title')}: ${name}`}
          accessibilityHint={t('acc_edit_route_hint')}
          onPress={() =>
            navigate(Stacks.FAVORITE_ROUTE_FORM, {
              screen: Screens.FAVORITE_ROUTE_FORM,
              params: { mode: 'edit', route },
            })
          }
        />
      );
    };

    return (
      <CardFrame
        {...card}
        isEditing={isEditing}
        sign={<Corner pointerEvents={isEditing || showPencil ? 'auto' : 'none'}>{sign()}</Corner>}
        // The texts for places fit any item.
        up={{
          accessibilityLabel: t('acc_move_favorite_location_up_label', { location: name }),
          accessibilityHint: t('acc_move_favorite_route_up_hint'),
        }}
        down={{
          accessibilityLabel: t('acc_move_favorite_location_down_label', { location: name }),
          accessibilityHint: t('acc_move_favorite_route_down_hint'),
        }}
      >
        <Journey
          accessibilityRole="button"
          {...journeyA11yProps(journey)}
          activeOpacity={0.6}
          disabled={isEditing}
          onPress={() =>
            navigate(Stacks.ROUTEPLANNER, {
              screen: Screens.ROUTEPLANNER,
              params: { idOfFavRoute: route.id },
            })
          }
        >
          <JourneyCard {...journey}>
            <View style={{ width: 30 }} />
          </JourneyCard>
        </Journey>
      </CardFrame>
    );
  },
);
FavoriteRouteCard.displayName = 'FavoriteRouteCard';
