/** Sets a script engine's clock ahead by this many milliseconds. Used in browsers, too, so it can't refer to anything else. */
export const moveClock = (ahead: number) => {
  const machine = Date;
  const now = () => machine.now() + ahead;
  globalThis.Date = new Proxy(machine, {
    construct: (target, given, type) => Reflect.construct(target, given.length ? given : [now()], type),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
};
