import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { FailurePage } from '@/ui/FailurePage';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { ClothesDetectionErrors } from '../addItem';
import type { DetectionErrorParams } from '../screens';

/** Says why no garments were found on the photos. The caller decides what "try again" does. */
export default function ClothesDetectionErrorScreen({ route }: ScreenProps<DetectionErrorParams>) {
  const { errorType = ClothesDetectionErrors.default, eventParams, onTryAgain } = route.params;
  const styles = useStyles(pageStyles);
  const goBack = useGoBack();
  const isEmpty = errorType === ClothesDetectionErrors.noItemFound;
  const { title, text, button } = wordsFor(errorType);

  const report = useEffectEvent((type: string) => {
    const event = isEmpty ? AnalyticsEventsEnum.addItemNoItemFound : AnalyticsEventsEnum.uploadErrorView;
    KivAnalytics.sendEvent(event, { ...eventParams, type, message: title });
  });
  useEffect(() => report(errorType), [errorType]);

  return (
    <FailurePage
      title={title}
      text={text}
      textStyle={styles.text}
      isHarmless={isEmpty}
      header={<CloseButton hitSlop color={styles.cross.color} style={styles.close} />}
    >
      <LargeButton text={button} textWeight="600" withReloadWhite iconBeforeTitle onPress={onTryAgain} />
      {errorType === ClothesDetectionErrors.connectionError && (
        <LargeButton secondary text={strings.tryLater} onPress={goBack} />
      )}
    </FailurePage>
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

const pageStyles = ({ text }: Theme) =>
  StyleSheet.create({
    close: { alignSelf: 'flex-end', marginTop: 0 },
    cross: { color: text.header1.normal.color },
    text: { ...text.header4.normal, fontWeight: '400', letterSpacing: 0.34 },
  });
