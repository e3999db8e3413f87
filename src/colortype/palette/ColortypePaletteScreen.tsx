import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBarEdit } from '@/ui/controls/NavBarEdit';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Body, Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { addableColors, applyEdits, paletteKind } from '../paletteEdits';
import { useShopByColor } from '../parts/useShopByColor';
import type { ColortypePaletteParams } from '../screens';
import { AddTile } from './AddTile';
import { PaletteTile } from './PaletteTile';
import { pageMargin, tileGrid } from './tiles';
import { usePaletteEdits } from './usePaletteEdits';

/** A whole palette. The user can remove colors, add others, and shop by color. */
export default function ColortypePaletteScreen({ route }: ScreenProps<ColortypePaletteParams>) {
  const { palette, title = strings.paletteTitle, individual, previewText, onContinue, onBack } = route.params;
  const isPreview = Boolean(previewText);
  const { colorTypes } = useHandbooksContext();
  const navigation = useTypedNavigation();
  const shopByColor = useShopByColor();
  const { edits, remove, commit } = usePaletteEdits(paletteKind(individual));
  const [isEditing, setIsEditing] = useState(false);
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.colorProfilePaletteView), []);

  function toggleEditMode() {
    if (isEditing) commit();
    setIsEditing(!isEditing);
  }

  function onGoBack() {
    commit();
    (onBack ?? navigation.goBack)();
  }

  function shop(color: string) {
    const { colorProfileIndPaletteSelect, colorProfilePaletteSelect } = AnalyticsEventsEnum;
    KivAnalytics.sendEvent(individual ? colorProfileIndPaletteSelect : colorProfilePaletteSelect);
    shopByColor(color);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title} onBackButtonPress={onGoBack}>
        {!isPreview && <NavBarEdit onPress={toggleEditMode} />}
      </NavBar>
      <PageScroll contentContainerStyle={[styles.content, isPreview && styles.aboveFooter]}>
        {isPreview && <Text style={styles.previewText}>{previewText}</Text>}
        {!isPreview && individual && <Body style={styles.text}>{strings.individualPaletteDescription2}</Body>}
        <View aria-label="colortypePalette" style={styles.grid}>
          {!isPreview && (
            <AddTile
              disabled={isEditing}
              onPress={() =>
                navigation.navigate(ScreenNames.addColor, { individual, allColors: addableColors(colorTypes) })
              }
            />
          )}
          {/* the plus tile replaces the first color */}
          {applyEdits(edits, palette.slice(1)).map((color, i) => (
            <PaletteTile
              key={i}
              color={color}
              onRemove={isEditing ? () => remove(color) : undefined}
              onPress={isPreview ? undefined : () => shop(color)}
            />
          ))}
        </View>
      </PageScroll>
      {isPreview && (
        <FadingFooter>
          <LargeButton text={strings.gotIt} textWeight="600" withArrow onPress={onContinue} />
        </FadingFooter>
      )}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { paddingTop: spacing.small, paddingBottom: spacing.large },
    aboveFooter: { paddingBottom: fadingFooterHeight },
    previewText: { ...text.header4.bold, marginHorizontal: pageMargin, marginBottom: spacing.medium },
    text: { fontWeight: '400', marginHorizontal: pageMargin, marginBottom: spacing.medium },
    grid: tileGrid,
  });
