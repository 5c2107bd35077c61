import { useState } from 'react';
import { FollowYourRideWidget } from '@/follow-your-ride/FollowYourRideWidget';
import { EditButton } from '../header/EditButton';
import { NearbyStopsWidget } from '../widgets/NearbyStopsWidget';
import { getDefaultNearbyStopsWidgetConfig } from '../widgets/widgetConfigHelpers';

/** The same for everybody without an account. */
export const SignedOutHome = ({ onEdit }: { onEdit: () => void }) => {
  const [config] = useState(getDefaultNearbyStopsWidgetConfig);
  return (
    <>
      <NearbyStopsWidget config={config} isLoggedIn={false} />
      <FollowYourRideWidget />
      <EditButton onPress={onEdit} />
    </>
  );
};
