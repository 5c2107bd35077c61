import * as SecureStore from 'expo-secure-store';
import { keepInOrder } from './secureStore/order';
import { serviceStorage } from './storage';

export const secureStore = keepInOrder(
  {
    getItem: SecureStore.getItemAsync,
    setItem: SecureStore.setItemAsync,
    removeItem: SecureStore.deleteItemAsync,
  },
  serviceStorage,
);
