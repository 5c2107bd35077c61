import type { StyleProp, ViewStyle } from 'react-native';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';

/** Opens the route planner, to find an alternative. */
export const PlannerButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigate = useNavigate();
  return (
    <Button
      text={t('remove_line_event_routeplanner_button')}
      onPress={() => navigate(Stacks.ROUTEPLANNER, { screen: Screens.ROUTEPLANNER })}
      style={style}
    />
  );
};
