import type { AddressInfo } from 'node:net';
import { createNetwork } from './network';

const port = Number(process.env.PORT ?? 4000);
const host = process.env.HOST ?? 'localhost';

interface Opening {
  control: boolean;
  /** Awaited before the server starts to listen. */
  after?: Promise<unknown>;
}

export const open = async ({ control, after }: Opening) => {
  try {
    const webRoot = process.env.WEB_ROOT ?? 'dist/web';
    const [network] = await Promise.all([
      createNetwork({ webRoot, devServer: process.env.DEV_SERVER, control }),
      after,
    ]);
    await network.listen({ port, host });
    const address = network.server.address() as AddressInfo;
    console.log(`Ravelo runs at http://${host}:${address.port}`);
  } catch (error) {
    const isBusy = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    console.error(isBusy ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start` : error);
    process.exit(1);
  }
};
