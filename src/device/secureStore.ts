import * as SecureStore from 'expo-secure-store';
import { keepInOrder } from './secureStore/order';
import { serviceStorage } from './storage';

// The system may wake the app in a pocket, while the phone is locked. Copies on other phones are of no use.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStore = keepInOrder(
  {
    getItem: key => SecureStore.getItemAsync(key, options),
    setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
    removeItem: key => SecureStore.deleteItemAsync(key, options),
  },
  serviceStorage,
);
