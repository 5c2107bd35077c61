import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { HeaderOptions } from '@/shared/HeaderOptions';
import type { ScreenProps } from '@/navigation/navigation';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { ActionSheet } from '@/shared/ActionSheet';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { displayMessage } from '@/device/pushService';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { deleteAllMessages, markAllMessagesAsRead, showMessage } from './inboxService';
import { EmptyInbox } from './list/EmptyInbox';
import { MessageRow } from './list/MessageRow';
import { MessagesSkeleton } from './list/MessagesSkeleton';
import { useInbox } from './useInbox';

const logger = createLogger('inbox');

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.list.separator.color};
`;

const Column = styled.View`
  flex: 1;
  width: 100%;
  max-width: ${columnWidth()}px;
  align-self: center;
`;

const Padded = styled.View`
  padding: 16px;
`;

/** Shown instead of an empty list. */
const Nothing = ({
  loading,
  hasFailed,
  retry,
}: Pick<ReturnType<typeof useInbox>, 'loading' | 'hasFailed' | 'retry'>) => {
  if (loading) return <MessagesSkeleton />;
  if (hasFailed) return <ErrorNotice error="unknown" retry={retry} topMargin={64} />;
  return (
    <Padded>
      <EmptyInbox />
    </Padded>
  );
};

/** The messages sent by the operator. */
export const InboxScreen = ({ route, navigation }: ScreenProps<'Inbox'>) => {
  const { params } = route;
  const inbox = useInbox();
  const { presentMessage } = useNotificationManager();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const isAirshipOn = useAppSelector(isFeatureEnabledLegacy('airship'));
  const isInboxOn = useAppSelector(isFeatureEnabledLegacy('airship_inbox'));
  const hasOptions = isAirshipOn && isInboxOn;

  useLayoutEffect(() => {
    const button = () => <HeaderOptions noFavoriteIcon onExtraPress={() => setSheetOpen(true)} />;
    navigation.setOptions({ headerRight: hasOptions ? button : undefined });
  }, [navigation, hasOptions]);

  // When the same link is opened again, the parameters are a new object with the same id.
  useEffect(() => {
    const msgId = params?.msgId;
    if (!msgId) return;
    showMessage(msgId).catch(() => logger.debug(`Message with msgId "${msgId}" (from deep link) not found.`));
  }, [params]);

  // Loaded in advance, so that a message can also be opened offline.
  useEffect(() => void import('./AirshipMessageScreen').catch(() => undefined), []);

  // Offline it can't be marked as read, but it still opens and shows the error.
  const open = useCallback((id: string) => void showMessage(id).catch(() => displayMessage(id)), []);

  const actions = {
    [t('mark_all_as_read')]: markAllMessagesAsRead,
    [t('delete_all_messages')]: deleteAllMessages,
  };
  const choose = (option: string) => {
    setSheetOpen(false);
    actions[option]?.().catch(error => {
      logger.warn('The messages could not be changed', error);
      presentMessage({ message: t('error_description_unknown') });
    });
  };

  return (
    <NonCenteredSceneContainer>
      <Column>
        <FlatList
          data={inbox.messages}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <MessageRow message={item} onPress={open} />}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={<Nothing {...inbox} />}
          keyboardShouldPersistTaps="handled"
        />
      </Column>
      <ActionSheet
        show={isSheetOpen}
        options={Object.keys(actions)}
        destructiveIndex={1}
        onSelect={choose}
        onCancel={() => setSheetOpen(false)}
      />
    </NonCenteredSceneContainer>
  );
};
