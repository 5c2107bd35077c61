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

/** Only opens its form on request; crash reports are sent by another service. */
export const start = (given: Setup) => {
  if (given.token) setup = given;
};

export const setUserAttribute = (key: string, value: string) => {
  attributes[key] = value;
};

export const removeUserAttribute = (key: string) => {
  delete attributes[key];
};

export const identifyUser = (email: string, name: string) => {
  user = { email, name };
};

export const logOutUser = () => {
  user = undefined;
};

/** The user and the attributes that are sent with a report. */
export const getReporter = () => ({ user, attributes });

let openOwnForm: (() => void) | undefined;

/** Registers the app's own form, for phones, where the service has none. Returns the function that unregisters it. */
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

/** Opens the form for a bug report or feedback, after telling the service who the user is. */
export const show = async (colourTheme: 'dark' | 'light') => {
  const origin = localOrigin();
  // The service only starts with consent for analytics.
  if (!origin || !setup) return openOwnForm ? openOwnForm() : openContactForm();
  const { header, language } = setup;
  await postToCollector('bug-reports', { call: 'show', header, colourTheme, user, attributes });
  await openPage(`${origin}/survey/forms/feedback?language=${language}`);
};
