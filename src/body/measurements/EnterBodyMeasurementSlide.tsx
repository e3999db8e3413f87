import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { deviceLocale } from '@/device/locale';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalSendTag, OneSignalTags } from '@/telemetry/pushTags';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Image } from '@/ui/Image';
import { QuizTextEnterContainer } from '@/ui/inputs/QuizTextEnterContainer';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useFieldsInSight } from '@/ui/useFieldsInSight';
import { useStyles } from '@/ui/useStyles';
import { isValid, lengthOf } from './lengths';
import { type Measurement, measurementSlidesConfig } from './measurementSlidesConfig';

interface Props {
  resourceName: Measurement;
  /** The field's first value, in centimetres. */
  initialValue?: number;
  /** The field of the current slide has the focus. */
  isCurrentSlide: boolean;
  /** "Next" by default. */
  buttonText?: string;
  isSaving?: boolean;
  /** Called with the length in whole centimetres, or null if the field is empty. */
  onDone: (cm: number | null) => void;
}

/** Asks for one measurement and shows how to take it. */
export function EnterBodyMeasurementSlide({ resourceName, initialValue, isCurrentSlide, isSaving, ...props }: Props) {
  const { gender } = useAccountContext();
  const { description, picture } = measurementSlidesConfig(resourceName, gender);
  const [typed, setTyped] = useState<string>();
  const isTagged = useRef(false);
  const fieldsInSight = useFieldsInSight();
  const styles = useStyles(slideStyles);

  function finish() {
    if (!isTagged.current) OneSignalSendTag(OneSignalTags.measurementsStarted, '1');
    isTagged.current = true;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyMeasurementItemView + resourceName);
    props.onDone(lengthOf(resourceName, typed, initialValue));
  }

  return (
    <AboveKeyboard enabled={isCurrentSlide}>
      <ScrollView {...fieldsInSight} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Image source={picture} alt="" style={styles.picture} />
        <View style={styles.row}>
          <Text style={styles.description}>{strings[description]}</Text>
          <QuizTextEnterContainer
            initialValue={String(initialValue ?? '')}
            switcherState={deviceLocale.metric}
            inchOnly={resourceName !== 'height'}
            isInputFocused={isCurrentSlide}
            editable={!isSaving} // the page closes once it is saved: what is typed until then would be lost
            handleOptionPress={({ answer }) => setTyped(answer)}
          />
        </View>
      </ScrollView>
      <LargeButton
        text={props.buttonText ?? strings.next}
        disabled={isSaving || !isValid(resourceName, typed, initialValue)}
        isLoading={isSaving}
        onPress={finish}
        style={styles.button}
      />
    </AboveKeyboard>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, gap: spacing.large, paddingBottom: spacing.medium },
    picture: { width: '100%', aspectRatio: 375 / 258 },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium, paddingHorizontal: spacing.medium },
    description: { ...text.header4.normal, fontWeight: '400', flex: 1 },
    button: { margin: spacing.medium },
  });
