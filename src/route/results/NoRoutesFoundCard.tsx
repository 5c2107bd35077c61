import { View } from 'react-native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { TRANSFER_STEPS, WALK_DISTANCE_STEPS_V2 } from '../routeplannerConstants';
import { getSelectedTransports, getTransfersIndex, getWalkDistanceIndex } from '../store';
import { getTransportTypesAsString } from './searchRequest';

const centred = { textAlign: 'center' } as const;

/** Suggests to change the options. */
export const NoRoutesFoundCard = () => {
  const navigate = useNavigate();
  const transports = useAppSelector(getSelectedTransports);
  const maxWalkDistance = WALK_DISTANCE_STEPS_V2[useAppSelector(getWalkDistanceIndex)] ?? '';
  const transfers = TRANSFER_STEPS[useAppSelector(getTransfersIndex)] ?? '';
  return (
    <View style={{ alignSelf: 'stretch', gap: 16 }}>
      <Text bold style={centred}>
        {t('error_title_no_routes')}
      </Text>
      <Text light style={centred}>
        {t('route_options_error_no_routes_description', {
          transports: getTransportTypesAsString(transports),
          maxWalkDistance,
          transfers,
        })}
      </Text>
      <Button
        text={t('route_options_error_no_routes_button')}
        onPress={() => navigate(Screens.ROUTE_OPTIONS)}
      />
    </View>
  );
};
