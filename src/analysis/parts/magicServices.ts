/** The steps that the animation after an analysis can run through. */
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
