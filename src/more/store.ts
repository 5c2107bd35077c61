import type { UnknownAction } from '@reduxjs/toolkit';

/** A text of the operator's editors, in the traveller's three languages. */
type LocalizedText = { nl?: string; en?: string; fr?: string };

export interface ContentfulEmergencyMessage {
  type: 'ContentfulEmergencyMessage';
  title: LocalizedText;
  description: LocalizedText;
  uuid: string;
  environment: string;
  tabs?: string[];
  createdAtEpoch: number;
}

export interface MoreState {
  contentfulEmergencyMessages: ContentfulEmergencyMessage[];
  dismissedEmergencyMessages: string[];
  readEmergencyMessages: string[];
  hasSeenPersonalTravelInformation: boolean;
}

const initialState: MoreState = {
  contentfulEmergencyMessages: [],
  dismissedEmergencyMessages: [],
  readEmergencyMessages: [],
  hasSeenPersonalTravelInformation: false,
};

export const moreReducer = (state = initialState, _action: UnknownAction): MoreState => state;
