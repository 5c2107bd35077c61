import { useState } from 'react';
import { FollowYourRideWidget, FollowYourRideWidgetSkeleton } from '@/follow-your-ride/FollowYourRideWidget';
import { EditButton } from '../header/EditButton';
import { getDefaultNearbyStopsWidgetConfig } from '../widgets/widgetConfigHelpers';
import { GenericWidgetSkeleton } from '../widgets/GenericWidget';
import { NearbyStopsWidget } from '../widgets/NearbyStopsWidget';

interface Props {
  isRenewing: boolean;
  onEdit: () => void;
}

/** The same for everybody without an account. */
export const SignedOutHome = ({ isRenewing, onEdit }: Props) => {
  const [config] = useState(getDefaultNearbyStopsWidgetConfig);
  return (
    <>
      {isRenewing ? (
        <>
          <GenericWidgetSkeleton config={config} />
          <FollowYourRideWidgetSkeleton />
        </>
      ) : (
        <>
          <NearbyStopsWidget config={config} isLoggedIn={false} />
          <FollowYourRideWidget />
        </>
      )}
      <EditButton onPress={onEdit} />
    </>
  );
};
