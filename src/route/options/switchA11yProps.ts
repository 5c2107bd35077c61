import type { AccessibilityProps } from 'react-native';
import type { Transport } from '@/backend/graphqlOperations';
import { translateRouteTransport } from '@/signs/vehicleTypeTranslation';
import { containerAccessibilityRoleSwitch } from '@/store/deviceInfo';

export const transportName = (transport: Transport) => {
  const name = translateRouteTransport(transport);
  return name.charAt(0).toUpperCase() + name.slice(1);
};

/** Makes the tile or row and its switch a single element for screen readers. */
export const switchA11yProps = (transport: Transport, checked: boolean): AccessibilityProps => ({
  accessible: true,
  accessibilityRole: containerAccessibilityRoleSwitch,
  accessibilityLabel: translateRouteTransport(transport),
  accessibilityState: { checked },
});
