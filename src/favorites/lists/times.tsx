import { Fragment, type ReactElement } from 'react';

/** So many of the same. */
export const times = (count: number, element: ReactElement) => (
  <>
    {Array.from({ length: count }, (_, index) => (
      <Fragment key={index}>{element}</Fragment>
    ))}
  </>
);
