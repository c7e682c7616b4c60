import { config } from '@/config';

const { API_URL, Policy_API_URL, ZAYNAX_HOSTNAME } = config;

const base = {
  profile: `${API_URL}/profile-service/v1`,
  profilev2: `${API_URL}/profile-service/v2`,
  leadgen: `${API_URL}/leadgeneration/v1`,
  lifecard: `${API_URL}/life-card/v1`,
  ramadan: `${API_URL}/ramadan-service/v1`,
  diabetic: `${API_URL}/diabetic-service/v1`,
  userActivity: `${API_URL}/user-activity/v1`,
  dailyAssessment: `${API_URL}/daily-assessment/v1`,
  freeDoctor: `${API_URL}/doctor-consultation`,
  customerOnboarding: `${API_URL}/customer-onboarding`,
  dashboard: `${API_URL}/home-dashboard/v2`,
  carePathWay: `${API_URL}/care-pathways/v1`,
  carePathWayv2: `${API_URL}/care-pathways/v2`,
  cardiacAssessment: `${API_URL}/cardiac-assessment/v1`,
  calorieAssessment: `${API_URL}/daily-assessment/v1`,
  auth: `${API_URL}/auth/v1`,
  login: `${API_URL}/auth/v2`,
  loginBanner: `${API_URL}/health-mart/v1`,
  oauth2: `${API_URL}/auth`,
  showLead: `${API_URL}/leadgeneration/v1`,
  policyService: `${Policy_API_URL}/policy-service/api/v1`,
  audit: `${API_URL}/user-activity/api/v2`,
  appVersionUpdateCheck: `${API_URL}/auth/check-app-version/v1`,
  tnpsService: `${API_URL}/data-migration/v1`,
  documentTrackingService: `${Policy_API_URL}/policy-service/api/v1`,
};

const getBaseUrl = (key: keyof typeof base) => base[key];

