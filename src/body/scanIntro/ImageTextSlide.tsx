import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { settings } from '@/settings';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { scanPicture } from '../bodyAnalysisByPhotoImages';
import type { Instruction } from './instructions';

export function ImageTextSlide({ title, lines = [], picture, width, height }: Instruction) {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.slide}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
      <SlidePicture picture={picture} width={width} height={height} />
    </View>
  );
}

/** A picture of the instructions. It shrinks in small windows. */
export function SlidePicture({ picture, width, height }: Pick<Instruction, 'picture' | 'width' | 'height'>) {
  const styles = useStyles(slideStyles);
  const { gender } = useAccountContext();
  const uri = `${settings.staticMediaUrl}/${scanPicture(picture, gender)}`;
  return (
    <RetryableImage source={{ uri }} contentFit="contain" style={[styles.picture, { width, maxHeight: height }]} />
  );
}

export const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', gap: spacing.extraSmall, padding: spacing.medium },
    title: { ...text.header2.normal, maxWidth: 300, textAlign: 'center' },
    line: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
    picture: { flex: 1, marginTop: 10 },
  });
