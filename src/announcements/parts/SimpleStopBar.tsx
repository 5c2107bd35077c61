import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Stop } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { remX } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { AccessibilityIcons } from '@/signs/AccessibilityIcons';
import { Badge } from '@/signs/Badge';
import { useValidBadges } from '@/signs/badges';
import { StopIcon } from '@/signs/StopIcon';
import { useStopAccessibilityLabel } from '@/signs/stopLabels';
import { t } from '@/utils/translate';

interface Props {
  stopId: string;
  title: string;
  stop: Stop;
}

const Bar = styled.View`
  gap: 8px;
  padding: 16px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Name = styled(Text)`
  flex: 1;
  font-size: ${remX(18)};
  line-height: 23px;
`;

const Detail = styled(Text)`
  font-size: ${remX(14)};
`;

const detailOf = (stopId: string, { destinations }: Stop) =>
  destinations?.length ? `${stopId} - ${t('direction')} ${destinations.join(', ')}.` : stopId;

/** A compact header with the stop's name. */
export const SimpleStopBar = ({ stopId, title, stop }: Props) => {
  const getLabel = useStopAccessibilityLabel();
  const badges = useValidBadges(stop.badges, 'STOP');
  return (
    <Bar {...asOneElement(getLabel({ stop }))}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <StopIcon large stop={stop} />
        <Name medium>{title}</Name>
        <AccessibilityIcons showTooltipOnTap={false} accessibilityOptions={stop.accessibility} />
      </View>
      <Detail light numberOfLines={2}>
        {detailOf(stopId, stop)}
      </Detail>
      {badges.map(badge => (
        <Badge key={badge.label?.nl} accessible={false} badge={badge} />
      ))}
    </Bar>
  );
};
