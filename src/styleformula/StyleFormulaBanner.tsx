import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CollapsedBanner } from './banner/CollapsedBanner';
import { ColorAnalysisTip } from './banner/ColorAnalysisTip';
import { Panel } from './banner/Panel';
import { useOpenStyleFormula } from './banner/useOpenStyleFormula';
import { ViewButton } from './banner/ViewButton';

interface Props {
  /** Shows no title, but can be collapsed to a pill. */
  collapsible?: boolean;
  /** Whether it is collapsed at first. */
  collapsed?: boolean;
  /** The position of the button that opens the style formula: below its parts, or beside the title. */
  viewButtonPosition?: 'default' | 'top';
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** A summary of the user's style formula, which opens its page. */
export function StyleFormulaBanner({ collapsible = false, collapsed = false, ...props }: Props) {
  const { viewButtonPosition = 'default', title = strings.styleFormulaModal_navbar, style } = props;
  const [isCollapsed, setIsCollapsed] = useState(collapsed);
  const open = useOpenStyleFormula();
  const styles = useStyles(bannerStyles);
  if (isCollapsed) return <CollapsedBanner onPress={() => setIsCollapsed(false)} style={style} />;

  return (
    <View style={[styles.banner, style]}>
      {!collapsible && (
        <View style={styles.heading}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {viewButtonPosition === 'top' && <ViewButton onPress={open} />}
        </View>
      )}
      <ColorAnalysisTip />
      <Panel open={open} hasButton={viewButtonPosition === 'default'}>
        {collapsible && (
          <LargeButton
            secondary
            withChevron
            text={strings.hide}
            uppercase={false}
            onPress={() => setIsCollapsed(true)}
            style={styles.hide}
          />
        )}
      </Panel>
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    banner: { gap: spacing.small },
    heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.small },
    title: { ...text.display, flexShrink: 1 },
    hide: { minHeight: 48, margin: spacing.medium, marginTop: 0, borderColor: colors.white },
  });
