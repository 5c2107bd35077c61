/** What the phones' script engine, Hermes, lacks and some version of Node has. */
const lacking = `
  Array.fromAsync
  Array.prototype.toSorted
  ArrayBuffer.prototype.resize
  ArrayBuffer.prototype.transfer
  Atomics
  DisposableStack
  FinalizationRegistry
  Float16Array
  Intl.DateTimeFormat.prototype.formatRange
  Intl.DateTimeFormat.prototype.formatRangeToParts
  Intl.DisplayNames
  Intl.DurationFormat
  Intl.ListFormat
  Intl.Locale
  Intl.NumberFormat.prototype.formatRange
  Intl.NumberFormat.prototype.formatRangeToParts
  Intl.PluralRules
  Intl.RelativeTimeFormat
  Intl.Segmenter
  Intl.supportedValuesOf
  Iterator
  Map.groupBy
  Map.prototype.getOrInsert
  Math.sumPrecise
  Object.groupBy
  RegExp.escape
  SharedArrayBuffer
  Temporal
  TypedArray.prototype.toReversed
  TypedArray.prototype.toSorted
  TypedArray.prototype.with
  Uint8Array.fromBase64
  Uint8Array.prototype.toBase64
  WebAssembly
`;

/** A script that takes them away from the global scope in which it runs. */
exports.withoutThem = `{
  const TypedArray = Object.getPrototypeOf(Int8Array);
  ${lacking
    .trim()
    .split(/\s+/)
    .map(name => `delete ${name.includes('.') ? name : `globalThis.${name}`};`)
    .join('\n')}
  // The functions of iterators, such as \`map\`.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  for (const name of Object.getOwnPropertyNames(iterator)) delete iterator[name];
}`;
