/** The screens that take a selfie, in one file to load: what they share then stays out of the app's start. */
export { default as ColorAnalysisCameraScreen } from './reanalysis/ColorAnalysisCameraScreen';
export { default as StyleTypeAnalysisScreen } from './selfie/StyleTypeAnalysisScreen';
