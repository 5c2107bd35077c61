import type { Detour, DetourV2 } from '@/backend/graphqlOperations';
import { plainText } from '@/shared/plainText';
import { getPropertyForLanguage } from '@/utils/translate';
import { isV2, spokenDates, titleOf } from '../cards/detourTexts';

export const getHeaderAccessibilityLabel = (detour: Detour | DetourV2) => {
  if (isV2(detour)) return `${titleOf(detour)} ${spokenDates(detour, ', ')}`;
  const dates = getPropertyForLanguage(detour.dateBadgeAccessible) || '';
  return `${titleOf(detour)} ${dates} ${plainText(getPropertyForLanguage(detour.detourDescription))}`;
};
