import { Fragment } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { BUILD } from '@/config/buildConfig';
import { ListGroup } from '../settings/ListGroup';
import { Subtitle } from '../settings/SettingsTexts';
import { DeveloperItem, type DeveloperRow } from './DeveloperItem';
import { accountRows, travelRows } from './accountRows';
import { useSwitches } from './useSwitches';
import { useToggles } from './useToggles';
import { useTools } from './useTools';

interface Group {
  title?: string;
  rows: (DeveloperRow | false)[];
}

/** Tools for developers and testers. In English only, and hidden from screen readers. */
export const DeveloperSection = () => {
  const isLoggedIn = useLoggedIn();
  const { tools, bluetooth, tripContext, announcements } = useTools();
  const switches = useSwitches();
  const toggles = useToggles();

  const groups: Group[] = [
    { rows: tools },
    ...(BUILD === 'dev' || isLoggedIn ? [{ title: 'Authentication', rows: accountRows }] : []),
    { title: 'Tolvia', rows: [switches.tolvia] },
    { title: 'Translations', rows: [switches.translationKeys] },
    { title: 'Bluetooth', rows: [bluetooth, switches.beaconLogging, switches.debugBeacons] },
    { title: 'Trip context', rows: [tripContext, switches.debugTripContext, switches.scanDuration] },
    { title: 'Location settings', rows: [switches.locationFailure] },
    { title: 'Aanbodswijziging', rows: [announcements] },
    { title: 'Digitaal reizen', rows: travelRows },
    { rows: [switches.zoomLevel, ...toggles.current] },
    { title: 'Legacy feature toggles', rows: toggles.legacy },
  ];

  return groups.map(({ title, rows }) => {
    const shown = rows.filter(row => row !== false);
    return (
      <Fragment key={title ?? shown[0]?.id}>
        {title && (
          <Subtitle accessibilityElementsHidden importantForAccessibility="no" style={{ marginBottom: -24 }}>
            {title}
          </Subtitle>
        )}
        <ListGroup>
          {shown.map((row, index) => (
            <DeveloperItem key={row.id} row={row} isLast={index === shown.length - 1} />
          ))}
        </ListGroup>
      </Fragment>
    );
  });
};
