import { View } from 'react-native';
import { TicketSkeleton } from '@/ticketCard/TicketSkeleton';

/** Placeholder for the products. */
export const LoadingState = () => (
  <View style={{ marginTop: 24, marginHorizontal: 24 }}>
    {[0, 1, 2].map(index => (
      <View key={index} style={{ marginBottom: 16 }}>
        <TicketSkeleton />
      </View>
    ))}
  </View>
);
