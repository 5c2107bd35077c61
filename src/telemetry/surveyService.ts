import { localOrigin } from '@/config/localNetwork';
import { openPage } from '@/device/browser';
import { request } from '@/utils/http';

interface Deployment {
  deploymentId: string;
  /** Asked before a form opens; when it rejects, the form opens. */
  askForConfirmation: (formKey: string) => Promise<boolean>;
  getLanguage: () => string;
}

type Forms = Partial<Record<string, string>>;

let current: (Deployment & { forms?: Promise<Forms> }) | undefined;

/** Enables the forms until the returned function is called. */
export const deploy = (deployment: Deployment) => {
  const deployed = { ...deployment };
  current = deployed;
  return () => {
    if (current === deployed) current = undefined;
  };
};

/** Which form belongs to which event. */
const readForms = async ({ deploymentId }: Deployment): Promise<Forms> => {
  const address = `${localOrigin()}/survey/${encodeURIComponent(deploymentId)}/forms`;
  return JSON.parse((await request(address, { timeout: 10_000 })).text);
};

/** Reports an event, which may open the form that belongs to it. */
export const event = async (name: string) => {
  const deployment = current;
  if (!deployment || !localOrigin()) return;
  deployment.forms ??= readForms(deployment);
  const formKey = await deployment.forms.then(
    forms => forms[name],
    () => {
      // Requested again at the next event.
      deployment.forms = undefined;
    },
  );
  if (!formKey || !(await deployment.askForConfirmation(formKey).catch(() => true))) return;
  const form = encodeURIComponent(formKey);
  await openPage(`${localOrigin()}/survey/forms/${form}?language=${deployment.getLanguage()}`);
};
