import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type UnknownAction,
} from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';
import { persistReducer, persistStore } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/es/stateReconciler/autoMergeLevel2';
import { identityReducer, type IdentityState } from '@/account/identity';
import { BluetoothReducer, type BluetoothState } from '@/beacons/store';
import { isDev, shouldPurgeStore } from '@/config/appConstants';
import { WidgetsReducer, type WidgetsState } from '@/marks/widgetsStore';
import { FollowYourRideReducer, type FollowYourRideState } from '@/follow-your-ride/store';
import { LineReducer, type LineState } from '@/line/store';
import { moreReducer, type MoreState } from '@/more/store';
import { ProductsReducer, type ProductsState } from '@/products/store';
import { geofencingReducer, type GeofencingState } from '@/route/geofencingStore';
import { RouteplannerReducer, type RouteplannerState } from '@/route/store';
import { SmartSearch, type SearchState } from '@/search/store';
import { StopReducer, type StopState } from '@/stop/store';
import { ConsentsReducer, type ConsentsState } from '@/store/consents';
import { DeviceReducer, type DeviceState } from '@/store/device';
import { holdStore } from '@/store/holder';
import { preferencesReducer, preferencesSelectors, type PreferencesState } from '@/store/preferences';
import { whatsNewReducer, type WhatsNewState } from '@/store/whatsNew';
import { connectTranslation } from '@/utils/translate';
import { findSavedState } from './saved/findSavedState';
import { stateStorage } from './saved/stateStorage';

/** In the order in which the slices are saved. */
export interface RootState {
  preferences: PreferencesState;
  geofencing: GeofencingState;
  search: SearchState;
  device: DeviceState;
  consents: ConsentsState;
  identity: IdentityState;
  whatsNew: WhatsNewState;
  routeplanner: RouteplannerState;
  more: MoreState;
  products: ProductsState;
  bluetooth: BluetoothState;
  followYourRide: FollowYourRideState;
  stop: StopState;
  line: LineState;
  widgets: WidgetsState;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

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
    migrate: findSavedState,
    blacklist: ['followYourRide'],
    timeout: 0,
  },
  rootReducer,
);

// The toolkit's own way brings 13 KB along that no reducer here needs.
export const store = createStore(reducer, applyMiddleware<AppDispatch>(thunk));

holdStore({
  getState: store.getState,
  dispatch: store.dispatch,
  stopSaving: () => {
    persistor.pause();
    // Changes that still wait for their turn would otherwise be written after the reset.
    void persistor.flush();
  },
});
connectTranslation({
  shouldShowTranslationKeys: () => preferencesSelectors.shouldShowTranslationKeys(store.getState()),
  getCurrentLanguage: () => preferencesSelectors.getCurrentLanguage(store.getState()),
});

/** Restores the saved state at once, then saves every change. */
export const persistor = persistStore(store);

if (isDev && shouldPurgeStore) void persistor.purge();
