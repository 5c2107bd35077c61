import { useEffect, useLayoutEffect, useRef } from 'react';
import type { ScreenProps } from '@/navigation/navigation';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { MessageBody } from './message/MessageBody';
import { useInbox } from './useInbox';

/** A message of the inbox, which is a web page from the push service. */
export const AirshipMessageScreen = ({ route, navigation }: ScreenProps<'AirshipMessageModal'>) => {
  const { id } = route.params;
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const { messages } = useInbox();
  const message = messages.find(other => other.id === id);
  const title = message?.title;
  const event = message?.extras?.analytics_event;
  const loggedFor = useRef<string>(undefined);

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  useEffect(() => {
    if (!event || loggedFor.current === id) return;
    loggedFor.current = id;
    void logEvent(event);
  }, [id, event]);

  return (
    <NonCenteredSceneContainer>
      <MessageBody id={id} language={language} onClose={navigation.goBack} />
    </NonCenteredSceneContainer>
  );
};
