import { createElement } from 'react';
import { getLogoForPTO } from '../sdk/operators';

/** Empty for an unknown operator. */
export const OperatorLogo = ({ pto, size = 24 }: { pto?: string; size?: number }) => {
  const logo = getLogoForPTO(pto);
  return logo ? createElement(logo, { style: { width: size, height: size } }) : null;
};
