import { Image, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColortypePallete } from '../ColortypePallete';
import { ProgressBottomButtonNew } from '../ProgressBottomButtonNew';
import { ScanningBeam } from '../scan/ScanningBeam';
import { Appearing } from './Appearing';
import { Landmarks } from './Landmarks';
import type { Scan } from './useColortypeTask';

/** The photo during its analysis, with the progress and, at the end, the colors of the face. */
export function ColorScan({ photo, task, landmarks, progress, duration }: Scan) {
  const styles = useStyles(scanStyles);
  const { top } = useSafeAreaInsets();
  const colors = task?.ml_color_palette;
  return (
    <>
      <Unrecorded style={styles.photo}>
        <Image source={{ uri: photo.uri }} style={styles.picture} />
        {landmarks ? <Landmarks landmarks={landmarks} photo={photo} /> : <ScanningBeam />}
      </Unrecorded>
      <ProgressBottomButtonNew
        text={strings.colorAnalysisCamera_analyzing}
        progress={progress}
        duration={duration}
        bottomBar
      />
      {colors && (
        <Appearing duration={300} style={[styles.strip, { paddingTop: top + styles.header.height }]}>
          <ColortypePallete pallete={colors} />
        </Appearing>
      )}
    </>
  );
}

const scanStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    photo: { flex: 1, overflow: 'hidden', transform: [{ scaleX: -1 }] }, // mirrored, like the camera's preview
    picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
    header: { height: spacing.navBarHeight },
    strip: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 10, backgroundColor: colors.background },
  });
