/** Purchases and linking share the payment sheet, so there is only one payment at a time. */
export const payment = { isRunning: false };
