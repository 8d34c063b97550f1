import { type APIRequestContext, expect } from '@playwright/test';
import type { Guest } from './support';

type Stay = { folioId: string; hotel: string; room: string; phase: string; keyCode: string };

/** The stays that the hotels know of a guest. */
export async function readStays(request: APIRequestContext, { memberId }: Guest): Promise<Stay[]> {
  return (await request.get(`/front-desk/stays?member=${memberId}`)).json();
}

export async function readStay(request: APIRequestContext, guest: Guest, hotel: string) {
  const stay = (await readStays(request, guest)).find((one) => one.hotel === hotel);
  if (!stay) throw new Error(`${guest.name} has no stay at ${hotel}`);
  return stay;
}

/** Changes a guest's stay as the hotel's staff would; the sandbox's page of the front desk shows what can be. */
export async function changeStay(
  request: APIRequestContext,
  guest: Guest,
  hotel: string,
  changes: Record<string, string | boolean>,
) {
  const { folioId } = await readStay(request, guest, hotel);
  const response = await request.post(`/front-desk/stays/${folioId}`, { data: changes });
  expect(response.ok()).toBe(true);
}
