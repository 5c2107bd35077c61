import { View } from 'react-native';
import { TicketSkeleton } from '@/ticketCard/TicketSkeleton';

/** Enough to fill the window, so that what is below the products doesn't move when they arrive. */
const places = [0, 1, 2, 3, 4, 5];

/** Placeholder for the products. */
export const LoadingState = () => (
  <View style={{ marginTop: 24, marginHorizontal: 24 }}>
    {places.map(index => (
      <View key={index} style={{ marginBottom: 16 }}>
        <TicketSkeleton />
      </View>
    ))}
  </View>
);
