import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { PickerWheel } from '@/ui/controls/PickerWheel';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Backdrop } from './Backdrop';
import { LaterButton } from './LaterButton';
import type { NotificationTime } from './setup';

const wheels = [
  { label: 'HH', values: Array.from({ length: 12 }, (_, n) => String(n + 1)) },
  { label: 'MM', values: ['00', '15', '30', '45'] },
  { label: 'AM / PM', values: ['AM', 'PM'] },
];

const drawings = ['clock', 'hanger', 'sunny', 'bell', 'tee'] as const;

type Props = {
  time: NotificationTime;
  setTime: (change: (time: NotificationTime) => NotificationTime) => void;
  onButtonPress: () => void;
  onClose: () => void;
};

/** Asks when to remind the user of their photo. */
export function TimeSlide({ time, setTime, onButtonPress, onClose }: Props) {
  const styles = useStyles(slideStyles);
  const { top, bottom } = useSafeAreaInsets();
  const turn = (wheel: number, value: string) =>
    setTime((now) => now.map((part, i) => (i === wheel ? value : part)) as NotificationTime);
  return (
    <View style={[styles.slide, { paddingTop: top, paddingBottom: Math.max(bottom, styles.slide.padding) }]}>
      <Backdrop icons={drawings} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image
          source={require('../../../assets/images/onboarding/bell.png')}
          alt=""
          loading="eager" // otherwise browsers load it only once the slide is in view
          priority="high" // load it before the many pictures of the closet below
          contentFit="contain"
          style={styles.bell}
        />
        <Text role="heading" style={styles.title}>
          {strings.selectChallengeTime}
        </Text>
        <Text style={styles.text}>{strings.discoverMoreIdeas.replace('\n', ' ')}</Text>
        <View style={styles.wheels}>
          {wheels.map(({ label, values }, i) => (
            <PickerWheel
              key={label}
              aria-label={label}
              values={values}
              value={time[i]}
              onChange={(value) => turn(i, value)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton text={strings.letsDoIt} withArrow onPress={onButtonPress} />
        <LaterButton onPress={onClose} />
      </View>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, padding: spacing.medium },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: spacing.small },
    bell: { width: '58%', maxWidth: 218, aspectRatio: 218 / 214 },
    title: { ...text.header2.bold, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    wheels: { flexDirection: 'row', width: 260, marginTop: spacing.small },
    buttons: { paddingTop: spacing.small, rowGap: spacing.medium },
  });
