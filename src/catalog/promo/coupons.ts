import { api } from '@/api/api';
import { bodyOrNull } from '@/api/httpClient';
import { storedState } from '@/state/storedState';

/** A shop's offer. */
export type PartnerCoupon = {
  coupon_id: number;
  partner_id: number;
  description?: string | null;
  coupon_code?: string | null;
  offer_url?: string | null;
  /** The first one is the offer's picture. */
  icons?: { uri: string }[];
};

/** Resolves to the offers of one shop, or of all shops without an id. Null after a failure. */
export async function getCoupons(partner_id?: number, signal?: AbortSignal): Promise<PartnerCoupon[] | null> {
  const params = { partner_id };
  const body = await bodyOrNull(api.get<{ items?: PartnerCoupon[] } | null>('partners/coupons', { params, signal }));
  return Array.isArray(body?.items) ? body.items.filter(Boolean) : null;
}

/** The number of offers that the user hasn't seen yet. */
export const newCoupons = storedState<number>('AmountOfNewCoupons');
const lastCount = storedState<number>('LastResponseCoupons');

/** Compares the number of offers with the last one: the additional ones are new. */
export async function countCoupons(count: number): Promise<void> {
  const last = await lastCount.read();
  if (!last) await newCoupons.change((now) => count || (now ?? 0));
  else if (count > last) await newCoupons.change((now) => (now ?? 0) + count - last);
  await lastCount.change(() => count);
}
