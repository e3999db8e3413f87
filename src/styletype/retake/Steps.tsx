import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { LargeButton } from '@/ui/LargeButton';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

export type Step = {
  key: string;
  /** The third of the retake to which the step belongs, counted from 0. */
  part: number;
  /** Renders the step. `isInPlace`: it is the current page, and not moving. */
  draw: (isInPlace: boolean) => ReactNode;
  /** Whether the step's question has an answer. True by default. */
  isAnswered?: boolean;
};

type Props = {
  steps: Step[];
  /** The text of the last step's button. By default the same as for the other steps. */
  lastText?: string;
  onEnd: () => void;
  isBusy?: boolean;
};

/** Some of the retake's steps, one at a time. Only the button turns the pages, not a swipe. */
export function Steps({ steps, lastText = strings.gotIt, onEnd, isBusy = false }: Props) {
  const styles = useStyles(pageStyles);
  const [page, setPage] = useState(0);
  const { part, isAnswered = true } = steps[page];
  const isLast = page === steps.length - 1;
  return (
    <AboveKeyboard>
      <StoriesCounterBar currentSlide={part} slidesLength={3} />
      <Pager page={page} keys={steps.map(({ key }) => key)} renderPage={(i, isInPlace) => steps[i].draw(isInPlace)} />
      <LargeButton
        text={isLast ? lastText : strings.gotIt}
        disabled={!isAnswered || isBusy}
        isLoading={isBusy}
        onPress={isLast ? onEnd : () => setPage(page + 1)}
        style={styles.button}
      />
    </AboveKeyboard>
  );
}

const pageStyles = ({ spacing }: Theme) => StyleSheet.create({ button: { margin: spacing.medium } });
