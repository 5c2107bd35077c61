import type { Map as MapLibre } from 'maplibre-gl';
import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { createLogger } from '@/utils/logger';
import { createMap } from './browser/createMap';
import { mapDocument } from './browser/mapDocument';
import { MapContext } from './browser/Pin';
import { renewWhenTaken } from './browser/renewWhenTaken';
import { Unavailable } from './browser/Unavailable';
import { walkPins } from './browser/walkPins';
import type { CanvasHandle, MapCanvasProps, View } from './canvasTypes';
import { BUILDINGS_FROM_ZOOM } from './style/groundStyle';
import { useMapLook } from './style/useMapLook';

export { Pin } from './browser/Pin';

const logger = createLogger('Map');

const viewOf = (map: MapLibre): View => {
  const [[west, south], [east, north]] = map.getBounds().toArray();
  return { bounds: [west, south, east, north], zoom: map.getZoom() };
};

/** The map in a browser. It always faces north, so it has no compass. */
export const MapCanvas = ({
  ref,
  firstBounds,
  drawings,
  isZoomEnabled,
  onMove,
  onRest,
  onDrag,
  onPress,
  children,
}: MapCanvasProps) => {
  const { palette, language } = useMapLook();
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<MapLibre>();
  const [edition, setEdition] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const [hasBuildings, setBuildings] = useState(false);

  const document = useMemo(
    () => mapDocument({ palette, language, drawings, hasBuildings }),
    [palette, language, drawings, hasBuildings],
  );

  const seen = useRef(firstBounds);
  const begin = useEffectEvent((element: HTMLElement) =>
    createMap({ container: element, style: document, bounds: seen.current }),
  );
  const move = useEffectEvent((view: View) => onMove(view));
  const rest = useEffectEvent((view: View) => {
    if (container.current?.clientWidth) seen.current = view.bounds;
    onRest(view);
  });
  const drag = useEffectEvent(() => onDrag());
  const press = useEffectEvent(() => onPress());

  useEffect(() => {
    if (hasFailed) return;
    let isGone = false;
    let created: MapLibre | undefined;
    begin(container.current!)
      .then(result => {
        if (isGone) return result.remove();
        created = result;
        setMap(result);
      })
      .catch((error: unknown) => {
        logger.warn('The map cannot be shown', error);
        if (!isGone) setFailed(true);
      });
    return () => {
      isGone = true;
      created?.remove();
      setMap(undefined);
    };
    // A new `edition` needs a new map.
  }, [hasFailed, edition]);

  useEffect(() => map && renewWhenTaken(map, () => setEdition(last => last + 1)), [map]);

  useEffect(() => {
    map?.setStyle(document, { validate: false });
  }, [map, document]);

  useEffect(() => {
    if (!map) return;
    map.on('move', () => move(viewOf(map)));
    map.on('moveend', () => rest(viewOf(map)));
    // `originalEvent` is only set for movements by the user.
    map.on('movestart', ({ originalEvent }) => originalEvent && drag());
    map.on('wheel', () => drag());
    map.on('click', ({ originalEvent }) => originalEvent.target === map.getCanvas() && press());
    // Buildings are loaded after the streets, which they would delay.
    map.on('idle', () => map.getZoom() >= BUILDINGS_FROM_ZOOM && setBuildings(true));
    map.once('render', () => {
      move(viewOf(map));
      rest(viewOf(map));
    });
    map.triggerRepaint();
    return walkPins(map.getCanvasContainer());
  }, [map]);

  useEffect(() => {
    if (!map) return;
    for (const gesture of [map.scrollZoom, map.touchZoomRotate, map.doubleClickZoom]) {
      if (isZoomEnabled) gesture.enable();
      else gesture.disable();
    }
  }, [map, isZoomEnabled]);

  useImperativeHandle<CanvasHandle | null, CanvasHandle | null>(
    ref,
    () =>
      map
        ? {
            show: (bounds, { padding, animated }) => {
              map.fitBounds(bounds, { padding, linear: true, duration: animated ? 500 : 0 });
            },
          }
        : null,
    [map],
  );

  if (hasFailed) return <Unavailable onRetry={() => setFailed(false)} />;
  return (
    <div ref={container} style={{ position: 'absolute', inset: 0, backgroundColor: palette.land }}>
      {map && createPortal(<MapContext value={map}>{children}</MapContext>, map.getCanvasContainer())}
    </div>
  );
};
