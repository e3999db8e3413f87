import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { fixedTextSize, textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { type TabName, TabsEnum } from '../screenNames';
import { AIStylistIcon } from './AIStylistIcon';
import { tabs } from './tabs';
import { useKeyboardHidesTabBar } from './useKeyboardHidesTabBar';

interface Props {
  inFront: string;
  onPress: (tab: TabName) => void;
}

export function TabBar({ inFront, onPress }: Props) {
  const { contextChatCall2 } = useExperiments();
  const styles = useStyles(barStyles);
  const isHidden = useKeyboardHidesTabBar(inFront === TabsEnum.webWidgetTab);
  if (isHidden) return null;
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      <View role="tablist" style={styles.tabs}>
        {Object.values(TabsEnum).map((tab) => (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={tab === inFront}
            onPress={() => onPress(tab)}
            style={styles.tab}
          >
            {contextChatCall2.value && tab === TabsEnum.webWidgetTab ? (
              <AIStylistIcon focused={tab === inFront} />
            ) : (
              <LabelledIcon tab={tab} focused={tab === inFront} isNew={contextChatCall2.value} />
            )}
          </Pressable>
        ))}
      </View>
    </SafeAreaView>
  );
}

function LabelledIcon({ tab, focused, isNew }: { tab: TabName; focused: boolean; isNew: boolean }) {
  const { colors } = useTheme();
  const { icon, newIcon, title } = tabs[tab];
  const color = focused ? colors.primary : colors.mirage;
  return (
    <>
      <Icon name={isNew ? newIcon : icon} color={color} />
      <Text numberOfLines={1} style={[isNew ? textSize(12) : fixedTextSize(10), { color }]}>
        {strings[title]}
      </Text>
    </>
  );
}

const barStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    bar: { backgroundColor: colors.white, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.gray21 },
    tabs: { flexDirection: 'row', alignItems: 'center', minHeight: spacing.tabBarHeight, paddingTop: 6 },
    tab: { flex: 1, alignItems: 'center', gap: spacing.ultraSmall, paddingBottom: 6 },
  });
