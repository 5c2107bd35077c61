import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import * as Styles from '@/shared/codeStyles';
import { Markdown } from '@/shared/Markdown';
import { QRModal } from '@/shared/QRModal';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { column } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { getProgress, isInLastMinute } from '@/ticketCard/activeTicketTiming';
import { TimeLeft } from '@/ticketCard/TimeLeft';
import { t } from '@/utils/translate';
import { CodeArea } from './details/CodeArea';
import { TicketFacts } from './details/TicketFacts';
import { useTicketCode } from './details/useTicketCode';
import { getLineColor, getNameForPTO } from './sdk/operators';
import { OperatorLogo } from './cards/OperatorLogo';

/** A joint ticket in full, for inspectors and gates. */
export const TolviaTicketDetailsScreen = ({ route }: ScreenProps<'TolviaTicketDetails'>) => {
  const { activeProduct: ticket } = route.params;
  const { activatedForPto: pto, name, description, validUntil } = ticket;
  const [isLarge, setLarge] = useState(false);
  const code = useTicketCode(ticket);
  useRerenderInterval(isInLastMinute(ticket) ? 1000 : 15_000);

  const progress = getProgress(ticket);
  const past = Math.min(1, Math.max(0, progress));
  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={column}>
        <Styles.TopContainer>
          <CodeArea pto={pto} code={code} onPress={() => setLarge(true)} />
        </Styles.TopContainer>
        <Styles.BottomContainer>
          <Styles.TitleRow style={{ gap: 8 }}>
            <OperatorLogo pto={pto} />
            <Text XL bold style={{ flex: 1 }}>
              {name}
            </Text>
            <TimeLeft until={validUntil} />
          </Styles.TitleRow>
          <Styles.TitleRow style={{ paddingTop: 0, justifyContent: 'space-between' }}>
            <Text small light>
              {getNameForPTO(pto)}
            </Text>
            {progress >= 1 && <Text small>{t('tolvia_you_can_finish_ride_message')}</Text>}
          </Styles.TitleRow>
          <Styles.InfoRow>
            <Styles.TimeLineContainer>
              <Styles.TimePastLine color={getLineColor(pto)} style={{ flex: past }} />
              <Styles.TimeLeftLine style={{ flex: 1 - past }} />
            </Styles.TimeLineContainer>
          </Styles.InfoRow>
          <Styles.InfoContainer>
            <Styles.DescriptionContainer>
              <Markdown light content={description} />
            </Styles.DescriptionContainer>
            <TicketFacts ticket={ticket} />
          </Styles.InfoContainer>
        </Styles.BottomContainer>
      </ScrollView>
      {code.value && (
        <QRModal
          show={isLarge}
          value={code.value}
          qrType={code.type}
          hideBanner={pto !== 'RV'}
          productName={name}
          onCancel={() => setLarge(false)}
        />
      )}
    </NonCenteredSceneContainer>
  );
};
