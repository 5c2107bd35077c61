import { machine, onIPhone } from './machine';
import { doingNothing, nothing } from './nothing';
import { allViews, onRender, sendEvent, walk, WIDTH, type View } from './views';

/** West, south, east and north. */
type Area = [number, number, number, number];

interface Camera {
  initialViewState: { bounds: Area };
}

/** The areas that the maps show, by the tags of their cameras. */
const areas = new Map<number, Area>();

/** All maps with their cameras, also those of screens below others. */
const maps = () => {
  const found: { map: View; camera: View }[] = [];
  walk(allViews(), (view, parents) => {
    const map = parents.find(({ name }) => name.endsWith('MapView'));
    if (map && view.name === 'MLRNCamera') found.push({ map, camera: view });
  });
  return found;
};

const show = (tag: number, area: Area) => {
  const shown = maps().find(({ camera }) => camera.tag === tag);
  if (!shown) return;
  areas.set(tag, area);
  const [west, south, east, north] = area;
  const center = [(west + east) / 2, (south + north) / 2];
  // At zoom 0, the world is 512 points wide.
  const zoom = Math.log2((360 * WIDTH) / 512 / (east - west));
  sendEvent(shown.map, 'topRegionDidChange', { bounds: area, center, zoom, userInteraction: false });
};

/** A new map loads its style, and shows the area that its camera begins with. */
onRender(() => {
  for (const { map, camera } of maps()) {
    if (areas.has(camera.tag)) continue;
    show(camera.tag, (camera.props as unknown as Camera).initialViewState.bounds);
    sendEvent(map, 'topDidFinishLoadingStyle');
  }
});

/** The areas that all maps show, the lowest screen's first. */
export const readMaps = () => maps().map(({ camera }) => areas.get(camera.tag));

/** Maps draw nothing, but know which area they show. */
export const mapModules = {
  MLRNCameraModule: {
    setStop: async (tag: number, { bounds }: { bounds: Area }) => machine.wait(0, () => show(tag, bounds)),
  },
  MLRNGeoJSONSourceModule: {},
  MLRNImagesModule: onIPhone({}),
  MLRNLocationModule: {},
  MLRNLogModule: { onLog: () => ({ remove: nothing }), ...doingNothing('setLogLevel') },
  MLRNMapViewModule: {},
  MLRNNetworkModule: {},
  MLRNOfflineModule: {},
  MLRNStaticMapModule: {},
  MLRNTransformRequestModule: {},
  MLRNVectorSourceModule: {},
};
