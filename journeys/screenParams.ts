import type { Backend } from './harness';

/** In place of a function, see GalleryHost.tsx. */
const callback = '() => {}';

/** Parameters for the screens that can't open without. */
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
  const picture: string = item.images[0].slices_info[0].url;
  const scan = { weight: '60', isSelfie: true, frontPhoto: picture, sidePhoto: picture };
  const tiles = [{ title: 'Coats', ordering: 1, onPress: callback }];
  const palette = ['#C4002F', '#00693E', '#1C39BB', '#FFE600'];
  return {
    lookView: { look },
    clothingCard: { clothingItem: item },
    clothingItemsList: { data: [item] },
    recommendationsView: { item },
    matchFromWardrobe: { clothing_item_id: item.clothing_item_id },
    matchFromWardrobeHorizontal: {
      clothing_item_id: item.clothing_item_id,
      imageUrl: picture,
    },
    wardrobeClothingCard: { item: shot },
    editShot: { item: shot },
    collectionItemsScreen: { id: shot.image_id, mlCategory: shot.ml_category },
    wardrobeLooksCategories: { ml_category_group_type_id: 1 },
    wardrobeFilters: { filters: { ml_category_group_id: null }, onSave: callback },
    addItemCongratulations: {},
    clothesDetectionErrorScreen: { errorType: 'connection error', onTryAgain: callback },
    wardrobeEmailParsingResult: { task: { user_clothing_item_ids: [shot.image_id], user_clothing_items: [shot.item] } },
    photoDeclinedWithOptions: { task },
    colorAnalysisResults: { taskPair: [task, task] },
    colortypePalette: { palette },
    addColor: { allColors: palette },
    colorTypeSelectResult: { selectedColorTypeId: 30 },
    styleTypeSelectResult: { detectedArchetypeId: 39 },
    changeAvatar: { uri: picture },
    changeBodyType: { fromScreen: 'figure' },
    confirmChangeBodyType: { answerState: 1, fromScreen: 'figure' },
    figureView: { title: 'Long legs', figure_problem_solution_id: 1 },
    coupons: { title: 'Linterby', partner_id: 1 },
    successOperation: { bodyText: 'We have sent you a mail', buttonText: 'OK' },
    photoForWidget: { onContinue: callback },
    onBoardVideo: { data: [{ title: 'Welcome' }] },
    cameraWithGallery: { onTakeImage: callback },
    fitImageForDezovUr: { image: picture },
    matchResult: { shot },
    matchResultLight: { shot, onContinue: callback, onTryAnother: callback, flow: 'onboarding' },
    webWidgetShop: { link: `${backend.url}/shops/h2m/`, shopTitle: 'Lindelo', switchKey: 'h2m' },
    categoryPickForImage: { image: picture, handlePick: callback },
    applyTakenPictureAndroid: { image: picture, handlePick: callback },
    previewItemScreenV2: { imageUri: picture },
    categorySelectV2: { onContinue: callback },
    wardrobeChooseCategory: { onChange: callback },
    chooseCategoryModal: { onChange: callback },
    userClothingItemsDetection: {
      uploadData: [{ photo_url: picture, app_screen: 'wardrobe_v2', index: 0 }],
      uploadDirectly: true,
      title: 'Select items',
      buttonText: 'Continue',
      selectType: 0,
      feature: 'Wardrobe',
      onButtonPress: callback,
      onOpenErrorScreen: callback,
    },
    photoError: { errorMessage: 'There is no outfit on the photo' },
    outfitFoundItems: { shots: [shot.item], originalUrl: picture },
    checkInCompleted: { itemsAdded: 2 },
    analyzePhoto: { imageUri: picture, ml_category_group_id: 1 },
    changeHeight: { shape: 1 },
    results: { images: [picture, picture, picture] },
    resultsV2: { images: [picture, picture, picture] },
    archetypeRecommendation: { atd: { title: 'Shoes', description: ['Choose light ones', 'Slim'], image: picture } },
    kivLoaderScreen: { photo: picture },
    profileFilter: { filter: 'season' },
    outfitsFilters: { query: {}, chosen: [], onChoose: callback },
    wardrobeCatalogLooks: { onContinue: callback },
    onboardingLooks: { looksFilter: 'all', onPress: callback },
    confirmation: {
      save: 'Save',
      confirmationText: 'Are you sure?',
      warning: '',
      imageSource: { uri: picture },
      imageStyle: { width: 160, height: 160 },
      imageSubtitle: 'Deep Winter',
      markPosition: { top: 4, right: 4 },
    },
    catCategories: { title: 'Clothing', data: tiles },
    subcatCategories: { title: 'Clothing', data: tiles },
    promoNew: { promocodes: [{ coupon_id: 1, partner_id: 1, description: 'A tenth off', coupon_code: 'TENTH' }] },
    figureRecommendations: { figure_problem_id: 1, title: 'Show off your waist' },
    editBodyMeasurementScreen: { resource_name: 'waist' },
    bodyCamera: scan,
    bodyPhotoReviewResult: scan,
    processBodyPhotos: scan,
    failedBodyPhotoAnalysis: scan,
    bodyAnalysisResult: scan,
    myStyleResults: {},
    retakeStyleType: {},
    videoInstruction: {},
    cameraNetworkError: { onRetry: callback },
  };
}
