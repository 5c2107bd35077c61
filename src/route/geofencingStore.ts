import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store';

/** A point near which the traveller is told to get off. */
export interface Geofence {
  id: number;
  type: 'route' | 'stopNotification';
  area: { latitude: number; longitude: number };
  content: { title: string; message: string };
  pushData?: { vehicleNumber: string; tripId: string; lineId: string };
  dateAdded: number;
}

export interface GeofencingState {
  areas: Geofence[];
}

const initialState: GeofencingState = { areas: [] };

export const geofencingReducer = (state = initialState, action: UnknownAction): GeofencingState =>
  action.type === 'BOOT' ? initialState : state;

export const getGeofences = (state: RootState) => state.geofencing.areas;
