import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { shopItems } from '@/catalog/gallery';
import { chat } from '@/chat/gallery';
import { types } from '@/colortype/gallery';
import { looks } from '@/looks/gallery';
import { ScreenNames } from '@/navigation/screenNames';
import { answers } from '@/onboarding/gallery';
import { slides } from '@/onboarding/galleryOfSlides';
import { styleFormula } from '@/styleformula/gallery';
import { invitations, matches } from '@/stylist/gallery';
import { controls } from '@/ui/gallery';
import { overlays } from '@/ui/galleryOfOverlays';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { menDarkTheme, menLightTheme, womenDarkTheme, womenLightTheme } from '@/ui/theme';
import { ThemeContext } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { garments } from '@/wardrobe/gallery';
import { openScreen } from './GalleryHost';

const themes = { women: womenLightTheme, men: menLightTheme, 'women, dark': womenDarkTheme, 'men, dark': menDarkTheme };
const shelves = {
  controls,
  overlays,
  answers,
  slides,
  types,
  styleFormula,
  looks,
  shopItems,
  garments,
  chat,
  matches,
  invitations,
};
const pages = [
  'controls',
  'overlays',
  'answers',
  'slides',
  'types',
  'styleFormula',
  'looks',
  'shopItems',
  'garments',
  'chat',
  'matches',
  'invitations',
  'screens',
] as const;

/** All controls in all their states and all screens by name. */
export default function Gallery({ onClose }: { onClose: () => void }) {
  const styles = useStyles(galleryStyles);
  const [page, setPage] = useState<(typeof pages)[number]>('controls');
  const [theme, setTheme] = useState<keyof typeof themes>('women');
  const [wanted, setWanted] = useState('');
  const fits = (name: string) => name.toLowerCase().includes(wanted.toLowerCase());
  return (
    <View style={styles.page} testID="gallery">
      <View style={styles.bar}>
        {pages.map((each) => (
          <Choice key={each} text={each} chosen={each === page} onPress={() => setPage(each)} />
        ))}
        <Choice text="close" onPress={onClose} />
      </View>
      {page !== 'screens' && (
        <View style={styles.bar}>
          {Object.keys(themes).map((each) => (
            <Choice
              key={each}
              text={each}
              chosen={each === theme}
              onPress={() => setTheme(each as keyof typeof themes)}
            />
          ))}
        </View>
      )}
      <TextInput
        aria-label="Find"
        placeholder="Find"
        value={wanted}
        onChangeText={setWanted}
        autoCapitalize="none"
        style={styles.search}
      />
      {page === 'screens' ? (
        <Screens fits={fits} onOpen={onClose} />
      ) : (
        <ThemeContext value={themes[theme]}>
          <ScrollView>
            {shelves[page]
              .filter(({ name }) => fits(name))
              .map(({ name, states, isInset }) => (
                <View key={name} style={styles.control}>
                  <Text style={styles.name}>{name}</Text>
                  {states.map(({ label, element }) => (
                    <View key={label} style={styles.state} testID={`${name}: ${label}`}>
                      <Text style={styles.label}>{label}</Text>
                      <View style={isInset && styles.inset}>{element}</View>
                    </View>
                  ))}
                </View>
              ))}
          </ScrollView>
        </ThemeContext>
      )}
    </View>
  );
}

function Screens({ fits, onOpen }: { fits: (name: string) => boolean; onOpen: () => void }) {
  const styles = useStyles(galleryStyles);
  const [params, setParams] = useState('');
  const open = (screen: string) => {
    onOpen();
    openScreen({ screen, params: params ? JSON.parse(params) : undefined });
  };
  return (
    <>
      <TextInput
        aria-label="Parameters"
        placeholder='Parameters, for example {"id": 38}'
        value={params}
        onChangeText={setParams}
        autoCapitalize="none"
        style={styles.search}
      />
      <ScrollView>
        {Object.keys(ScreenNames)
          .filter(fits)
          .map((name) => (
            <JitterTouchableOpacity key={name} role="button" onPress={() => open(name)} style={styles.screen}>
              <Text>{name}</Text>
            </JitterTouchableOpacity>
          ))}
      </ScrollView>
    </>
  );
}

function Choice({ text, chosen = false, onPress }: { text: string; chosen?: boolean; onPress: () => void }) {
  const styles = useStyles(galleryStyles);
  return (
    <JitterTouchableOpacity role="button" onPress={onPress} style={[styles.choice, chosen && styles.chosen]}>
      <Text>{text}</Text>
    </JitterTouchableOpacity>
  );
}

const galleryStyles = ({ colors, spacing, text, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { ...StyleSheet.absoluteFill, backgroundColor: colors.white, paddingTop: spacing.small },
    bar: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
    choice: { padding: spacing.extraSmall, minHeight: 44, justifyContent: 'center' },
    chosen: { borderBottomWidth: 2, borderColor: colors.primary },
    search: {
      margin: spacing.medium,
      padding: spacing.small,
      borderWidth: 1,
      borderColor: colors.primary,
      borderRadius: borderRadius.extraSmall,
    },
    control: { paddingVertical: spacing.large, borderTopWidth: 1, borderColor: colors.primary },
    name: { ...text.header3.normal, paddingHorizontal: spacing.medium },
    state: { paddingTop: spacing.medium },
    inset: { paddingHorizontal: spacing.medium },
    label: { ...text.small.normal, paddingHorizontal: spacing.medium, paddingBottom: spacing.ultraSmall },
    screen: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.medium },
  });