/** Every server operation by service and name. `:name` is a placeholder that `getUrl` fills in. */
export const ENDPOINTS = {
  profileService: {
    getProfile: `${getBaseUrl('profile')}/user-profile/:uuid`,
    getProfile2: `${getBaseUrl('profile')}/user-profile/version3_:uuid`,
    updateField: `${getBaseUrl('profilev2')}/user-profile/:uuid`,
    updateAssessmentFields: `${getBaseUrl('profile')}/user-profile/:uuid/:field`,
    removeField: `${getBaseUrl('profile')}/user-profile/:uuid/:field`,
    uploadPhoto: `${getBaseUrl('profilev2')}/user-profile/:uuid/upload-photo`,
    removePhoto: `${getBaseUrl('profile')}/user-profile/:uuid/photo`,
    upgradeMembership: `${getBaseUrl('profile')}/user-membership/upgrade`,
    calculateBmi: `${getBaseUrl('profile')}/user-profile/:uuid/bmi`,
    delectUserQuestion: `${getBaseUrl('profile')}/questions/get`,
    delectUserQAnswer: `${getBaseUrl('profile')}/questions/save-answer`,
    userDelectionNotify: `${getBaseUrl('profile')}/user-deletion/update-status`,
  },
  userActivity: {
    saveUserActivity: `${getBaseUrl('userActivity')}/save`,
    getUserActivityCount: `${getBaseUrl('userActivity')}/user-clicks/:uuid`,
    getUserSpecificPromo: `${getBaseUrl('userActivity')}/promo-content`,
    savePromoActivityClicked: `${getBaseUrl('userActivity')}/promo-content/promo-content-visited`,
  },
  manageFamilyMembers: {
    list: `${getBaseUrl('profile')}/user-profile/:uuid/associates`,
    list2: `${getBaseUrl('profile')}/user-profile/version3_:uuid/associates`,
    getMemberDetail: `${getBaseUrl('profile')}/user-profile/:uuid/associate/:associateId`,
    createOrUpdate: `${getBaseUrl('profile')}/user-profile/:uuid/associate`,
    removeMember: `${getBaseUrl('profile')}/user-profile/:uuid/associate/:id`,
    updateHeightWeight: `${getBaseUrl('profile')}/user-profile/:uuid/heightandweight`,
  },
  leadgenService: {
    generateEnquiry: `${getBaseUrl('leadgen')}/generate`,
    getLocation: `${getBaseUrl('leadgen')}/geographic/regions`,
    getLastLeadInfo: `${getBaseUrl('leadgen')}/:uuid/lead-info`,
  },
  bloodSugar: {
    getBloodSugarData: `${getBaseUrl('diabetic')}/:id/blood-sugar-tracker`,
    saveBloodSugar: `${getBaseUrl('diabetic')}/blood-sugar`,
    bloodSugarList: `${getBaseUrl('diabetic')}/blood-sugar-list/:type`,
    formDataList: `${getBaseUrl('diabetic')}/blood-sugar/form-datalist`,
    saveLastVisitedProfile: `${getBaseUrl('diabetic')}/latest-visited-profile`,
  },
  lifeCardService: {
    visitedHospitals: `${getBaseUrl('lifecard')}/visited-hospitals/:uuid`,
    savePastVisit: `${getBaseUrl('lifecard')}/visited-hospital`,
    regions: `${getBaseUrl('lifecard')}/regions`,
    verifyDiscount: `${getBaseUrl('lifecard')}/:uuid/availed-discount`,
    downloadLifeCard: `${getBaseUrl('lifecard')}/life-card-download/:uuid`,
  },
  ramadanService: {
    getAllDzikr: `${getBaseUrl('ramadan')}/:uuid/dzikr-cards`,
    getRamadanTiming: `${getBaseUrl('ramadan')}/ramadan-timing`,
    updateDzikrCount: `${getBaseUrl('ramadan')}/:uuid/dzikr-card`,
    updateDzikrName: `${getBaseUrl('ramadan')}/:uuid/dzikr-card`,
    deleteDzikr: `${getBaseUrl('ramadan')}/:uuid/dzikr-card`,
    createDzikr: `${getBaseUrl('ramadan')}/:uuid/dzikr-card`,
    getRegions: `${getBaseUrl('ramadan')}/regions`,
    getTimings: `${getBaseUrl('ramadan')}/timings`,
  },
  diabeticAssesment: {
    saveAssesment: `${getBaseUrl('diabetic')}/:uuid/assessment`,
  },
  dailyAssessmentService: {
    postAssessment: `${getBaseUrl('dailyAssessment')}/save`,
  },
  freeDoctorConsultation: {
    diagnosisList: `${getBaseUrl('freeDoctor')}/diagnosis`,
    saveSymptoms: `${getBaseUrl('freeDoctor')}/user-diagnosis`,
  },
  zaynaxService: {
    initConsultation: `${getBaseUrl('freeDoctor')}/schedule-doctor-appointment`,
    initSocketConnection: ZAYNAX_HOSTNAME,
    closeChat: `${getBaseUrl('freeDoctor')}/chat-close`,
    uploadFile: `${ZAYNAX_HOSTNAME}/image_service/chat/patient`,
    dynamicUploadPath: '/image_service/chat/patient',
  },
  customerOnboarding: {
    searchHospitals: `${getBaseUrl('customerOnboarding')}/v1/general-hospitals`,
    saveOnboardQuest: `${getBaseUrl('customerOnboarding')}/v1/:uuid/onboarding-questionnaire`,
    getNotificationInfo: `${getBaseUrl('customerOnboarding')}/v1/:uuid/notification-info`,
    fetchOnboardQuest: `${getBaseUrl('customerOnboarding')}/v1/questionnaires`,
    healthCheckPoint: `${getBaseUrl('customerOnboarding')}/actuator/health`,
  },
  homeDashboard: {
    getWhatsNew: `${getBaseUrl('dashboard')}/whats-new`,
    getExternalResource: `${getBaseUrl('dashboard')}/external-resources`,
    getNotificationCards: `${getBaseUrl('dashboard')}/notifications/:uuid`,
    getNotificationCardsLatest: `${getBaseUrl('dashboard')}/notifications/latest/:uuid`,
    getMyHealth: `${getBaseUrl('dashboard')}/my-health`,
    getDashBoardIcons: `${getBaseUrl('dashboard')}/prerequisite/icons`,
    getShowLeadValue: `${getBaseUrl('showLead')}/show-lead/:uuid`,
    getPolicyDetails: `${getBaseUrl('policyService')}/policy/policy-info/list`,
    registerPolicy: `${getBaseUrl('policyService')}/register/policy`,
    sendOtp: `${getBaseUrl('policyService')}/otp/sendOtp`,
    policyDocOtp: `${getBaseUrl('policyService')}/document-tracker/sendOtp`,
    validateOtp: `${getBaseUrl('policyService')}/otp/validate`,
    policyDocValidateOtp: `${getBaseUrl('policyService')}/document-tracker/otp/validate`,
    getOfferCategorys: `${getBaseUrl('dashboard')}/my-offers/categories`,
    getOfferVendors: `${getBaseUrl('dashboard')}/my-offers/vendors/`,
    getOfferDiscounts: `${getBaseUrl('dashboard')}/my-offers/`,
    getVisitedIcons: `${getBaseUrl('dashboard')}/prerequisite/icons/:uuid`,
    getbestDeals: `${getBaseUrl('dashboard')}/best-deals/app`,
    offerBannerDeals: `${getBaseUrl('dashboard')}/offer-banner/app`,
    offerBannerActivityLog: `${getBaseUrl('dashboard')}/offer-banner/save-activity-log`,
    offerAgentDeals: `${getBaseUrl('policyService')}/agent/details-by-uuid`,
  },
  careVitalisPathways: {
    careVitalisPathways: `${getBaseUrl('carePathWayv2')}/:uuid`,
  },
  carePathWay: {
    getCarePathWay: `${getBaseUrl('carePathWayv2')}/:uuid/pathways`,
    getViewDetails: `${getBaseUrl('carePathWay')}/:uuid/viewDetails`,
  },
  cardiacAssessment: {
    saveCardiacAssessment: `${getBaseUrl('cardiacAssessment')}/:uuid/save`,
  },
  calorieAssessment: {
    saveCalorieAssessment: `${getBaseUrl('calorieAssessment')}/calorie-calculator/save`,
  },
  registration: {
    registrationWithPolicy: `${getBaseUrl('auth')}/register/policy`,
    registrationEmail: `${getBaseUrl('auth')}/register/user`,
    confirmRegistration: `${getBaseUrl('auth')}/register/confirm`,
    deletionUserCheck: `${getBaseUrl('auth')}/register/is-ping-user`,
    getUserGivenName: `${getBaseUrl('auth')}/register/given-name`,
  },
  otp: {
    sendOtp: `${getBaseUrl('auth')}/otp/sendOtp`,
    validateOtp: `${getBaseUrl('auth')}/otp/validate`,
  },
  login: {
    loginCustOff: `${getBaseUrl('login')}/login`,
    loginValidateOtp: `${getBaseUrl('oauth2')}/oauth2/token`,
  },
  loginBanner: {
    getLoginBanner: `${getBaseUrl('loginBanner')}/banner-config/get?isActive=true`,
    saveVendorVisitedLog: `${getBaseUrl('loginBanner')}/vendors/page-visited-log`,
    getSearchData: `${getBaseUrl('loginBanner')}/medeasy/search-medicines`,
    getProducts: `${getBaseUrl('loginBanner')}/medeasy/products/by-category`,
  },
  waterReminderLog: {
    saveWaterReminderLog: `${getBaseUrl('dailyAssessment')}/water-reminder-log/save`,
  },
  userAudit: {
    saveUserAudit: `${getBaseUrl('audit')}/save-user-audit-log`,
    getProfileSettings: `${getBaseUrl('audit')}/fetch-profile-settings/:uuid`,
    saveProfileSettings: `${getBaseUrl('audit')}/save-profile-settings`,
    getPrayerTiming: `${getBaseUrl('audit')}/fetch-prayer-timing`,
    getPrayers: `${getBaseUrl('audit')}/prayers/`,
  },
  appUpdateCheck: {
    versionCheck: `${getBaseUrl('appVersionUpdateCheck')}/check`,
  },
  tnpsService: {
    showTnpsCheck: `${getBaseUrl('tnpsService')}/rating/get-primary-question`,
    tnpsQuestionDetails: `${getBaseUrl('tnpsService')}/rating/get-tnps-details`,
    tnpsSaveFeedback: `${getBaseUrl('tnpsService')}/rating/save-feedback`,
  },
  productRepository: {
    getProducts: `${getBaseUrl('policyService')}/product-repository/app/get-product`,
    getProductCategory: `${getBaseUrl('policyService')}/product-repository/app/get-product-category`,
    getProductDetails: `${getBaseUrl('policyService')}/product-repository/app/get-product-detail`,
    getProductRiders: `${getBaseUrl('policyService')}/product-repository/app/get-product-riders`,
    getProductSuggestion: `${getBaseUrl('policyService')}/product-repository/app/get-product-suggestion`,
  },
  productRecommendation: {
    getProductQuestions: `${getBaseUrl('policyService')}/product-recommendation/app/get-product-questions`,
    getProductKeywords: `${getBaseUrl('policyService')}/product-recommendation/app/get-product-keywords`,
    saveRuleBasedAnswers: `${getBaseUrl('policyService')}/product-recommendation/app/save-answers`,
    checkRecommendationProcess: `${getBaseUrl('policyService')}/product-recommendation/app/check-recommendation-process`,
  },
  documentTracker: {
    documentTrackingServiceData: `${getBaseUrl('documentTrackingService')}/policy/document-tracker`,
  },
} as const;
/** A placeholder for the user's uuid in the few requests that send none. */
export const UUID = '6f1c2a10-7b3e-11ee-8c99-0242ac120002';

type Endpoints = typeof ENDPOINTS;

/** Values are inserted unescaped: encode user input before passing it. */
export function getUrl<Service extends keyof Endpoints>(
  service: Service,
  operation: keyof Endpoints[Service],
  names: readonly string[] = [],
  values: readonly (string | number)[] = [],
): string {
  let url = ENDPOINTS[service][operation] as string;
  if (!values.length) return url;
  names.forEach((name, index) => {
    url = url.replace(`:${name}`, () => String(values[index])); // a function, so that "$&" in a value stays text
  });
  return url;
}

export const createRequestAction = (name: string) => ({
  REQUEST: `${name}_request`,
  SUCCESS: `${name}_success`,
  FAIL: `${name}_fail`,
});
