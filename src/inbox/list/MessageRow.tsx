import { formatDistanceToNow } from 'date-fns';
import styled from 'styled-components/native';
import { Row } from '@/shared/layout';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { getLocaleForCurrent, t } from '@/utils/translate';
import type { InboxMessage } from '../inboxService';
import { memoised } from '@/shared/memoised';

interface Props {
  message: InboxMessage;
  onPress: (id: string) => void;
}

const Message = styled(SafeTouchable)`
  padding: 16px;
  gap: 4px;
  background-color: ${({ theme }) => theme.list.item.background};
  outline-offset: -4px;
`;

const Dot = styled.View`
  width: 8px;
  height: 8px;
  margin-right: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.notificationBullet.background};
`;

const Title = styled(Text)`
  flex: 1;
`;

const ageOf = (sentDate: string) => {
  // If the phone's clock is slow, a new message would be in the future.
  const sent = Math.min(Date.parse(sentDate), Date.now());
  return formatDistanceToNow(sent, { addSuffix: true, locale: getLocaleForCurrent() });
};

export const MessageRow = memoised(({ message: { id, title, sentDate, isRead }, onPress }: Props) => {
  const age = ageOf(sentDate);
  return (
    <Message
      accessibilityRole="button"
      accessibilityLabel={[!isRead && t('acc_unread'), title, age].filter(Boolean).join(', ')}
      onPress={() => onPress(id)}
    >
      <Text small color="font.subtileColor">
        {age}
      </Text>
      <Row>
        {!isRead && <Dot />}
        <Title bold color={isRead ? 'font.subtileColor' : 'font.defaultColor'}>
          {title}
        </Title>
      </Row>
    </Message>
  );
});
MessageRow.displayName = 'MessageRow';
