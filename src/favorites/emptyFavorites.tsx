import { useContext } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { ListMessage } from '@/shared/ListMessage';
import { AddBlack } from '@/shared/moreIcons';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { addFavorite, showNearbyStops } from './lists/addFavorite';

/** Delayed, so that the button is seen to react before the next screen opens. */
const soon = (open: () => void) => void setTimeout(open, 200);

const icon = <AddBlack large />;

export const FavoriteStopEmpty = () => {
  const navigate = useNavigate();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  return (
    <ListMessage
      message={t('widget_favorite_stops_empty_description')}
      buttonIcon={icon}
      buttonTitle={t('widget_favorite_stops_empty_add_button')}
      onButtonPressed={() => {
        void logEvent('PRESS_ADD_STOP_VRDN', { nrOfStops: 0 });
        soon(() => addFavorite.stop(navigate));
      }}
      secondaryButtonTitle={t('widget_favorite_stops_empty_nearby_stops_button')}
      onSecondaryButtonPressed={() => soon(() => showNearbyStops(navigate, screenReaderEnabled))}
    />
  );
};

export const FavoriteLineEmpty = () => {
  const navigate = useNavigate();
  return (
    <ListMessage
      message={t('no_favourite_lines')}
      buttonIcon={icon}
      buttonTitle={t('no_favourite_lines_cta')}
      onButtonPressed={() => soon(() => addFavorite.line(navigate))}
    />
  );
};

export const FavoriteLocationsEmpty = () => {
  const navigate = useNavigate();
  return (
    <ListMessage
      message={t('widget_favorite_locations_empty_description')}
      buttonIcon={icon}
      buttonTitle={t('widget_favorite_locations_empty_add_button')}
      onButtonPressed={() => soon(() => addFavorite.location(navigate))}
    />
  );
};

export const FavoriteRoutesEmpty = () => {
  const navigate = useNavigate();
  return (
    <ListMessage
      message={t('widget_favorite_routes_empty_description')}
      buttonIcon={icon}
      buttonTitle={t('widget_favorite_routes_empty_add_button')}
      onButtonPressed={() => soon(() => addFavorite.route(navigate))}
    />
  );
};
