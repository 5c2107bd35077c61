// `npm run examples`: where each remarkable stop, line and ride can be seen now, or at a moment given as
// `npm run examples 2027-01-04T09:00+01:00`.
import { createClock, createWorld } from '../server/world';
import { examplesIn } from '../server/world/examples';

const clock = createClock();
clock.stop();
if (process.argv[2]) clock.set(Date.parse(process.argv[2]));
const { stops, lines, rides } = examplesIn(createWorld(undefined, clock));

const none = 'none now';
for (const [name, stop] of Object.entries(stops)) {
  console.log('stop', name.padEnd(26), stop ? `/stop/${stop.id}  ${stop.name.nl}` : none);
}
for (const [name, line] of Object.entries(lines)) {
  const address = line && `/line/${line.entityNumber}/${line.directionCode}/${line.number}`;
  console.log(
    'line',
    name.padEnd(26),
    line ? `${address}  ${line.numberPublic} → ${line.destination.nl}` : none,
  );
}
for (const [name, ride] of Object.entries(rides)) {
  console.log('ride', name.padEnd(26), ride ? `/ride/${ride.line.id}/${ride.id}` : none);
}
