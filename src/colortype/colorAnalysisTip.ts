import { storedState } from '@/state/storedState';

/** Whether the user has closed or followed the tip to have their color type analyzed more accurately. */
export const isColorAnalysisTipClosed = storedState<boolean>('color_analysis_tip');
// loaded before the first render, so that the page doesn't jump when the tip appears
void isColorAnalysisTipClosed.read();

export const closeColorAnalysisTip = () => void isColorAnalysisTipClosed.change(() => true);
