import styled, { useTheme } from 'styled-components/native';
import { Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { useAppDispatch } from '@/store/hooks';
import { t } from '@/utils/translate';
import { JourneyCard, journeyA11yProps } from '../JourneyCard';
import { addRecentRoute, removeRecentRoute } from '../store';
import type { RecentRoute, RouteplannerLocationItemData } from '../types';

interface Props {
  data: RecentRoute;
  onPress?: (route: RecentRoute) => void;
}

const Card = styled(SafeTouchable)`
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const RemovePlace = styled.View`
  width: 22px;
`;

/** Beside the touchable instead of inside, since buttons can't be nested. */
const Remove = styled(SafeTouchable)`
  position: absolute;
  top: 16px;
  right: 16px;
`;

const nameOf = ({ isCurrentLocation, title }: RouteplannerLocationItemData) =>
  isCurrentLocation ? t('current_location') : title;

export const RouteplannerRecentRouteItem = ({ data, onPress }: Props) => {
  const { closeIcon } = useTheme().routeplanner.routeSuggestion;
  const dispatch = useAppDispatch();
  const journey = {
    departure: nameOf(data.departure),
    arrival: nameOf(data.arrival),
    transports: data.transports,
  };
  return (
    <>
      <Card
        accessibilityRole="button"
        {...journeyA11yProps(journey)}
        onPress={() => {
          dispatch(addRecentRoute(data));
          onPress?.(data);
        }}
      >
        <JourneyCard {...journey}>
          <RemovePlace />
        </JourneyCard>
      </Card>
      <Remove
        accessibilityRole="button"
        accessibilityLabel={t('acc_routeplanner_delete_recent_location_label', {
          location: `${journey.departure} - ${journey.arrival}`,
        })}
        accessibilityHint={t('acc_routeplanner_delete_recent_location_hint')}
        hitSlop={16}
        onPress={() => dispatch(removeRecentRoute(data))}
      >
        <Close large tintColor={closeIcon} />
      </Remove>
    </>
  );
};
