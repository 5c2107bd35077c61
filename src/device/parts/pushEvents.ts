import { createEventEmitter } from '@/utils/createEventEmitter';
import type { PushEvents } from '../types/pushService';

export const { addListener, emit } = createEventEmitter<PushEvents>();

/** Asks the app to show a message on its own screen, instead of the service's message centre. */
export const displayMessage = (messageId?: string) => emit('displayMessageCenter', { messageId });
