import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { Gap } from '@/ui/Gap';
import { LargeButton as KeyboardLargeButton } from '@/ui/KeyboardLargeButton';
import { NavBar } from '@/ui/NavBar';
import { Body } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ConfirmationParams } from '../screens';

/** Asks the user to confirm a type that they have chosen from pictures. */
export default function ConfirmationScreen({ route }: ScreenProps<ConfirmationParams>) {
  const { save, confirmationText, warning, onConfirm, imageSource, imageStyle, imageSubtitle, markPosition } =
    route.params;
  const styles = useStyles(pageStyles);
  const { pop } = useTypedNavigation();
  function confirm() {
    pop();
    onConfirm?.();
  }
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar />
      <Gap flex />
      <View>
        <Image source={imageSource} style={imageStyle} />
        <Image source={require('../../../assets/images/Selected.png')} style={[styles.mark, markPosition]} />
      </View>
      <Body>{imageSubtitle}</Body>
      <Body style={styles.question}>{`${confirmationText} ${warning}`}</Body>
      <Gap flex />
      <KeyboardLargeButton text={save} bottomBar onPress={confirm} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
    mark: { position: 'absolute', width: 24, height: 21, resizeMode: 'contain' },
    question: { alignSelf: 'stretch', marginTop: spacing.large, marginHorizontal: 40, textAlign: 'center' },
  });
