import { readFileSync } from 'node:fs';
import { parse, type Font, type Glyph } from 'opentype.js';
import { bytes, message, number, signed, text } from './protobuf';

/** The font size in pixels; the map scales the glyphs. */
const SIZE = 24;
/** In pixels around each glyph, for its distance field. */
const MARGIN = 3;
/** The range of the distance field in pixels, and the part of it outside the outline. */
const REACH = 8;
const OUTSIDE = 0.25;

const FILES: Record<string, string> = {
  'OpenSans-Regular': '@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf',
  'OpenSans-SemiBold': '@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf',
};

const fonts = new Map<string, Font>();

/**
 * 256 glyphs of a font, from `start` on, in the format of MapLibre: signed distance fields, in which the brightness
 * is the distance from the outline. Undefined for other fonts than the map's.
 */
export const drawGlyphs = (name: string, start: number): Uint8Array | undefined => {
  if (!Object.hasOwn(FILES, name)) return undefined;
  const font = fonts.get(name) ?? open(name);
  const glyphs = Array.from({ length: 256 }, (_, i) => start + i)
    .filter(code => font.charToGlyphIndex(String.fromCodePoint(code)) > 0)
    .map(code => message(3, drawGlyph(font, code)));
  return message(1, [text(1, name), text(2, `${start}-${start + 255}`), ...glyphs]);
};

const open = (name: string): Font => {
  const file = readFileSync(require.resolve(FILES[name]!));
  const font = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
  fonts.set(name, font);
  return font;
};

const drawGlyph = (font: Font, code: number): Uint8Array[] => {
  const glyph = font.charToGlyph(String.fromCodePoint(code));
  const scale = SIZE / font.unitsPerEm;
  const advance = Math.round((glyph.advanceWidth ?? 0) * scale);
  const sides = outline(glyph);
  const xs = sides.flatMap(([ax, , bx]) => [ax, bx]);
  const ys = sides.flatMap(([, ay, , by]) => [ay, by]);
  const left = sides.length ? Math.floor(Math.min(...xs)) : 0;
  const top = sides.length ? Math.floor(Math.min(...ys)) : 0;
  const width = sides.length ? Math.ceil(Math.max(...xs)) - left : 0;
  const height = sides.length ? Math.ceil(Math.max(...ys)) - top : 0;
  return [
    number(1, code),
    ...(sides.length ? [bytes(2, field(sides, left, top, width, height))] : []),
    number(3, width),
    number(4, height),
    signed(5, left),
    signed(6, -top - Math.round(font.ascender * scale)),
    number(7, advance),
  ];
};

/** A line segment from x, y to x, y. */
type Side = [ax: number, ay: number, bx: number, by: number];

const outline = (glyph: Glyph): Side[] => {
  const sides: Side[] = [];
  let [x, y, startX, startY] = [0, 0, 0, 0];
  const lineTo = (toX: number, toY: number) => {
    if (toX !== x || toY !== y) sides.push([x, y, toX, toY]);
    [x, y] = [toX, toY];
  };
  for (const command of glyph.getPath(0, 0, SIZE).commands) {
    if (command.type === 'M') [x, y, startX, startY] = [command.x, command.y, command.x, command.y];
    else if (command.type === 'L') lineTo(command.x, command.y);
    else if (command.type === 'Z') lineTo(startX, startY);
    else if (command.type === 'Q') {
      const [fromX, fromY] = [x, y];
      for (let t = 0.25; t <= 1; t += 0.25) {
        const rest = 1 - t;
        lineTo(
          rest * rest * fromX + 2 * rest * t * command.x1 + t * t * command.x,
          rest * rest * fromY + 2 * rest * t * command.y1 + t * t * command.y,
        );
      }
    }
  }
  return sides;
};

const field = (sides: Side[], left: number, top: number, width: number, height: number): Uint8Array => {
  const columns = width + 2 * MARGIN;
  const picture = new Uint8Array(columns * (height + 2 * MARGIN));
  return picture.map((_, i) => {
    const x = left - MARGIN + (i % columns) + 0.5;
    const y = top - MARGIN + Math.floor(i / columns) + 0.5;
    const outside = isInside(x, y, sides) ? -gap(x, y, sides) : gap(x, y, sides);
    return Math.min(255, Math.max(0, Math.round(255 * (1 - OUTSIDE - outside / REACH))));
  });
};

const gap = (x: number, y: number, sides: Side[]): number => {
  let least = Infinity;
  for (const [ax, ay, bx, by] of sides) {
    const [dx, dy] = [bx - ax, by - ay];
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy)));
    least = Math.min(least, (x - ax - along * dx) ** 2 + (y - ay - along * dy) ** 2);
  }
  return Math.sqrt(least);
};

/** By the winding number, so that overlapping parts of a glyph are filled. */
const isInside = (x: number, y: number, sides: Side[]): boolean => {
  let turns = 0;
  for (const [ax, ay, bx, by] of sides) {
    if (ay > y === by > y || x >= ax + ((y - ay) / (by - ay)) * (bx - ax)) continue;
    turns += by > ay ? 1 : -1;
  }
  return turns !== 0;
};
