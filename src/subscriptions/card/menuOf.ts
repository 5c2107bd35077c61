import type { PivexCarrier } from '@/backend/graphqlOperations';

interface Given {
  card: Pick<PivexCarrier, 'digitalTravelEnabled'>;
  /** The feature is switched on. */
  isDigitalTravelOn: boolean;
  isTravelling: boolean;
  canActivate: boolean;
}

/** The options of a card. The card of the current boarding can't be unlinked or replaced. */
export const menuOf = ({ card, isDigitalTravelOn, isTravelling, canActivate }: Given) => {
  const isForBoarding = isDigitalTravelOn && card.digitalTravelEnabled;
  const options = [
    [!isTravelling, 'subscription_unlink_action_sheet'],
    [isForBoarding && !isTravelling, 'digital_travel_options_change_pivex_card'],
    [isForBoarding, 'products_options_deactivate_digital_travel'],
    [isDigitalTravelOn && canActivate, 'products_options_activate_digital_travel'],
  ] as const;
  return options.filter(([isOffered]) => isOffered).map(([, option]) => option);
};

export type CardOption = ReturnType<typeof menuOf>[number];
