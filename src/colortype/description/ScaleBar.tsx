import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Header, TinyBody } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ranges, type ScaleName, scales } from './scales';

interface Props {
  scale: ScaleName;
  colorTypeId: number | null;
}

/** One characteristic of natural coloring as a scale. A frame marks the part that belongs to the color type. */
export function ScaleBar({ scale, colorTypeId }: Props) {
  const styles = useStyles(barStyles);
  const { title, text, colors } = scales[scale];
  const range = ranges[colorTypeId ?? 0]?.[scale];
  return (
    <View>
      <Header role="heading" style={styles.title}>
        {strings[title]}
      </Header>
      <TinyBody>{strings[text]}</TinyBody>
      <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar}>
        {range && (
          <View
            testID={`${scale}Range`}
            accessible
            role="img"
            aria-label={`${range[0] * 20}–${(range[0] + range[1]) * 20} %`}
            style={[styles.range, { left: `${range[0] * 20}%`, width: `${range[1] * 20}%` }]}
          />
        )}
      </LinearGradient>
    </View>
  );
}

const barStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    title: { textTransform: 'uppercase' },
    bar: { height: 50, marginTop: spacing.extraSmall, borderRadius: borderRadius.extraSmall, overflow: 'hidden' },
    range: {
      position: 'absolute',
      top: 12,
      height: 26,
      borderWidth: 1,
      borderRadius: borderRadius.ultraSmall,
      borderColor: colors.white,
      boxShadow: `0 0 0 1px ${colors.gray9}`, // a white frame alone couldn't be seen on the light end
    },
  });
