/*
 * Holds the look of each hotel, keyed by code, for the scenes that draw them; the code type is
 * derived from the table, so the two cannot drift apart.
 */
import type { MoodName } from './parts/moods';
import type { TowerName } from './parts/towers';

/** What tells one hotel from another: its tower, its colour and the hour at which it is shown. */
interface HotelLook {
  readonly name: string;
  readonly tower: TowerName;
  readonly colour: string;
  readonly mood: MoodName;
}

/**
 * Order matters here: exteriors take their seed from it and the content pictures their numbers, so
 * add new hotels at the end. The satisfies clause checks each entry while keeping its exact
 * values.
 */
export const HOTELS = {
  BNH: { name: 'Brennock Hotel', tower: 'brennock', colour: '#d4553f', mood: 'ember' },
  AB: { name: 'Ambrel', tower: 'ambrel', colour: '#2b9ba0', mood: 'aqua' },
  VG: { name: 'Valmora Grand', tower: 'grand', colour: '#a3223f', mood: 'gold' },
  TR: { name: 'Tarrow Hotel', tower: 'tarrow', colour: '#8a53c4', mood: 'violet' },
  MD: { name: 'Meridel Hotel', tower: 'meridel', colour: '#3d6fb5', mood: 'night' },
  VCH: { name: 'Valmora Cirrane Hotel', tower: 'cirrane', colour: '#6d86b8', mood: 'dusk' },
  SERIN: { name: 'Solvane Serin', tower: 'serin', colour: '#9a6a48', mood: 'dawn' },
  LAKEWARD: { name: 'Lakeward', tower: 'lakeward', colour: '#4a8a86', mood: 'day' },
} as const satisfies Record<string, HotelLook>;

export type HotelCode = keyof typeof HOTELS;
