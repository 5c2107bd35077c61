import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Company } from '../company';
import { languageFrom } from '../pages/page';
import { originOf, textIn } from '../request';
import { methods, nameIn, testCards } from './bank';
import { serveBankPage } from './bankPage';

const LINKING = 'link-payment-method';
const JOINTLY = 'tolvia';

const record = (value: unknown) =>
  typeof value === 'object' && value ? (value as Record<string, unknown>) : {};

/** `/adyen/…`: the requests of the app's payment sheet. */
export const serveShop = async (app: FastifyInstance, company: Company) => {
  const { tokens, desk, payments } = company;

  const payerOf = ({ headers }: FastifyRequest) => tokens.accountOf(headers.authorization);
  const refuse = (reply: FastifyReply, status: number, publicCode: string) =>
    reply.code(status).send({ error: { publicCode } });

  app.post('/adyen/:segment/paymentMethods', async (request, reply) => {
    const account = await payerOf(request);
    if (!account) return refuse(reply, 401, 'I-01');
    const { allowedPaymentMethods } = record(request.body);
    const language = languageFrom(textIn(request.body, 'shopperLocale'));
    const isAllowed = (type: string) =>
      Array.isArray(allowedPaymentMethods) && allowedPaymentMethods.includes(type);
    return {
      paymentMethods: methods
        .filter(({ type }) => isAllowed(type))
        .map(({ type, name }) => ({ type, name: nameIn(language, name) })),
      storedPaymentMethods: (account.storedMethods ?? []).map(({ shown }) => ({
        id: shown.id,
        type: 'scheme',
        name: nameIn(language, shown.brandName),
        lastFour: shown.cardNumber?.slice(-4),
      })),
      testCards: testCards.map(({ number, says }) => ({ number, says: says[language] })),
    };
  });

  app.post('/adyen/:segment/payments', async (request, reply) => {
    const account = await payerOf(request);
    if (!account) return refuse(reply, 401, 'I-01');
    const segment = textIn(request.params, 'segment');
    const { amount, paymentMethod, storePaymentMethod, tolviaOrder } = record(request.body);
    const isLinking = segment === LINKING;
    const order = isLinking
      ? undefined
      : desk.find(account, segment === JOINTLY ? textIn(tolviaOrder, 'id') : segment);
    if (!order && !isLinking) return refuse(reply, 404, 'I-03');
    const charge = {
      amount: Number(record(amount).value),
      paymentMethod,
      storePaymentMethod: isLinking || storePaymentMethod === true,
    };
    return payments.charge(account, order, charge, originOf(request)) ?? refuse(reply, 409, 'I-02');
  });

  app.post('/adyen/:segment/payments/details', async (request, reply) => {
    const account = await payerOf(request);
    const outcome = account && payments.outcomeOf(account, textIn(request.body, 'paymentData'));
    return outcome ?? refuse(reply, account ? 404 : 401, 'I-03');
  });

  serveBankPage(app, company);
};
