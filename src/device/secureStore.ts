import * as SecureStore from 'expo-secure-store';
import { keepInOrder } from './secureStore/order';
import { serviceStorage } from './storage';

// Also readable while the phone is locked, when the system starts the app in the background; never copied to another
// phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStore = keepInOrder(
  {
    getItem: key => SecureStore.getItemAsync(key, options),
    setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
    removeItem: key => SecureStore.deleteItemAsync(key, options),
  },
  serviceStorage,
);
