import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import { photoSize } from '@/device/photo';
import { AnimatedLandmark } from './AnimatedLandmark';
import { placeDots } from './dots';

type Props = { task: ColortypeTask; uri: string };

/** Points of light on the face in the photo below. If the photo's size can't be read, there are none. */
export function LandmarksAnimated({ task, uri }: Props) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const photo = usePhotoSize(uri);
  const dots = photo && area.width ? placeDots(task.face_landmarks, photo, area) : [];
  return (
    <View style={styles.layer} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {dots.map((dot, i) => (
        <AnimatedLandmark key={i} {...dot} />
      ))}
    </View>
  );
}

function usePhotoSize(uri: string) {
  const [read, setRead] = useState<{ uri: string; width: number; height: number }>();
  useEffect(() => {
    let isWanted = true;
    photoSize(uri).then(
      (size) => isWanted && setRead({ uri, ...size }),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);
  return read?.uri === uri ? read : undefined;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
