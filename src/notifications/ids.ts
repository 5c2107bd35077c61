/** "Time to leave" for the route that the traveller follows. */
export const ROUTE_NOTIFICATION_ID = 10001;
/** The stop alarm was switched on or off. */
export const STOP_NOTIFICATION_START_ID = 10002;
/** "Scan again" after a digital boarding; a tap opens the revision. */
export const DIGITAL_TRAVEL_REVISION_ID = 10003;
/** Reminders that a ticket ends soon have ids that begin with it. */
export const TICKET_EXPIRY_PREFIX = 103;
