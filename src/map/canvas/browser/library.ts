import { fontFiles } from '@/shared/fontFiles';

// The few rules that the map needs of its library's style sheet, most of which is for controls that the app draws itself.
const rules = `
.maplibregl-map{overflow:hidden;position:relative;-webkit-tap-highlight-color:transparent}
.maplibregl-canvas{position:absolute;left:0;top:0}
.maplibregl-canvas:focus-visible{outline-offset:-3px;box-shadow:none}
.maplibregl-canvas-container{cursor:grab;user-select:none;-webkit-user-select:none;touch-action:none}
.maplibregl-canvas-container:active{cursor:grabbing}
.maplibregl-control-container{display:none}
.maplibregl-canvas-container button:focus-visible{outline:3px solid #2f6bff;outline-offset:2px;border-radius:22px;box-shadow:0 0 0 2px #fff}`;

/** The map draws its letters itself, once, so the font has to be there before it begins. */
const loadLetters = async () => {
  const name = 'OpenSans-SemiBold';
  // Told its true weight, the browser does not thicken it.
  const face = new FontFace(name, `url("${fontFiles[name]}")`, { weight: '600' });
  document.fonts.add(await face.load());
};

const load = async () => {
  // Without its letters the map is still a map.
  const letters = loadLetters().catch(() => undefined);
  const library = await import('maplibre-gl');
  await letters;
  const style = document.createElement('style');
  style.textContent = rules;
  document.head.append(style);
  return library;
};

let library: ReturnType<typeof load> | undefined;

/** The map's library is as heavy as the rest of the app, so it comes with the first map that shows. */
export const loadLibrary = () => {
  library ??= load().catch((error: unknown) => {
    library = undefined;
    throw error;
  });
  return library;
};
