import type { AddressInfo } from 'node:net';
import { createNetwork } from './network';

const port = Number(process.env.PORT ?? 4000);
const host = process.env.HOST ?? 'localhost';

const start = async () => {
  const network = await createNetwork({
    webRoot: process.env.WEB_ROOT ?? 'dist/web',
    metro: process.env.METRO,
    control: process.env.CONTROL === 'true',
  });
  await network.listen({ port, host });
  const address = network.server.address() as AddressInfo;
  console.log(`Ravelo runs at http://${host}:${address.port}`);
};

start().catch((error: NodeJS.ErrnoException) => {
  const busy = error.code === 'EADDRINUSE';
  console.error(busy ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start` : error);
  process.exit(1);
});
