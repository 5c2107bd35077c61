export interface Position {
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy?: number;
}

export interface WatchOptions {
  /** Metres to move before the next position is told. */
  distance?: number;
  /** Goes on while the app is in the background; Android shows this notification meanwhile. */
  inBackground?: { title: string; body: string };
}
