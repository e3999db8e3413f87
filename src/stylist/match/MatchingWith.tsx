import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { LightButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/Loader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useIsWardrobeEmpty } from '@/wardrobe/shots';
import { useWardrobeStat } from '@/wardrobe/stat';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';

interface Props {
  /** The number of garments in the closet that go with this one. */
  amountOfMatchedItems?: number;
  /** Opens the list of these garments. */
  onPress?: () => void;
  isLoading: boolean;
}

/**
 * Says how many garments of the user's closet go with a garment. If there are none, the button leads to the closet or,
 * while that is empty, to adding garments.
 */
export function MatchingWith({ amountOfMatchedItems = 0, onPress, isLoading }: Props) {
  const styles = useStyles(rowStyles);
  const { colors } = useTheme();
  const { navigate } = useTypedNavigation();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const { allItemsCount } = useWardrobeStat();
  const isWardrobeEmpty = useIsWardrobeEmpty() && allItemsCount === 0;
  const hasMatches = amountOfMatchedItems > 0;
  function press() {
    if (hasMatches) onPress?.();
    else if (isWardrobeEmpty) addItem({ sourcePath: 'wardrobe_banner' });
    else navigate(ScreenNames.Root, { screen: TabsEnum.wardobeTab });
  }
  if (isLoading) return <Loader size="large" style={styles.row} />;
  const ink = hasMatches ? green : colors.black;
  return (
    <View style={[styles.row, hasMatches && styles.matched]}>
      <Icon name={hasMatches ? 'match' : 'hanger'} size={32} color={ink} />
      <Text style={styles.text}>{textFor(amountOfMatchedItems, isWardrobeEmpty)}</Text>
      <LightButton
        text={hasMatches ? strings.viewButton_viewAll : strings.viewButton_addItems}
        color="transparent"
        arrow
        arrowColor={ink}
        textStyle={{ color: ink }}
        onPress={press}
        style={styles.button}
      />
    </View>
  );
}

const green = '#3F7F39';

function textFor(matches: number, isWardrobeEmpty: boolean) {
  if (matches === 1) return strings.oneClosetMatch;
  if (matches > 0) return `${matches} ${strings.viewButton_wardrobe} ${strings.matches.toLowerCase()}`;
  if (isWardrobeEmpty) return `${strings.matchText_addItems}\n${strings.matchText_addItems2}`;
  return strings.matchText_doesNotMatch;
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      width: '100%',
      height: 'auto',
      minHeight: 68,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      marginTop: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    matched: { backgroundColor: 'rgba(211, 234, 182, 0.4)' },
    text: { ...text.header4.normal, flex: 1, fontWeight: '400' },
    button: { width: 'auto', paddingHorizontal: spacing.extraSmall },
  });
