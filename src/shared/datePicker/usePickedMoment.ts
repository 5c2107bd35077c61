import { startOfMinute } from 'date-fns';
import { useState } from 'react';

/** How the moment was chosen: some screens then show "Now" instead of a time. */
export type Visualisation = 'date' | 'now' | 'tomorrow';

// `isPast` is calculated when the moment is chosen, so that "Now" doesn't expire while the dialog is open.
const pick = (date: Date, visualisation: Visualisation) => ({
  date,
  visualisation,
  isPast: date < startOfMinute(new Date()),
});

type Picked = ReturnType<typeof pick>;

const catchUp = (picked: Picked) => (picked.date < new Date() ? pick(new Date(), 'date') : picked);

/** The dialog's moment. Reset to the caller's each time the dialog opens, but at the earliest to now. */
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
