// @ts-expect-error: only React Native for browsers has it
import { unstable_createElement } from 'react-native';
import type * as Phones from 'react-native-svg';

/** Plain SVG elements, without React Native's wrappers: a long list has hundreds of icons. */
const element = <Name extends keyof typeof Phones>(tag: string) => tag as unknown as (typeof Phones)[Name];

export const Circle = element<'Circle'>('circle');
export const Defs = element<'Defs'>('defs');
export const Ellipse = element<'Ellipse'>('ellipse');
export const Line = element<'Line'>('line');
export const LinearGradient = element<'LinearGradient'>('linearGradient');
export const Path = element<'Path'>('path');
export const Polyline = element<'Polyline'>('polyline');
export const Rect = element<'Rect'>('rect');
export const Stop = element<'Stop'>('stop');

/** Takes React Native's styles. */
export const Svg = (props: Phones.SvgProps) => unstable_createElement('svg', props);
