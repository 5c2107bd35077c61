import type { FastifyInstance } from 'fastify';
import type { Company } from '../company';
import { languageFrom, type Language } from '../pages/page';
import { textIn } from '../request';
import { HOUR } from '../world/time';
import { tariffOf, tariffs } from './catalogue';
import { codePicture } from './codePicture';
import { JointRefusal, networks } from './office';
import { writeMoment } from './moments';
import type { JointContract } from './types';

const GATE_CODE_LASTS = 30_000;

interface Asked {
  wallet: string;
  language: Language;
  /** The arguments of the call. */
  body: unknown;
}

const tariffIn = (language: Language, tariffId: number) => {
  const { name, description, article } = tariffOf(tariffId);
  return {
    tariffId,
    name: name[language],
    tariffDescription: description[language],
    available: true,
    travelDuration: 60,
    articles: [article],
  };
};

/** `POST /joint-tickets/<call>`: the server side of the partner's software, with its names and formats. */
export const serveJointTickets = async (app: FastifyInstance, { jointTickets: office }: Company) => {
  const inspected = (wallet: string, contract: JointContract) => {
    const { serialNumber: contractSerialNumber, networkId } = contract;
    const barcode = office.codeOf(wallet, contract);
    switch (networkId) {
      case networks.RV:
        return { contractSerialNumber, raveloInspectionElements: [{ barcode }] };
      case networks.ZERL: {
        const ticket = { 'ticket-number': `Z${contractSerialNumber}`, 'product-id': 'TVZ2' };
        return {
          contractSerialNumber,
          zercInspectionElements: [{ barcode: codePicture(barcode), ...ticket }],
        };
      }
      case networks.WOV:
        return { contractSerialNumber, wovQrCodeInspectionElement: barcode };
      default:
        return { contractSerialNumber };
    }
  };

  const calls: Record<string, (asked: Asked) => unknown> = {
    getServiceList: () => [{ serviceId: 201, name: 'Local network' }],
    connectRemoteUser: ({ wallet }) => office.connect(wallet),
    createRemoteUser: ({ wallet }) => office.create(wallet),

    getTariffList: ({ wallet, language }) => ({
      nbEmptyContracts: office.roomOf(wallet),
      tariffList: tariffs.map(({ tariffId }) => tariffIn(language, tariffId)),
    }),

    updateStatusOrder({ wallet, body }) {
      const { quantity } = body as { quantity?: unknown };
      const { transactionId } = office.order(wallet, textIn(body, 'articleCode'), Number(quantity));
      return { transactionId };
    },

    loadTariff: ({ wallet, body }) => office.load(wallet, textIn(body, 'transactionId')),

    getLoadedTariffList({ wallet, language }) {
      const used = office.inUse(wallet);
      return office.contractsOf(wallet).map(contract => ({
        contractSerialNumber: contract.serialNumber,
        remainingTicket: contract.ridesLeft,
        // The browser simulates the partner's software for Android, which returns this date an hour late.
        endDateUsage: writeMoment(contract.expires + HOUR),
        inUseIndicator: used.includes(contract),
        maximumNumberOfPassenger: 1,
        tariff: tariffIn(language, contract.tariffId),
      }));
    },

    getInUseTariffList: ({ wallet, language }) =>
      office.inUse(wallet).map(({ serialNumber, tariffId, firstValidatedAt, networkId }) => ({
        contractSerialNumber: serialNumber,
        firstValidationDate: writeMoment(firstValidatedAt!),
        eventNetworkId: networkId,
        tariff: tariffIn(language, tariffId),
      })),

    getInspectionTariffList: ({ wallet }) =>
      office.inUse(wallet).map(contract => inspected(wallet, contract)),

    getPublicKeyForNetworkId: ({ body }) =>
      office.publicKeyOf(
        (body as { networkId?: unknown }).networkId === networks.ZERL ? networks.ZERL : networks.RV,
      ),

    createValidation: ({ wallet, body }) =>
      office.validate(wallet, {
        serialNumber: textIn(body, 'contractSerialNumber'),
        networkId: Number((body as { networkId?: unknown }).networkId),
        key: textIn(body, 'key'),
        firstName: textIn(body, 'firstName'),
        lastName: textIn(body, 'lastName'),
        scanned: textIn(body, 'scanned'),
      }),

    getQuveBarcode({ wallet, body }) {
      const serialNumber = textIn(body, 'contractSerialNumber');
      const contract = office.inUse(wallet).find(one => one.serialNumber === serialNumber);
      return contract?.networkId === networks.QUVA ? office.codeOf(wallet, contract, GATE_CODE_LASTS) : '';
    },
  };

  app.post('/joint-tickets/:call', ({ params, body }, reply) => {
    const name = textIn(params, 'call');
    const call = Object.hasOwn(calls, name) ? calls[name] : undefined;
    if (!call) return reply.code(404).send({ error: 'No such call' });
    try {
      const wallet = textIn(body, 'wallet');
      const answer = call({ wallet, language: languageFrom(textIn(body, 'language')), body: body ?? {} });
      return reply.send({ answer: answer ?? null });
    } catch (error) {
      if (!(error instanceof JointRefusal)) throw error;
      return reply.code(409).send({ error: error.message });
    }
  });
};
