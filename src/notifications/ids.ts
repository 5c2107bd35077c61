/** "Time to leave", for a planned route. */
export const ROUTE_NOTIFICATION_ID = 10001;
/** Confirms that the stop alarm was switched on or off. */
export const STOP_NOTIFICATION_START_ID = 10002;
/** "Scan again" after a digital boarding; a tap opens the scan. */
export const DIGITAL_TRAVEL_REVISION_ID = 10003;
/** The ids of reminders that a ticket is about to expire start with it. */
export const TICKET_EXPIRY_PREFIX = 103;
