import { useTheme } from 'styled-components/native';
import { Circle, Svg } from '@/shared/vector';

export const Radio = ({ isOn }: { isOn: boolean }) => {
  const { font, subscriptions } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Circle
        cx={12}
        cy={12}
        r={10}
        fill={isOn ? subscriptions.pivexCard.selected.border : 'none'}
        stroke={isOn ? subscriptions.pivexCard.selected.border : font.subtileColor}
        strokeWidth={2}
      />
      {isOn && <Circle cx={12} cy={12} r={4.5} fill="#1e2123" />}
    </Svg>
  );
};
