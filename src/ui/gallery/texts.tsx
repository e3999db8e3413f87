import { View } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { laterIcons } from '../icons/laterIcons';
import { startIcons } from '../icons/startIcons';
import * as texts from '../Text';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { shown } from './shown';

const kitTexts = {
  Header: texts.Header,
  Body: texts.Body,
  BodyBold: texts.BodyBold,
  FieldName: texts.FieldName,
  TinyBody: texts.TinyBody,
  SmallBody: texts.SmallBody,
  Subtitle: texts.Subtitle,
  MeasurementLabel: texts.MeasurementLabel,
  MeasurementText: texts.MeasurementText,
  PinkButtonText: texts.PinkButtonText,
};

export const textGallery = [
  shown(
    'Texts',
    Object.fromEntries(
      Object.entries(kitTexts).map(([name, KitText]) => [name, <KitText key={name}>Größe und Übermaß</KitText>]),
    ),
  ),
  shown('Text styles', { 'of the theme': <TextStyles /> }),
  shown('Colors', { 'that differ by theme': <ThemeColors /> }),
  shown('Icon', { 'all of them': <Icons /> }),
];

function TextStyles() {
  const { header1, header2, header3, header4, paragraph1, paragraph2, small, tiny, ...single } = useTheme().text;
  const graded = { header1, header2, header3, header4, paragraph1, paragraph2, small, tiny };
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(graded).map(([name, { normal, bold }]) => (
        <texts.Text key={name} style={normal}>
          {name} <texts.Text style={bold}>bold</texts.Text>
        </texts.Text>
      ))}
      {Object.entries(single).map(([name, style]) => (
        <texts.Text key={name} style={style}>
          {name}
        </texts.Text>
      ))}
    </View>
  );
}

function ThemeColors() {
  const { colors } = useTheme();
  const names = ['primary', 'secondary', 'third', 'buttonBackground'] satisfies (keyof Theme['colors'])[];
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {names.map((name) => (
        <View key={name} style={{ width: 56, height: 56, borderRadius: 12, backgroundColor: colors[name] }} />
      ))}
    </View>
  );
}

function Icons() {
  const iconNames = Object.keys({ ...startIcons, ...laterIcons }) as IconName[];
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {iconNames.map((name) => (
        <View key={name} style={{ width: 80, paddingVertical: 10, alignItems: 'center', gap: 4 }}>
          <Icon name={name} />
          <texts.Subtitle>{name}</texts.Subtitle>
        </View>
      ))}
    </View>
  );
}
