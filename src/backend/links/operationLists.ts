/** Need a login. */
export const authenticatedCalls = [
  'ProfileResult',
  'AddFavoriteLineGroup',
  'AddFavoriteLocation',
  'AddFavoriteRoute',
  'AddFavoriteStop',
  'DeleteProfile',
  'RemoveFavoriteLineGroup',
  'RemoveFavoriteLocation',
  'RemoveFavoriteRoute',
  'RemoveFavorites',
  'RemoveFavoriteStop',
  'RemoveHomeLocation',
  'SetHomeLocation',
  'UpdateFavoriteLineGroupOrder',
  'UpdateFavoriteLocation',
  'UpdateFavoriteStopOrder',
  'UpdateProfile',
  'UpdatePhoneNumber',
  'CreateOrder',
  'ActiveProducts',
  'BoughtProducts',
  'LinkSubscription',
  'LinkSubscriptionNfc',
  'UnlinkSubscription',
  'Subscriptions',
  'StoredPaymentMethodsResult',
  'ValidateVoucherByCode',
  'consumeVoucherByCode',
  'SubscriptionsByCard',
  'TravelState',
  'RegisterBoardingEvent',
  'RegisterAirshipChannelId',
  'ActivateProduct',
  'CreateTolviaWalletId',
  'ProductHistory',
  'SyncWidgets',
];

/** Use the login if there is one. */
export const optionalAuthenticatedCalls = ['Widgets', 'ProductSections'];

/**
 * Rejected by the backend itself without a login. An expiring token is renewed first, so that no traveller is signed
 * out for having kept the app open.
 */
export const accountCalls = [
  'UpdateFavoriteLocationOrder',
  'UpdateFavoriteRoute',
  'UpdateFavoriteRouteOrder',
  'DeleteStoredPaymentMethod',
  'GenerateVoucher',
  'revokeVoucher',
  'LinkSubscriptionNrn',
  'LinkTravelPivexCardId',
  'DeactivateDigitalTravel',
  'ClearTravelState',
  'ReportBeaconScan',
  'ReportBeaconScanForTicket',
  'ValidateLicensePlate',
  'CreateTolviaOrder',
  'encryptPrivateInfo',
  'ResendVerificationEmail',
];

export const usesLogin = (name: string, isSignedIn: boolean) =>
  authenticatedCalls.includes(name) ||
  (isSignedIn && (optionalAuthenticatedCalls.includes(name) || accountCalls.includes(name)));

/** Route searches and suggestions are never saved. */
export const unpersistedQueries = ['routeResults', 'routeAutoSuggestions'];
