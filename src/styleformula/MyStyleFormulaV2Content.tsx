import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColorTypeBlock, FigureTypeBlock, StyleTypeBlock } from './page/blocks';
import { Configurations } from './page/Configurations';
import { HowStyleFormulaWorksBlock } from './page/HowStyleFormulaWorksBlock';
import { HowStyleFormulaWorksModal } from './page/HowStyleFormulaWorksModal';
import { useStyleFormulaWays } from './parts/useStyleFormulaWays';

export type StyleFormulaContentHandle = { scrollToPreferences: () => void };

/** The style formula and the user's preferences. Each block opens the screen where its part can be changed. */
export function MyStyleFormulaV2Content({ ref }: { ref?: Ref<StyleFormulaContentHandle> }) {
  const { archetype_id, figure_type_id } = useAccountContext();
  const { openColorType, openStyleType, openBodyType } = useStyleFormulaWays();
  const [isExplained, setIsExplained] = useState(false);
  const page = useRef<ScrollView>(null);
  const preferencesTop = useRef(0);
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles(pageStyles, bottom);

  useImperativeHandle(
    ref,
    () => ({ scrollToPreferences: () => page.current?.scrollTo({ y: preferencesTop.current, animated: true }) }),
    [],
  );

  return (
    <>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentInsetAdjustmentBehavior="automatic"
        contentContainerStyle={styles.content}
      >
        <HowStyleFormulaWorksBlock onPress={() => setIsExplained(true)} />
        <ColorTypeBlock onDiscover={openColorType} />
        <StyleTypeBlock archetypeId={archetype_id} onDiscover={openStyleType} />
        <FigureTypeBlock figureTypeId={figure_type_id} onDiscover={openBodyType} />
        <Configurations onLayout={({ nativeEvent }) => (preferencesTop.current = nativeEvent.layout.y)} />
      </ScrollView>
      <HowStyleFormulaWorksModal modalVisible={isExplained} setModalVisible={setIsExplained} />
    </>
  );
}

const pageStyles = ({ spacing }: Theme, bottom: number) =>
  StyleSheet.create({
    content: {
      gap: spacing.medium,
      padding: spacing.medium,
      paddingTop: spacing.extraSmall,
      paddingBottom: bottom + spacing.medium,
    },
  });
