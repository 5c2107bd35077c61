import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type UnknownAction,
} from 'redux';
import { thunk } from 'redux-thunk';
import { persistReducer, persistStore } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/es/stateReconciler/autoMergeLevel2';
import { identityActions, identityReducer } from '@/account/identity';
import { BluetoothReducer } from '@/beacons/store';
import { isDev, shouldPurgeStore } from '@/config/appConstants';
import { moreReducer } from '@/content/store';
import { addAppStateListener } from '@/device/appState';
import { LineReducer } from '@/line/store';
import { FollowYourRideReducer } from '@/notifications/stopAlarm';
import { geofencingReducer } from '@/notifications/geofencingStore';
import { RouteplannerReducer } from '@/route/store';
import { SmartSearch } from '@/search/store';
import { ProductsReducer } from '@/shop/store';
import { StopReducer } from '@/stop/store';
import { consentsActions, ConsentsReducer } from '@/store/consents';
import { DeviceReducer } from '@/store/device';
import { preferencesActions, preferencesReducer, preferencesSelectors } from '@/store/preferences';
import type { AppDispatch, RootState } from '@/store/state';
import { setStore } from '@/store/storeRef';
import { whatsNewReducer } from '@/store/whatsNew';
import { connectTranslation } from '@/utils/translate';
import { WidgetsReducer } from '@/widgets/store';
import { findSavedState } from './saved/findSavedState';
import { sanitizeState } from './saved/sanitizeState';
import { changeSaved, stateStorage } from './saved/stateStorage';

/** The slices are saved in this order. */
const rootReducer: Reducer<RootState> = combineReducers({
  preferences: preferencesReducer,
  geofencing: geofencingReducer,
  search: SmartSearch,
  device: DeviceReducer,
  consents: ConsentsReducer,
  identity: identityReducer,
  whatsNew: whatsNewReducer,
  routeplanner: RouteplannerReducer,
  more: moreReducer,
  products: ProductsReducer,
  bluetooth: BluetoothReducer,
  followYourRide: FollowYourRideReducer,
  stop: StopReducer,
  line: LineReducer,
  widgets: WidgetsReducer,
});

const reducer = persistReducer<RootState>(
  {
    key: 'ravelo',
    storage: stateStorage,
    stateReconciler: autoMergeLevel2,
    migrate: async saved =>
      sanitizeState(rootReducer(undefined, { type: 'FIRST' }), await findSavedState(saved)),
    blacklist: ['followYourRide'],
    timeout: 0,
  },
  rootReducer,
);

const signOut = identityActions.logOut();

/** At a sign-out, also removes the account's data that other tabs have saved. */
const signOutSaved: Middleware = () => next => action => {
  if ((action as UnknownAction).type === signOut.type)
    changeSaved('persist:ravelo', saved => rootReducer(saved as RootState, signOut));
  return next(action);
};

/** Saved at once, since travellers may end the app right after them. Other changes are saved when they pause. */
const urgent: unknown[] = [
  preferencesActions.setAppTourCompleted(true),
  consentsActions.addUnsyncedConsents([]),
  consentsActions._setConsents({}),
  signOut,
].map(({ type }) => type);
const saveUrgent: Middleware = () => next => action => {
  const result = next(action);
  if (urgent.includes((action as UnknownAction).type)) void persistor.flush();
  return result;
};

// Redux Toolkit's `configureStore` would add 13 KB for features that aren't used.
export const store = createStore(reducer, applyMiddleware<AppDispatch>(thunk, signOutSaved, saveUrgent));

setStore({
  getState: store.getState,
  dispatch: store.dispatch,
  stopSaving: () => {
    persistor.pause();
    // Else queued changes would be written after the reset.
    void persistor.flush();
  },
});
connectTranslation({
  shouldShowTranslationKeys: () => preferencesSelectors.shouldShowTranslationKeys(store.getState()),
  getCurrentLanguage: () => preferencesSelectors.getCurrentLanguage(store.getState()),
});

/** Restores the stored state immediately, then saves every change. */
export const persistor = persistStore(store);

// In the background, phones stop timers, and may end the app.
addAppStateListener(() => void persistor.flush());

if (isDev && shouldPurgeStore) void persistor.purge();
