import { Image, StyleSheet } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { type Findings, ServiceProgress } from '../findings/ServiceProgress';
import { LandmarksAnimated } from '../scan/LandmarksAnimated';
import { ScanningBeam } from '../scan/ScanningBeam';

type Props = {
  /** The photo's address. */
  photo: string;
  /** The result of the analysis. Its landmarks pulse on the face. */
  colortypeTask?: ColortypeTask;
  /** Further results to show over the photo. */
  findings?: Findings;
};

/** The photo during its analysis, as large as there is room for. */
export function PhotoAndMask({ photo, colortypeTask, findings }: Props) {
  return (
    <Unrecorded style={styles.frame}>
      <Image source={{ uri: photo }} style={styles.photo} />
      {colortypeTask ? <LandmarksAnimated task={colortypeTask} uri={photo} /> : <ScanningBeam />}
      {findings && <ServiceProgress {...findings} />}
    </Unrecorded>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
});
