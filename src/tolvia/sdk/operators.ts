import { QUVARounded, RaveloRounded, WOVRounded, ZERLRounded } from '@/shared/moreIcons';
import type { Icon } from '@/shared/icons';
import { t, type TextKey } from '@/utils/translate';

export const ZERL_NETWORK_ID = 1;
export const QUVA_NETWORK_ID = 2;
export const RV_NETWORK_ID = 3;
export const WOV_NETWORK_ID = 4;

interface Operator {
  networkId: number;
  name: () => string;
  color: string;
  Logo: Icon;
  cta: TextKey;
}

/** In the order in which they are offered. */
const operators = {
  RV: {
    networkId: RV_NETWORK_ID,
    name: () => 'Ravelo',
    color: '#ffdd00',
    Logo: RaveloRounded,
    cta: 'tolvia_show_qr_code',
  },
  QUVA: {
    networkId: QUVA_NETWORK_ID,
    name: () => t('quva'),
    color: '#02538A',
    Logo: QUVARounded,
    cta: 'tolvia_show_barcode',
  },
  ZERL: {
    networkId: ZERL_NETWORK_ID,
    name: () => 'ZERL',
    color: '#006AB3',
    Logo: ZERLRounded,
    cta: 'tolvia_show_barcode',
  },
  WOV: {
    networkId: WOV_NETWORK_ID,
    name: () => 'WOV',
    color: '#ff0000',
    Logo: WOVRounded,
    cta: 'tolvia_show_qr_code',
  },
} satisfies Record<string, Operator>;

/** An operator that accepts the joint ticket. */
export type PTO = keyof typeof operators;
export const allPTOs = Object.keys(operators) as PTO[];

const find = (pto?: string): Operator | undefined =>
  pto && Object.hasOwn(operators, pto) ? operators[pto as PTO] : undefined;

export const getPTOForNetworkID = (networkId?: number): PTO | undefined =>
  allPTOs.find(pto => operators[pto].networkId === networkId);
export const getNameForPTO = (pto?: string) => find(pto)?.name();
export const getColorForPTO = (pto?: string) => find(pto)?.color;
/** The colour of the elapsed time. Undefined for Ravelo, whose colour is already used for the remaining time. */
export const getLineColor = (pto?: string) => (pto === 'RV' ? undefined : getColorForPTO(pto));
export const getLogoForPTO = (pto?: string) => find(pto)?.Logo;
export const getActiveCTAForPTO = (pto?: string) => {
  const cta = find(pto)?.cta;
  return cta && t(cta);
};
