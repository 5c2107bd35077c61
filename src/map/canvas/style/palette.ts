/** Muted colours in both themes, so that lines, stops and vehicles stand out. */
const light = {
  land: '#f5f3ee',
  town: '#efece6',
  works: '#ebe8e4',
  square: '#f8f4ea',
  park: '#d9ead0',
  wood: '#cfe3c6',
  water: '#b7d9ea',
  building: '#e6e1d9',
  wall: '#d9d3c9',
  path: '#fbfaf7',
  street: '#ffffff',
  mainStreet: '#ffffff',
  boulevard: '#ffffff',
  motorway: '#f6dfb8',
  edge: '#ddd7cd',
  /** For zoom levels at which streets are too thin for an edge. */
  farStreet: '#ddd6c9',
  rail: '#b9b7b4',
  ink: '#5b6167',
  placeInk: '#2b3034',
  halo: '#fbfaf7',
  greenInk: '#55805a',
  waterInk: '#4c88a8',
  cordCasing: '#ffffff',
  pearl: '#ffffff',
  circle: '#007aff',
  alert: '#d91712',
};

export type MapPalette = typeof light;

/** Darker than the panels and buttons above the map. */
const dark: MapPalette = {
  land: '#121517',
  town: '#1a1e21',
  works: '#1d2225',
  square: '#1f2326',
  park: '#1a3022',
  wood: '#182c1f',
  water: '#13384b',
  building: '#1d2124',
  wall: '#262b2f',
  path: '#23282c',
  street: '#2b3137',
  mainStreet: '#363e45',
  boulevard: '#3f4850',
  motorway: '#4f4b37',
  edge: '#0f1214',
  farStreet: '#39424a',
  rail: '#4a545c',
  ink: '#9ba5ad',
  placeInk: '#dfe4e8',
  halo: '#121517',
  greenInk: '#7ba387',
  waterInk: '#6a9bb5',
  cordCasing: '#98a2aa',
  pearl: '#ffffff',
  circle: '#5aa9ff',
  alert: '#ff5a4f',
};

export const paletteOf = (theme: string): MapPalette => (theme === 'dark' ? dark : light);
