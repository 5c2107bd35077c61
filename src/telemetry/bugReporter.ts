import { localOrigin } from '@/config/localNetwork';
import { getConfig, getContactFormUrl } from '@/config/remoteConfig';
import { openPage } from '@/device/browser';
import { postToCollector } from '@/utils/postToCollector';
import { getPropertyForLanguage } from '@/utils/translate';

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

/** Who writes, and what the app knows of itself. */
export const getReporter = () => ({ user, attributes });

let openOwnForm: (() => void) | undefined;

/** Phones draw a form themselves where they can send what is written there; the returned function takes it back. */
export const offerForm = (open: () => void) => {
  openOwnForm = open;
  return () => {
    if (openOwnForm === open) openOwnForm = undefined;
  };
};

const openContactForm = async () => {
  const address = getPropertyForLanguage(getContactFormUrl(getConfig()));
  if (address) await openPage(address);
};

/** Asks for a bug report or feedback on a form of the service, which first hears who is asked. */
export const show = async (colourTheme: 'dark' | 'light') => {
  const origin = localOrigin();
  if (!origin) return openOwnForm ? openOwnForm() : openContactForm();
  if (!setup) return;
  const { header, language } = setup;
  await postToCollector('bug-reports', { call: 'show', header, colourTheme, user, attributes });
  await openPage(`${origin}/survey/forms/feedback?language=${language}`);
};
