import { useAccountContext } from '@/api/AccountProvider';
import { Path, Svg, type SvgProps } from '@/ui/svg';
import { bodyTypes } from '../../../assets/images/bodyTypes';

interface Props extends SvgProps {
  active?: boolean;
  activeColor?: string;
  inactiveColor?: string;
}

/**
 * A filled shape for the body type, with the outline of a woman or a man over it. The colors apply to the shape only.
 */
const drawing = (name: keyof typeof bodyTypes) => {
  const { width, height, shape, woman, man, lineWidth } = bodyTypes[name];
  return function BodyType({
    active = false,
    activeColor = 'rgba(248, 84, 93, 0.2)',
    inactiveColor = '#D6D6D6',
    ...surface
  }: Props) {
    const { gender } = useAccountContext();
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" aria-hidden {...surface}>
        <Path d={shape} fill={active ? activeColor : inactiveColor} />
        <Path
          d={gender === 'MALE' ? man : woman}
          stroke="#111111"
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
};

export const Hourglass = drawing('hourglass');
export const Triangle = drawing('triangle');
export const InvertedTriangle = drawing('invertedTriangle');
export const Rectangle = drawing('rectangle');
export const Apple = drawing('apple');
