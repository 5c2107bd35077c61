import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { DetourPeriod, DetourV2 } from '@/backend/graphqlOperations';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { withColon } from '@/utils/grammar';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { DateBadge } from '../cards/DateBadge';
import { titleOf } from '../cards/detourTexts';
import { HeaderCard } from './HeaderCard';
import { ImpactSection } from './ImpactSection';
import { groupImpacts } from './sections';
import { useExplanation } from './useExplanation';

interface DatesProps {
  /** Undefined if the dates are enough. */
  title?: string;
  dates: DetourPeriod[];
  background: string;
  isRecurring: boolean;
}

const Dates = ({ title, dates, background, isRecurring }: DatesProps) =>
  dates.length > 0 && (
    <View style={{ gap: 8, marginTop: title ? 16 : 8 }}>
      {title && <Text>{withColon(title)}</Text>}
      {dates.map(({ label, from }, index) => (
        <DateBadge
          key={from ?? index}
          text={getPropertyForLanguage(label)}
          background={background}
          isRecurring={isRecurring}
        />
      ))}
    </View>
  );

/** A detour with its effects on each line. `lineId` is the line from which it was opened. */
export const DetourView = ({ detour, lineId }: { detour: DetourV2; lineId?: string }) => {
  const { statusBadge } = useTheme();
  const { explanation, explain } = useExplanation();
  const active = detour.activeDates ?? [];
  const future = detour.futureDates ?? [];
  const isRecurring = detour.detourType === 'RECURRING';
  const isOnlyDate = active.length === 1 && !future.length;
  return (
    <>
      <ScrollView contentContainerStyle={{ ...columnWith(16), paddingBottom: 16 }}>
        <HeaderCard detour={detour}>
          <Text bold>{titleOf(detour)}</Text>
          <Dates
            title={isOnlyDate ? undefined : t('announcements_active_label')}
            dates={active}
            background={statusBadge.error}
            isRecurring={isRecurring}
          />
          <Dates
            title={t('announcements_future_label')}
            dates={future}
            background={statusBadge.neutral}
            isRecurring={isRecurring}
          />
        </HeaderCard>
        {groupImpacts(detour, lineId).map(({ title, impacts }) => (
          <Fragment key={title}>
            <Text bold accessibilityRole="header" style={{ marginHorizontal: 16, marginBottom: 12 }}>
              {t(title)}
            </Text>
            {impacts.map(impact => (
              <ImpactSection key={impact.line.id} {...impact} onExplain={explain} />
            ))}
          </Fragment>
        ))}
      </ScrollView>
      {explanation}
    </>
  );
};
