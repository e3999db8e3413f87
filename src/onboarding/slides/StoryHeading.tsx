import { StyleSheet } from 'react-native';
import type { TextProps } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from './SlideHeading';

/** The heading of a slide that asks nothing, in the app's serif font. */
export function StoryHeading({ style, ...props }: TextProps) {
  const styles = useStyles(headingStyles);
  return <SlideHeading {...props} style={[styles.heading, style]} />;
}

const headingStyles = ({ text }: Theme) => StyleSheet.create({ heading: { ...text.display, ...textSize(28, 36) } });
