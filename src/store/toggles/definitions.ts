export interface FeatureToggle {
  id: string;
  devAlphaEnabled: boolean;
  betaProdEnabled: boolean;
}

export interface LegacyFeatureToggle {
  id: string;
  /** The name in the developer settings. */
  label: string;
  enabledLocally: boolean;
  enabledRemotely: boolean;
}

export const toggleDefinitions = {
  digital_travel: { id: 'digital_travel', devAlphaEnabled: true, betaProdEnabled: false },
  digital_travel_boarding_stop: {
    id: 'digital_travel_boarding_stop',
    devAlphaEnabled: false,
    betaProdEnabled: false,
  },
  digital_travel_ride_screen: {
    id: 'digital_travel_ride_screen',
    devAlphaEnabled: true,
    betaProdEnabled: false,
  },
  digital_travel_stop_screen: {
    id: 'digital_travel_stop_screen',
    devAlphaEnabled: true,
    betaProdEnabled: false,
  },
  digital_travel_revision_notification: {
    id: 'digital_travel_revision_notification',
    devAlphaEnabled: false,
    betaProdEnabled: false,
  },
  digital_travel_send_location: {
    id: 'digital_travel_send_location',
    devAlphaEnabled: true,
    betaProdEnabled: false,
  },
  tolvia: { id: 'tolvia', devAlphaEnabled: true, betaProdEnabled: false },
  saldochecker: { id: 'saldochecker', devAlphaEnabled: true, betaProdEnabled: false },
  pivex_nfc_errors_to_sentry: {
    id: 'pivex_nfc_errors_to_sentry',
    devAlphaEnabled: true,
    betaProdEnabled: false,
  },
  contact_form: { id: 'contact_form', devAlphaEnabled: true, betaProdEnabled: false },
  home_widgets: { id: 'home_widgets', devAlphaEnabled: true, betaProdEnabled: false },
  home_widget_passages: { id: 'home_widget_passages', devAlphaEnabled: true, betaProdEnabled: true },
  home_widgets_suggestions: { id: 'home_widgets_suggestions', devAlphaEnabled: true, betaProdEnabled: true },
  digital_travel_widget: { id: 'digital_travel_widget', devAlphaEnabled: true, betaProdEnabled: false },
  frontend_line_sorting: { id: 'frontend_line_sorting', devAlphaEnabled: false, betaProdEnabled: false },
  enable_abt_contracts: { id: 'enable_abt_contracts', devAlphaEnabled: false, betaProdEnabled: false },
  ritcontext_tickets: { id: 'ritcontext_tickets', devAlphaEnabled: false, betaProdEnabled: false },
} as const satisfies Record<string, FeatureToggle>;

export const legacyToggles = {
  show_departure_debug_view: {
    id: 'show_departure_debug_view',
    label: 'feature_toggle_show_departure_debug_view',
    enabledLocally: false,
    enabledRemotely: false,
  },
  mopinion: {
    id: 'mopinion',
    label: 'feature_toggle_mopinion',
    enabledLocally: true,
    enabledRemotely: false,
  },
  airship: { id: 'airship', label: 'feature_toggle_airship', enabledLocally: true, enabledRemotely: false },
  airship_inbox: {
    id: 'airship_inbox',
    label: 'feature_toggle_airship_inbox',
    enabledLocally: true,
    enabledRemotely: false,
  },
  threeds2: {
    id: 'threeds2',
    label: 'feature_toggle_threeds2',
    enabledLocally: false,
    enabledRemotely: false,
  },
  stop_notification: {
    id: 'stop_notification',
    label: 'feature_toggle_stop_notification',
    enabledLocally: true,
    enabledRemotely: false,
  },
  linking_payment_methods_free: {
    id: 'linking_payment_methods_free',
    label: 'feature_toggle_linking_payment_methods_free',
    enabledLocally: false,
    enabledRemotely: false,
  },
  nfc_scan: { id: 'nfc_scan', label: 'feature_nfc_scan', enabledLocally: true, enabledRemotely: false },
  transfer_products: {
    id: 'transfer_products',
    label: 'feature_transfer_products',
    enabledLocally: true,
    enabledRemotely: false,
  },
  bff_token_refresh: {
    id: 'bff_token_refresh',
    label: 'feature_bff_token_refresh',
    enabledLocally: true,
    enabledRemotely: false,
  },
  show_update_banner: {
    id: 'show_update_banner',
    label: 'feature_show_update_banner',
    enabledLocally: true,
    enabledRemotely: false,
  },
  show_announcement_popups: {
    id: 'show_announcement_popups',
    label: 'feature_show_announcement_popups',
    enabledLocally: true,
    enabledRemotely: false,
  },
} as const satisfies Record<string, LegacyFeatureToggle>;

export type FeatureToggleId = keyof typeof toggleDefinitions;
export type LegacyFeatureToggleId = keyof typeof legacyToggles;
