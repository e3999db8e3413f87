import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomCamera } from '@/analysis/CustomCamera';
import type { CameraHandle } from '@/device/camera';
import { strings } from '@/i18n/strings';
import { LargeButton as FullWidthLargeButton } from '@/ui/FullWidthLargeButton';

/** For developers: tests whether the camera takes photos. They aren't used for anything. */
export default function DeveloperCameraScreen() {
  const camera = useRef<CameraHandle>(null);
  const [isPermissionGiven, setIsPermissionGiven] = useState(false);
  const [isTaken, setIsTaken] = useState(false);

  function capture() {
    setIsTaken(true);
    camera.current?.takePhoto().catch(() => {});
  }

  return (
    <View style={styles.page}>
      <CustomCamera
        cameraRef={camera}
        isPermissionGiven={isPermissionGiven}
        setIsPermissionGiven={setIsPermissionGiven}
      />
      <FullWidthLargeButton text={strings.cameraButton} disabled={!isPermissionGiven || isTaken} onPress={capture} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
