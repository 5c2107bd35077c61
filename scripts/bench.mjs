import { firstAtHome, firstDepartures, firstOfTheBusiest, refreshedBoard } from './bench/departures.mjs';
import { idleTickets } from './bench/idle.mjs';
import { plannedJourney } from './bench/planner.mjs';
import { ticketCode } from './bench/ticketCode.mjs';
import { timetable } from './bench/timetable.mjs';
import { openBench } from './lib/bench.mjs';
import { build } from '../tools/build.mjs';
import { prepare } from './lib/setup.mjs';

await prepare();
// `WEB_ROOT` can name another build.
if (!process.env.WEB_ROOT) {
  console.log('Building the app …');
  await build('web');
}

const bench = await openBench();
try {
  for (const work of [
    firstDepartures,
    firstOfTheBusiest,
    firstAtHome,
    refreshedBoard,
    timetable,
    plannedJourney,
    ticketCode,
    idleTickets,
  ]) {
    const figures = await bench.measure(work);
    for (const [name, value] of Object.entries(figures))
      console.log(`${value.toFixed(0).padStart(7)}  ${name}`);
  }
} finally {
  await bench.close();
}
