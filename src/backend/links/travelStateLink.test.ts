import { ApolloLink, execute, Observable } from '@apollo/client/core';
import { RegisterBoardingEventDocument, TravelStateDocument } from '../graphqlOperations';
import { travelStateLink } from './travelStateLink';

/** Resolves the requests one by one. */
const answers: ((qrCode: string) => void)[] = [];
const server = new ApolloLink(
  () =>
    new Observable(observer => {
      answers.push(qrCode => {
        observer.next({ data: { qrCode } });
        observer.complete();
      });
    }),
);
const link = ApolloLink.from([travelStateLink, server]);

test('a slow answer from before a boarding is not taken for the present', async () => {
  const heard = jest.fn();
  execute(link, { query: TravelStateDocument }).subscribe(({ data }) => heard(data?.qrCode));
  execute(link, { query: RegisterBoardingEventDocument }).subscribe(() => undefined);
  const [answerSlow, answerBoarding] = answers;
  answerBoarding!('new');
  answerSlow!('old');
  expect(heard).not.toHaveBeenCalled();
  answers[2]!('new');
  await new Promise(setImmediate);
  expect(heard.mock.calls).toEqual([['new']]);
});
