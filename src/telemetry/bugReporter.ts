import { collect } from './services/collect';

interface Setup {
  token: string;
  language: string;
  header: string;
}

let setup: Setup | undefined;
const attributes: Record<string, string> = {};
let user: { email: string; name: string } | undefined;

/** Opens only when the app asks; it greets nobody and reports no crashes. */
export const start = (given: Setup) => {
  if (given.token) setup = given;
};

export const setUserAttribute = (key: string, value: string) => {
  attributes[key] = value;
};

export const identifyUser = (email: string, name: string) => {
  user = { email, name };
};

export const logOutUser = () => {
  user = undefined;
};

/** Asks for a bug report or feedback. In a browser its own question stands for the service's form. */
export const show = async (colourTheme: 'dark' | 'light') => {
  if (!setup) return;
  const text = globalThis.prompt?.(setup.header);
  if (text) await collect('bug-reports', { text, colourTheme, language: setup.language, user, attributes });
};
