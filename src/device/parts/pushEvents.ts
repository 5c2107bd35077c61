import { createEventEmitter } from '@/utils/createEventEmitter';
import type { PushEvents } from '../types/pushService';

export const { addListener, emit } = createEventEmitter<PushEvents>();

/** Asks to see a message: the app shows it, for the service's own message center stays closed. */
export const displayMessage = (messageId?: string) => emit('displayMessageCenter', { messageId });
