import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The heading of a slide. Its lines break so that no single word stands alone on the last one. */
export function SlideHeading({ style, ...props }: TextProps) {
  const styles = useStyles(headingStyles);
  return (
    <Text
      role="heading"
      textBreakStrategy="balanced"
      lineBreakStrategyIOS="push-out"
      {...props}
      style={[styles.heading, style]}
    />
  );
}

const headingStyles = ({ text }: Theme) =>
  StyleSheet.create({ heading: { ...text.header2.normal, fontWeight: '600', textAlign: 'center' } });
