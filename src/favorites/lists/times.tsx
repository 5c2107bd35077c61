import { Fragment, type ReactElement } from 'react';

export const times = (count: number, element: ReactElement) => (
  <>
    {Array.from({ length: count }, (_, index) => (
      <Fragment key={index}>{element}</Fragment>
    ))}
  </>
);
