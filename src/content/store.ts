import type { UnknownAction } from 'redux';
import type { AppThunk, RootState } from '@/store/state';
import { BUILD } from '@/config/buildConfig';
import { fieldActions } from '@/store/fieldActions';
import { createLogger } from '@/utils/logger';
import { getEmergencyMessages, type ContentfulEmergencyMessage } from './contentfulApi';

export type { ContentfulEmergencyMessage };

const logger = createLogger('src/more/store/actions');

interface MoreState {
  /** In the service's order. */
  contentfulEmergencyMessages: ContentfulEmergencyMessage[];
  dismissedEmergencyMessages: string[];
  readEmergencyMessages: string[];
  hasSeenPersonalTravelInformation: boolean;
}

declare module '@/store/state' {
  interface RootState {
    more: MoreState;
  }
}

const initialState: MoreState = {
  contentfulEmergencyMessages: [],
  dismissedEmergencyMessages: [],
  readEmergencyMessages: [],
  hasSeenPersonalTravelInformation: false,
};

const settings = fieldActions<MoreState>()({
  setContentfulEmergencyMessages: ['contentfulEmergencyMessages', 'more/SET_CONTENTFUL_EMERGENCY_MESSAGES'],
  setPersonalTravelInformationSeen: [
    'hasSeenPersonalTravelInformation',
    'more/PERSONAL_TRAVEL_INFORMATION_SEEN',
  ],
});

const marks = {
  markAsRead: (uuid: string) => ({ type: 'more/MARK_AS_READ', payload: uuid }) as const,
  dismissMessage: (uuid: string) => ({ type: 'more/DISMISS_MESSAGE', payload: uuid }) as const,
};

/** Loads the emergency messages. After an error the old ones stay. */
const refreshContentfulMessage = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    dispatch(settings.actions.setContentfulEmergencyMessages(await getEmergencyMessages()));
  } catch (error) {
    logger.info('Failed to refresh contentful emergency message', error);
  }
};

const markAllAsRead = (): AppThunk => (dispatch, getState) => {
  for (const { uuid } of getState().more.contentfulEmergencyMessages) dispatch(marks.markAsRead(uuid));
};

export const moreActions = { ...settings.actions, ...marks, refreshContentfulMessage, markAllAsRead };

export const moreReducer = (state = initialState, unknownAction: UnknownAction): MoreState => {
  const action = unknownAction as ReturnType<(typeof marks)[keyof typeof marks]>;
  switch (action.type) {
    case 'more/MARK_AS_READ':
      return { ...state, readEmergencyMessages: [...state.readEmergencyMessages, action.payload] };
    case 'more/DISMISS_MESSAGE':
      return { ...state, dismissedEmergencyMessages: [...state.dismissedEmergencyMessages, action.payload] };
    default:
      return settings.storeField(state, unknownAction);
  }
};

/** In the content service, tabs have their Dutch names. */
const labels = {
  favorites: 'Favorieten',
  search: 'Zoeken',
  routeplanner: 'Plannen',
  tickets: 'Producten',
  products: 'Producten',
  more: 'Meer',
};
export type MessageTab = keyof typeof labels;

export const isMessageVisibleOnTab = (tab: string, tabs?: string[]) =>
  !tabs?.length || (Object.hasOwn(labels, tab) && tabs.includes(labels[tab as MessageTab]));

const currentMessages = ({ more }: RootState, tab: MessageTab) =>
  more.contentfulEmergencyMessages.filter(
    ({ environment, uuid, tabs }) =>
      environment === BUILD &&
      !more.dismissedEmergencyMessages.includes(uuid) &&
      isMessageVisibleOnTab(tab, tabs),
  );

export const moreSelectors = {
  /** The latest message for a tab that the traveller hasn't closed. */
  getNextEmergencyMessage: (tab: MessageTab) => (state: RootState) =>
    currentMessages(state, tab)
      .filter(({ createdAtEpoch }) => Number.isFinite(createdAtEpoch))
      .reduce<ContentfulEmergencyMessage | undefined>(
        (newest, message) => (newest && newest.createdAtEpoch >= message.createdAtEpoch ? newest : message),
        undefined,
      ),
  /** Messages count until they are closed, also after they were read. */
  getUnreadMessageCountMoreTab: (state: RootState) => currentMessages(state, 'more').length,
  hasSeenPersonalTravelInformation: ({ more }: RootState) => more.hasSeenPersonalTravelInformation,
};
