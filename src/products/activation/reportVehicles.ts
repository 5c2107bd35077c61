import { getApolloClient } from '@/backend/apollo';
import { ReportBeaconScanForTicketDocument } from '@/backend/graphqlOperations';
import type { Beacon } from '@/beacons/parseBeacon';

/** Scans for vehicles and sends the result to the server, nearest first. */
export const reportVehicles = async (
  ticketId: string,
  scanDuration: number,
  capture: (given: { scanDuration: number }) => Promise<Beacon[]>,
) => {
  const found = await capture({ scanDuration });
  const beacons = found.map(({ __typename, ...beacon }) => ({ ...beacon, dataSource: 'BEACON' as const }));
  const input = {
    beacons,
    scanDurationInMs: scanDuration,
    ticketId,
    timestamp: new Date().toISOString(),
  };
  await getApolloClient().mutate({ mutation: ReportBeaconScanForTicketDocument, variables: { input } });
};
