import type { BodyMeasurements } from '@/api/account';
import { inShape } from '@/general/inShape';

type Lengths = Record<string, number | null | undefined>;
/** The service's measurements, in centimetres with fractions. */
export type Person = { id?: number | string; front_params?: Lengths; volume_params?: Lengths };

/** The measurements in whole centimetres. Missing ones are left out, so that they don't overwrite stored values. */
export function measurementsOf(person: Person): BodyMeasurements {
  const { front_params: front, volume_params: volume } = inShape(person, {
    front_params: {} as Lengths,
    volume_params: {} as Lengths,
  });
  const measured = {
    neck: front.neck_length,
    shoulders: front.shoulders,
    leg_length: front.upper_hip_height,
    hand_girth: volume.upper_bicep_girth,
    wrist: volume.wrist,
    chest: volume.chest,
    waist: volume.waist,
    hips: volume.low_hips,
    leg_circumference: volume.thigh,
  };
  const known = Object.entries(measured).map(([name, cm]) => [name, Math.round(Number(cm))] as const);
  return Object.fromEntries(known.filter(([, cm]) => cm > 0));
}
