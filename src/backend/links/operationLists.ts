/** Operations that need a signed-in user. */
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

/** Operations that use a login when there is one. */
export const optionalAuthenticatedCalls = ['Widgets', 'ProductSections'];

/**
 * Operations on the user's account that the backend itself refuses without a login. An expiring token is
 * renewed before them, so that nobody is refused or signed out for having kept the app open.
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

/** Root fields of the cache that are never saved: route searches and suggestions. */
export const unpersistedQueries = ['routeResults', 'routeAutoSuggestions'];
