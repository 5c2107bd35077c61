import type { CommandAnswer, CommandInput, CommandName } from '../server/control/commands';

/** Changes the local network during a test: `await control('clock', { now: '2027-01-05T08:00+01:00', rate: 0 })`. */
export type Control = <Name extends CommandName>(
  name: Name,
  input?: CommandInput<Name>,
) => Promise<CommandAnswer<Name>>;

export const connectControl =
  (network: string): Control =>
  async (name, input) => {
    const answer = await fetch(`${network}/control/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(input ?? {}),
    });
    if (!answer.ok) throw new Error(`${name}: ${await answer.text()}`);
    return answer.json();
  };
