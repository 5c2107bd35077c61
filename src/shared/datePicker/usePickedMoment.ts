import { startOfMinute } from 'date-fns';
import { useState } from 'react';

/** How the moment was picked: some screens say "Now" in place of a time. */
export type Visualisation = 'date' | 'now' | 'tomorrow';

// `isPast` is set when the moment is picked, so that "Now" does not expire while the dialog stays open.
const pick = (date: Date, visualisation: Visualisation) => ({
  date,
  visualisation,
  isPast: date < startOfMinute(new Date()),
});

type Picked = ReturnType<typeof pick>;

const catchUp = (picked: Picked) => (picked.date < new Date() ? pick(new Date(), 'date') : picked);

/** The moment of a dialog: follows the caller's and begins no earlier than now each time the dialog opens. */
export const usePickedMoment = (initialDate: Date, visible: boolean) => {
  const [picked, setPicked] = useState(() => pick(initialDate, 'date'));
  const [known, setKnown] = useState({ time: initialDate.getTime(), visible: false });
  const time = initialDate.getTime();

  if (time !== known.time || visible !== known.visible) {
    const followed = time === known.time ? picked : pick(initialDate, picked.visualisation);
    setKnown({ time, visible });
    setPicked(visible && !known.visible ? catchUp(followed) : followed);
  }

  const change = (date: Date, visualisation: Visualisation) => setPicked(pick(date, visualisation));
  return [picked, change] as const;
};
