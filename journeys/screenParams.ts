import type { Backend } from './harness';

/** Parameters for the screens that can't open without. Those that need a function aren't among them. */
export async function screenParams(backend: Backend): Promise<Record<string, object>> {
  const { access_token } = await backend.switch<{ access_token: string }>('POST', 'login', {
    email: 'ann@example.com',
  });
  async function first(path: string) {
    const reply = await fetch(`${backend.url}/api/${path}`, { headers: { 'X-Pell-Auth-Token': access_token } });
    return (await reply.json()).items[0];
  }
  const [item, shot, look, task] = await Promise.all(
    ['v2/clothing_items?limit=1', 'user_clothing_items?limit=1', 'v3/profiles/me/looks?limit=1', 'crm/tasks'].map(
      first,
    ),
  );
  const palette = ['#C4002F', '#00693E', '#1C39BB', '#FFE600'];
  return {
    lookView: { look },
    clothingCard: { clothingItem: item },
    clothingItemsList: { data: [item] },
    recommendationsView: { item },
    matchFromWardrobe: { clothing_item_id: item.clothing_item_id },
    matchFromWardrobeHorizontal: {
      clothing_item_id: item.clothing_item_id,
      imageUrl: item.images[0].slices_info[0].url,
    },
    wardrobeClothingCard: { item: shot },
    editShot: { item: shot },
    collectionItemsScreen: { id: shot.image_id, mlCategory: shot.ml_category },
    wardrobeLooksCategories: { ml_category_group_type_id: 1 },
    wardrobeFilters: { filters: { ml_category_group_id: null } },
    addItemCongratulations: {},
    clothesDetectionErrorScreen: { errorType: 'connection error' },
    wardrobeEmailParsingResult: { task: { user_clothing_item_ids: [shot.image_id], user_clothing_items: [shot.item] } },
    photoDeclinedWithOptions: { task },
    colorAnalysisResults: { taskPair: [task, task] },
    colortypePalette: { palette },
    addColor: { allColors: palette },
    colorTypeSelectResult: { selectedColorTypeId: 30 },
    styleTypeSelectResult: { detectedArchetypeId: 39 },
    changeAvatar: { uri: item.images[0].slices_info[0].url },
    changeBodyType: { fromScreen: 'figure' },
    confirmChangeBodyType: { answerState: 1, fromScreen: 'figure' },
    figureView: { title: 'Long legs', figure_problem_solution_id: 1 },
    coupons: { title: 'Linterby', partner_id: 1 },
    successOperation: { bodyText: 'We have sent you a mail', buttonText: 'OK' },
    photoForWidget: {},
    onBoardVideo: { data: [{ title: 'Welcome' }] },
    cameraWithGallery: {},
    fitImageForDezovUr: { image: item.images[0].slices_info[0].url },
    matchResult: { shot },
    matchResultLight: { shot, flow: 'onboarding' },
    webWidgetShop: { link: `${backend.url}/shops/h2m/`, shopTitle: 'Lindelo', switchKey: 'h2m' },
    categoryPickForImage: { image: item.images[0].slices_info[0].url },
    applyTakenPictureAndroid: { image: item.images[0].slices_info[0].url },
    previewItemScreenV2: { imageUri: item.images[0].slices_info[0].url },
  };
}
