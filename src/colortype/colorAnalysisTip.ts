import { storedState } from '@/state/storedState';

/** Whether the user has closed the tip that their color type could be known better, or has followed it. */
export const isColorAnalysisTipClosed = storedState<boolean>('color_analysis_tip');
void isColorAnalysisTipClosed.read(); // known before the first draw, so that nothing has to make room for the tip

export const closeColorAnalysisTip = () => void isColorAnalysisTipClosed.change(() => true);
