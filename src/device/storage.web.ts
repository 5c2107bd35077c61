import { createPageStore, page, tab } from './storage/pageStore';
import { joinStores } from './storage/stores';

export const serviceStorage = createPageStore('services');

export const { MMKVStorage, mmkvStorage, earlierStorage } = joinStores({
  app: createPageStore('store'),
  services: serviceStorage,
  earlier: {
    getItem: async key => page.getItem(`earlier/${key}`),
    removeItem: async key => page.removeItem(`earlier/${key}`),
  },
});

export const tabStorage = createPageStore('tab', tab);
