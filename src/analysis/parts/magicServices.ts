/** The steps of the animation that follows an analysis. */
export enum MagicServices {
  RenderPersonalColors,
  RenderColortypeColors,
  RenderFabrics,
  RenderPrints,
  RenderFinal,
  RenderClothes,
  RenderLooks,
  RenderResult,
  RenderLandmarks,
}
