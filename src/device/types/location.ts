export interface Position {
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy?: number;
}

export interface WatchOptions {
  /** Minimum distance in metres between two positions. */
  distance?: number;
  /** Continues in the background; Android then shows this notification. */
  inBackground?: { title: string; body: string };
}
