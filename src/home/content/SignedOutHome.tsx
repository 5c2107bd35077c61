import { useState } from 'react';
import { FollowYourRideWidget } from '@/follow-your-ride/FollowYourRideWidget';
import { EditButton } from '../header/EditButton';
import { NearbyStopsWidget } from '../widgets/NearbyStopsWidget';
import { getDefaultNearbyStopsWidgetConfig } from '../widgets/widgetConfigHelpers';
import { WidgetColumns } from './WidgetColumns';

/** The same for everybody without an account. */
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
