import { countCoupons, newCoupons } from './coupons';

test('what came since the last time is new until the user has seen it', async () => {
  const after = async (count: number) => {
    await countCoupons(count);
    return newCoupons.get();
  };
  expect([await after(4), await after(4)]).toEqual([4, 4]);
  await newCoupons.change(() => 0);
  expect([await after(4), await after(5)]).toEqual([0, 1]);
  expect([await after(3), await after(5)]).toEqual([1, 3]);
  expect([await after(0), await after(2)]).toEqual([3, 2]);
});
