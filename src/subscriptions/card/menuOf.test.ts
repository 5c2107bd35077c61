import { menuOf } from './menuOf';

const unlink = 'subscription_unlink_action_sheet';
const change = 'digital_travel_options_change_pivex_card';
const deactivate = 'products_options_deactivate_digital_travel';
const activate = 'products_options_activate_digital_travel';

interface Given {
  isForBoarding?: boolean;
  isTravelling?: boolean;
  canActivate?: boolean;
  isDigitalTravelOn?: boolean;
}

test.each<[string, Given, string[]]>([
  ['the card of a running ride', { isForBoarding: true, isTravelling: true }, [deactivate]],
  ['the card for boarding', { isForBoarding: true }, [unlink, change, deactivate]],
  ['any card while none is chosen', { canActivate: true }, [unlink, activate]],
  ['any card without digital boarding', { isForBoarding: true, isDigitalTravelOn: false }, [unlink]],
])('%s', (_, { isForBoarding = false, ...given }, options) => {
  const usual = { isDigitalTravelOn: true, isTravelling: false, canActivate: false };
  expect(menuOf({ ...usual, ...given, card: { digitalTravelEnabled: isForBoarding } })).toEqual(options);
});
