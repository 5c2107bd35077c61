export interface StoreVersion {
  version: string;
  /** The app's page in the store. */
  url: string;
}
