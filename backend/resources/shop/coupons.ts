import shops from '../../content/shops.json';
import { pictureAddress } from '../../pictures/pictures';
import type { Resource } from '../../resource';

const all = shops.coupons.map(({ icons, ...coupon }) => ({
  ...coupon,
  ...(icons && { icons: icons.map(({ uri }) => ({ uri: pictureAddress(uri) })) }),
}));

/** The partner shops' promo codes. */
export const coupons: Resource = (app) => {
  app.get('/api/partners/coupons', (c) => {
    const partner = c.req.query('partner_id');
    return c.json({ items: all.filter(({ partner_id }) => !partner || String(partner_id) === partner) });
  });

  /** The number of coupons by shop. Shops without any are missing. */
  app.get('/api/partners/coupons/stats', (c) => {
    const counts: Record<number, number> = {};
    for (const { partner_id } of all) counts[partner_id] = (counts[partner_id] ?? 0) + 1;
    return c.json(counts);
  });
};
