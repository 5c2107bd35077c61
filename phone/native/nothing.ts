/** For what a script asks a phone to do, but no journey can notice. */
export const nothing = () => undefined;

/** Functions that do nothing, by their names; asynchronous if the name says so. */
export const doingNothing = (...names: string[]) =>
  Object.fromEntries(
    names.map(name => [name, name.endsWith('Async') ? () => Promise.resolve(null) : nothing]),
  );
