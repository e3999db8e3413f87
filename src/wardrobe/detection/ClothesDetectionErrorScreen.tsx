import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { ClothesDetectionErrors } from '../addItem';
import type { DetectionErrorParams } from '../screens';

/** Says why no garments came of the photos. What to do about it is up to whoever opened it. */
export default function ClothesDetectionErrorScreen({ route }: ScreenProps<DetectionErrorParams>) {
  const { errorType = ClothesDetectionErrors.default, eventParams, onTryAgain } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const isEmpty = errorType === ClothesDetectionErrors.noItemFound;
  const { title, text, button } = wordsFor(errorType);

  const report = useEffectEvent((type: string) => {
    const event = isEmpty ? AnalyticsEventsEnum.addItemNoItemFound : AnalyticsEventsEnum.uploadErrorView;
    KivAnalytics.sendEvent(event, { ...eventParams, type, message: title });
  });
  useEffect(() => report(errorType), [errorType]);

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <CloseButton hitSlop color={styles.title.color} style={styles.close} />
      <View style={styles.middle}>
        <ExclamationMark size={60} backgroundColor={isEmpty ? undefined : styles.mark.color} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={styles.buttons}>
        <LargeButton text={button} textWeight="600" withReloadWhite iconBeforeTitle onPress={onTryAgain} />
        {errorType === ClothesDetectionErrors.connectionError && (
          <LargeButton secondary text={strings.tryLater} onPress={goBack} />
        )}
      </View>
    </View>
  );
}

function wordsFor(error: ClothesDetectionErrors) {
  const { noItemFound, connectionError } = ClothesDetectionErrors;
  if (error === noItemFound) {
    return { title: strings.plainErrorTitle, text: strings.plainError, button: strings.plainButton };
  }
  if (error === connectionError) {
    return { title: strings.connectionErrorTitle, text: strings.connectionError, button: strings.connectionButton };
  }
  const isUnknown = error === ClothesDetectionErrors.default;
  const button = isUnknown ? strings.unexpectedErrorButton : strings.connectionButton;
  return { title: strings.unexpectedErrorTitle, text: strings.tryLaterError, button };
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.white },
    close: { alignSelf: 'flex-end', marginTop: 0 },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    mark: { color: colors.carnation },
    title: {
      ...text.header1.normal,
      fontWeight: '800',
      lineHeight: 38,
      textAlign: 'center',
      marginTop: spacing.large,
      marginBottom: spacing.small,
    },
    text: { ...text.header4.normal, fontWeight: '400', letterSpacing: 0.34, textAlign: 'center' },
    buttons: { rowGap: spacing.small },
  });
