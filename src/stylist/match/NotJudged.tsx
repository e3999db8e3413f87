import { strings } from '@/i18n/strings';
import { AlertBox } from '@/ui/alerts';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { noVerdictStyles } from './noVerdictStyles';

/** Shown instead of the result if a garment can't be judged. */
export function NotJudged({ reason }: { reason: string }) {
  const styles = useStyles(noVerdictStyles);
  const words = reason || strings.somethingWentWrong;
  return (
    <AlertBox says={words} style={styles.box}>
      <ExclamationMark size={32} />
      <Text style={styles.text}>{words}</Text>
    </AlertBox>
  );
}
