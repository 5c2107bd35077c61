import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { getConfig, getConsentCopyConfig } from '@/config/remoteConfig';
import { useIsFocused } from '@/navigation/useIsFocused';
import { PersonalisedNotifications } from '@/shared/moreIcons';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import type { Consent } from '@/store/consents';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { getPropertyForLanguage } from '@/utils/translate';
import { ConsentsMoreInformation } from '../ConsentsMoreInformation';
import {
  NotificationConsentPermissionCheck,
  type PermissionCheck,
} from '../NotificationConsentPermissionCheck';
import { AnswerBar } from './AnswerBar';
import { ConsentOption } from './ConsentOption';
import { Doubts } from './Doubts';
import { withStatus, type Mode, type Scope } from './listConsents';
import { saveAnswers } from './saveAnswers';
import { useAnswers } from './useAnswers';
import { useLeaving } from './useLeaving';

const logger = createLogger('Consents');

interface Props {
  mode: Mode;
  consents?: Scope;
}

const Column = styled.View`
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  padding: 16px;
`;

const Introduction = styled(Text)`
  padding-bottom: 20px;
`;

const Band = styled.View`
  height: 150px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.coloredHeader.lightBackground};
`;

const MoreInformation = styled(ConsentsMoreInformation)`
  padding: 20px 0 8px;
`;

/** Asks for the consents, or shows them with switches. */
export const Consents = ({ mode, consents: scope = 'BOTH' }: Props) => {
  const check = useRef<PermissionCheck>(null);
  const [isInEditMode, setIsInEditMode] = useState(mode !== 'ONBOARDING');
  const { consents, hasChanges, isSaving, change, save, saveAndLeave } = useAnswers(scope, mode, list =>
    saveAnswers(list, async () => check.current?.checkNotificationConsentPermission()),
  );
  const { doubt, setDoubt, close } = useLeaving(mode, hasChanges);

  // In another tab of the browser, for example. Any answer given here would have nothing to apply to.
  const isAnsweredElsewhere = mode === 'ONBOARDING' && !consents.length;
  const isFocused = useIsFocused();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (isAnsweredElsewhere && isFocused) leave();
  }, [isAnsweredElsewhere, isFocused]);

  const copy = getPropertyForLanguage(getConsentCopyConfig(getConfig())) || undefined;

  const report = (error: unknown) => logger.error('The consents could not be saved', error);
  const finish = (event: string, list: Consent[]) => {
    void logEvent(event);
    saveAndLeave(list).then(close, report);
  };
  const answerAll = (event: string, status: Consent['status']) => finish(event, withStatus(consents, status));

  return (
    <NonCenteredSceneContainer>
      <ScrollView style={{ flex: 1 }}>
        {mode === 'ONBOARDING' && scope === 'ACCOUNT' && (
          <Band>
            <PersonalisedNotifications style={{ width: 100, height: 100 }} />
          </Band>
        )}
        <Column>
          {mode === 'ONBOARDING' && scope !== 'ACCOUNT' && <Introduction>{copy?.mainText}</Introduction>}
          {consents.map((consent, index) => (
            <ConsentOption
              key={consent.id}
              consent={consent}
              isInEditMode={isInEditMode}
              isFirst={index === 0}
              onValueChange={(id, isGiven) => {
                const changed = change(id, isGiven);
                if (mode === 'SETTINGS') save(changed).catch(report);
              }}
            />
          ))}
          <MoreInformation light small />
        </Column>
      </ScrollView>
      {mode !== 'SETTINGS' && (
        <AnswerBar
          canSave={mode === 'MODAL' || hasChanges}
          isInEditMode={isInEditMode}
          isSaving={isSaving}
          onSave={() => finish('PRESS_SPECIFY_CONSENT', consents)}
          onEdit={() => setIsInEditMode(true)}
          onAcceptAll={() => answerAll('PRESS_ACCEPTALL_CONSENT', 'GIVEN')}
          onRefuseAll={() => setDoubt('REFUSE_ALL')}
        />
      )}
      <Doubts
        doubt={doubt}
        onStay={() => setDoubt(undefined)}
        onRefuseAll={() => answerAll('PRESS_SKIP_CONSENT', 'REJECTED')}
        onLeave={close}
      />
      <NotificationConsentPermissionCheck ref={check} />
    </NonCenteredSceneContainer>
  );
};
