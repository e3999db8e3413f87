import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomCamera } from '@/analysis/CustomCamera';
import { NoPermissionPlaceholder } from '@/analysis/NoPermissionPlaceholder';
import { useShutter } from '@/analysis/useShutter';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Takes a photo of the user. The camera's picture is mirrored. */
export function AvatarCamera({ onPhoto }: { onPhoto: (uri: string) => void }) {
  const [isGiven, setIsGiven] = useState<boolean>();
  const [isReady, setIsReady] = useState(false);
  const { cameraRef, takePhoto } = useShutter({
    onPhoto,
    onError: () => showError(strings.somethingWentWrong),
  });
  const styles = useStyles(cameraStyles);
  return (
    <View style={styles.page}>
      <CustomCamera
        cameraRef={cameraRef}
        mirrored
        isPermissionGiven={Boolean(isGiven)}
        setIsPermissionGiven={setIsGiven}
        onReady={() => setIsReady(true)}
      />
      <Touchable aria-label={strings.takePhoto} disabled={!isReady} onPress={takePhoto} style={styles.ring}>
        <View style={styles.disc} />
      </Touchable>
      {isGiven === false && <NoPermissionPlaceholder fullScreen={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const cameraStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    ring: {
      alignSelf: 'center',
      margin: spacing.large,
      padding: 5,
      borderWidth: 3,
      borderColor: colors.white,
      borderRadius: borderRadius.round,
    },
    disc: { width: 50, height: 50, borderRadius: borderRadius.round, backgroundColor: colors.white },
  });
