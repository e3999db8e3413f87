import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings, type TextKey } from '@/i18n/strings';
import { settings } from '@/settings';
import { Image } from '@/ui/Image';
import { Header, Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Explains how a color type is found: three characteristics lead to a season, and to one of its four types. */
export function ColorTypeMethod() {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.page}>
      <Header role="heading" style={styles.title}>
        {strings.colorAbout1}
      </Header>
      <Illustration name="colorParameters" height={387}>
        {parameters.map(({ title, top, ends }) => (
          <View key={title} style={[styles.parameter, { top }]}>
            <Text style={styles.name}>{strings[title]}</Text>
            <Pair texts={ends} />
          </View>
        ))}
      </Illustration>
      <Text style={styles.text}>{strings.colorAbout2}</Text>
      <Illustration name="colorTypeScheme" />
      <Text style={styles.text}>{strings.colorAbout3}</Text>
      <Illustration name="colortypeSeason1">
        <Pair texts={['spring', 'summer']} atFoot />
      </Illustration>
      <Illustration name="colortypeSeason2">
        <Pair texts={['autumn', 'winter']} atFoot />
      </Illustration>
      <Text style={styles.text}>{strings.colorAbout4}</Text>
    </View>
  );
}

/** The texts for the two faces that stand side by side in a picture. */
type Ends = readonly [left: TextKey, right: TextKey];

/** `top`: the place of the name on the picture. Between the name and its two `ends` are the faces. */
const parameters: { title: TextKey; top: number; ends: Ends }[] = [
  { title: 'temperature', top: 13, ends: ['warm', 'cold'] },
  { title: 'lightness', top: 136, ends: ['light', 'dark'] },
  { title: 'brightness', top: 261, ends: ['bright', 'soft'] },
];

function Pair({ texts, atFoot }: { texts: Ends; atFoot?: boolean }) {
  const styles = useStyles(pageStyles);
  return (
    <View style={[styles.pair, atFoot && styles.foot]}>
      {texts.map((text) => (
        <Text key={text} style={styles.end}>
          {strings[text]}
        </Text>
      ))}
    </View>
  );
}

const folder = `${settings.staticMediaUrl}/hardcoded/mobile_resource/1/colortype-results`;

function Illustration({ name, height = 283, children }: { name: string; height?: number; children?: ReactNode }) {
  return (
    <View style={{ width: 320, height }}>
      <Image source={`${folder}/${name}.png`} contentFit="contain" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { alignItems: 'center', gap: spacing.medium, paddingHorizontal: spacing.medium, paddingBottom: 32 },
    title: { textAlign: 'center' },
    text: { ...text.paragraph1.normal, alignSelf: 'stretch' },
    parameter: { position: 'absolute', alignSelf: 'center', width: 240, height: 105, justifyContent: 'space-between' },
    name: { ...text.small.bold, textAlign: 'center', textTransform: 'uppercase' },
    pair: { flexDirection: 'row' },
    foot: { position: 'absolute', bottom: 0, width: '100%' },
    end: { ...text.small.normal, flex: 1, textAlign: 'center' },
  });
