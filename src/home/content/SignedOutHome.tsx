import { useState } from 'react';
import { FollowYourRideWidget } from '@/follow-your-ride/FollowYourRideWidget';
import { EditButton } from '../header/EditButton';
import { NearbyStopsWidget } from '../widgets/NearbyStopsWidget';
import { getDefaultNearbyStopsWidgetConfig } from '../widgets/widgetConfigHelpers';
import { WidgetColumns } from './WidgetColumns';

/** The default widgets, for travellers without a login. */
export const SignedOutHome = ({ onEdit }: { onEdit: () => void }) => {
  const [config] = useState(getDefaultNearbyStopsWidgetConfig);
  return (
    <>
      <WidgetColumns>
        {[
          <NearbyStopsWidget key="stops" config={config} isLoggedIn={false} />,
          <FollowYourRideWidget key="ride" />,
        ]}
      </WidgetColumns>
      <EditButton onPress={onEdit} />
    </>
  );
};
