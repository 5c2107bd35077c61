import { deleteMessage, displayMessage, getMessages, markMessageRead } from '@/device/pushService';

export { deleteMessage, getMessages };
export type { PushMessage as InboxMessage } from '@/device/pushService';
export const markMessageAsRead = markMessageRead;

export const markAllMessagesAsRead = async () => {
  const messages = await getMessages();
  for (const { id, isRead } of messages) if (!isRead) await markMessageAsRead(id);
};

export const deleteAllMessages = async () => {
  for (const { id } of await getMessages()) await deleteMessage(id);
};

/** Always open messages by this function: the push service marks them as read and asks the app to show them. */
export const showMessage = async (id: string) => {
  await markMessageAsRead(id);
  displayMessage(id);
};
