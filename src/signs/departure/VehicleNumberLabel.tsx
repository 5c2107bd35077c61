import { useTheme } from 'styled-components/native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { Bus, Tram } from '@/shared/icons';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { Chip } from './Chip';

export const VehicleNumberLabel = ({ departure }: { departure: StopPassage }) => {
  const isVisible = useAppSelector(preferencesSelectors.areVehicleNumbersVisible);
  const tintColor = useTheme().departure.realtimeStatus.default.text;
  const { vehicleNumber, line } = departure;
  if (!vehicleNumber || !isVisible) return null;
  const Vehicle = line?.lineType === 'TRAM' ? Tram : Bus;
  return <Chip text={vehicleNumber} icon={<Vehicle small tintColor={tintColor} />} />;
};
