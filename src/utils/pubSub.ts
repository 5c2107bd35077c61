/** The payload of each topic, declared where the topic is published. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by declaration merging
export interface Topics {}
type Topic = keyof Topics;
type Callback<T extends Topic> = (topic: T, data: Topics[T]) => void;

const subscribers = new Map<string, { topic: Topic; callback: Callback<Topic> }>();
let lastToken = 0;

export const subscribe = <T extends Topic>(topic: T, callback: Callback<T>): string => {
  lastToken += 1;
  const token = `subscriber-${lastToken}`;
  subscribers.set(token, { topic, callback: callback as Callback<Topic> });
  return token;
};

export const unsubscribe = (token: string) => {
  subscribers.delete(token);
};

export const publish = <T extends Topic>(topic: T, data: Topics[T]) => {
  for (const subscriber of [...subscribers.values()].filter(each => each.topic === topic)) {
    try {
      subscriber.callback(topic, data);
    } catch (error) {
      // An error in one subscriber must not affect the publisher or the other subscribers.
      console.error(error);
    }
  }
};
