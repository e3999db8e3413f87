/** All that shows the style formula's page, as one file to load: what they share stays out of the start. */
export { MyStyleFormulaV2Content } from './page/FormulaContent';
export { default as MyStyleFormulaScreen } from './page/MyStyleFormulaScreen';
export { default as StyleFormulaOverlay } from './page/StyleFormulaOverlay';
