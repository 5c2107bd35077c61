import { useTheme } from 'styled-components/native';
import type { Disturbance as DisturbanceRecord } from '@/backend/graphqlOperations';
import { Disturbance } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';
import { AnnouncementCard } from './AnnouncementCard';
import { badgeColor } from './colors';
import { DateBadge } from './DateBadge';

/** A current disturbance; the card contains its complete text. */
export const DisturbanceCard = ({ disturbance }: { disturbance: DisturbanceRecord }) => {
  const description = getPropertyForLanguage(disturbance.disturbanceDescription) || '';
  return (
    <AnnouncementCard
      color="orange"
      picture={<Disturbance large />}
      accessibilityLabel={description}
      dates={
        <DateBadge
          text={getPropertyForLanguage(disturbance.disturbanceBadge)}
          background={badgeColor(useTheme(), 'orange')}
        />
      }
    >
      <Text>{description}</Text>
    </AnnouncementCard>
  );
};
