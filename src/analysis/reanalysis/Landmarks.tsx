import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import type { Photo } from '@/device/photo';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Appearing } from './Appearing';
import { revealLandmarks } from './revealLandmarks';

type Props = { landmarks: ColortypeTask['face_landmarks'] | undefined; photo: Photo };

/** Dots on the face in the photo below. They appear group by group. */
export function Landmarks({ landmarks, photo }: Props) {
  const styles = useStyles(dotStyles);
  const [area, setArea] = useState({ width: 0, height: 0 });
  const groups = area.width ? revealLandmarks(landmarks, photo, area) : [];
  return (
    <View style={styles.layer} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {groups.map(({ name, delay, dots }) => (
        <Appearing key={name} delay={delay} duration={700} style={StyleSheet.absoluteFill}>
          {dots.map((place, i) => (
            <View key={i} style={[styles.dot, place]} />
          ))}
        </Appearing>
      ))}
    </View>
  );
}

const dotStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    dot: {
      position: 'absolute',
      width: 4,
      height: 4,
      borderRadius: borderRadius.extraLarge,
      backgroundColor: colors.gray1,
      shadowColor: colors.gray3,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 1,
      shadowRadius: 2,
    },
  });
