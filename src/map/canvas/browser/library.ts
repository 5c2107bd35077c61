import { fontFiles } from '@/shared/fontFiles';

// The only rules that the map needs from the library's style sheet; most of that is for controls which the app has
// itself.
const rules = `
.maplibregl-map{overflow:hidden;position:relative;-webkit-tap-highlight-color:transparent}
.maplibregl-canvas{position:absolute;left:0;top:0}
.maplibregl-canvas:focus-visible{outline-offset:-3px;box-shadow:none}
.maplibregl-canvas-container{cursor:grab;user-select:none;-webkit-user-select:none;touch-action:none}
.maplibregl-canvas-container:active{cursor:grabbing}
.maplibregl-control-container{display:none}
.maplibregl-canvas-container button:focus-visible{outline:3px solid #2f6bff;outline-offset:2px;border-radius:22px;box-shadow:0 0 0 2px #fff}`;

/** The map renders its texts once, so the font must be loaded before. */
const loadLetters = async () => {
  const name = 'OpenSans-SemiBold';
  // With the correct weight, the browser doesn't render synthetic bold.
  const face = new FontFace(name, `url("${fontFiles[name]}")`, { weight: '600' });
  document.fonts.add(await face.load());
};

const load = async () => {
  // Without the font the map uses another one.
  const letters = loadLetters().catch(() => undefined);
  const library = await import('maplibre-gl');
  await letters;
  const style = document.createElement('style');
  style.textContent = rules;
  document.head.append(style);
  return library;
};

let library: ReturnType<typeof load> | undefined;

/** The library is as large as the rest of the app, so it is loaded with the first visible map. */
export const loadLibrary = () => {
  library ??= load().catch((error: unknown) => {
    library = undefined;
    throw error;
  });
  return library;
};
