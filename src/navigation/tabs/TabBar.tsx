import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings, type TextKey } from '@/i18n/strings';

import { type TabName, TabsEnum } from '../screenNames';

interface Props {
  inFront: string;
  onPress: (tab: TabName) => void;
}

export function TabBar({ inFront, onPress }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ name, title }) => (
        <Pressable
          key={name}
          role="tab"
          aria-selected={name === inFront}
          onPress={() => onPress(name)}
          style={styles.tab}
        >
          <Text>{strings[title]}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const tabs: { name: TabName; title: TextKey }[] = [
  { name: TabsEnum.servicesTab, title: 'tab_1' },
  { name: TabsEnum.catalogTab, title: 'tab_2' },
  { name: TabsEnum.webWidgetTab, title: 'tab_3' },
  { name: TabsEnum.wardobeTab, title: 'tab_4' },
  { name: TabsEnum.profileTab, title: 'tab_5' },
];

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: 6 },
  tab: { flex: 1, alignItems: 'center' },
});
