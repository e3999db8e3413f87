import { basicColors } from '@/ui/colors';
import { Path, Svg } from '@/ui/svg';

const star = 'm9 1 2.4 5.1 5.6.7-4.1 3.8 1.1 5.5L9 13.4l-5 2.7 1.1-5.5L1 6.8l5.6-.7Z';

/** Five stars in a row. */
export function Stars({ size = 18 }: { size?: number }) {
  return (
    <Svg width={size * 5.55} height={size} viewBox="0 0 100 18" aria-hidden>
      {[0, 20, 40, 60, 80].map((x) => (
        <Path key={x} d={star} transform={`translate(${x} 0)`} fill={basicColors.yellowOrange} />
      ))}
    </Svg>
  );
}
