import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isHeight } from '@/general/height';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';
import { HeightQuestion } from './HeightQuestion';
import { useRetakeData } from './useRetakeData';

/** The second step of the short retake: asks for the height. The selfie comes next. */
export default function ChangeHeight({ route }: ScreenProps<StyletypeParams['changeHeight']>) {
  const { shape } = route.params;
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { data, change } = useRetakeData();
  const { height } = data;
  const takeSelfie = () =>
    navigation.navigate(ScreenNames.takePhotoInstruction, {
      retakeData: { height, shape },
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.changeHeight_navbar} />
      <AboveKeyboard>
        <HeightQuestion height={height} isFocused onChange={(typed) => change({ height: typed })} />
        <LargeButton text={strings.continue} disabled={!isHeight(height)} onPress={takeSelfie} style={styles.button} />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, button: { margin: spacing.medium } });
