import { config } from '../config';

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

/** Every server operation by service and name. A colon and a name stand for a value that `getUrl` fills in. */
export const ENDPOINTS = {
  profileService: {
    getProfile: `${base.profile}/user-profile/:uuid`,
    getProfile2: `${base.profile}/user-profile/version3_:uuid`,
    updateField: `${base.profilev2}/user-profile/:uuid`,
    updateAssessmentFields: `${base.profile}/user-profile/:uuid/:field`,
    removeField: `${base.profile}/user-profile/:uuid/:field`,
    uploadPhoto: `${base.profilev2}/user-profile/:uuid/upload-photo`,
    removePhoto: `${base.profile}/user-profile/:uuid/photo`,
    upgradeMembership: `${base.profile}/user-membership/upgrade`,
    calculateBmi: `${base.profile}/user-profile/:uuid/bmi`,
    delectUserQuestion: `${base.profile}/questions/get`,
    delectUserQAnswer: `${base.profile}/questions/save-answer`,
    userDelectionNotify: `${base.profile}/user-deletion/update-status`,
  },
  userActivity: {
    saveUserActivity: `${base.userActivity}/save`,
    getUserActivityCount: `${base.userActivity}/user-clicks/:uuid`,
    getUserSpecificPromo: `${base.userActivity}/promo-content`,
    savePromoActivityClicked: `${base.userActivity}/promo-content/promo-content-visited`,
  },
  manageFamilyMembers: {
    list: `${base.profile}/user-profile/:uuid/associates`,
    list2: `${base.profile}/user-profile/version3_:uuid/associates`,
    getMemberDetail: `${base.profile}/user-profile/:uuid/associate/:associateId`,
    createOrUpdate: `${base.profile}/user-profile/:uuid/associate`,
    removeMember: `${base.profile}/user-profile/:uuid/associate/:id`,
    updateHeightWeight: `${base.profile}/user-profile/:uuid/heightandweight`,
  },
  leadgenService: {
    generateEnquiry: `${base.leadgen}/generate`,
    getLocation: `${base.leadgen}/geographic/regions`,
    getLastLeadInfo: `${base.leadgen}/:uuid/lead-info`,
  },
  bloodSugar: {
    getBloodSugarData: `${base.diabetic}/:id/blood-sugar-tracker`,
    saveBloodSugar: `${base.diabetic}/blood-sugar`,
    bloodSugarList: `${base.diabetic}/blood-sugar-list/:type`,
    formDataList: `${base.diabetic}/blood-sugar/form-datalist`,
    saveLastVisitedProfile: `${base.diabetic}/latest-visited-profile`,
  },
  lifeCardService: {
    visitedHospitals: `${base.lifecard}/visited-hospitals/:uuid`,
    savePastVisit: `${base.lifecard}/visited-hospital`,
    regions: `${base.lifecard}/regions`,
    verifyDiscount: `${base.lifecard}/:uuid/availed-discount`,
    downloadLifeCard: `${base.lifecard}/life-card-download/:uuid`,
  },
  ramadanService: {
    getAllDzikr: `${base.ramadan}/:uuid/dzikr-cards`,
    getRamadanTiming: `${base.ramadan}/ramadan-timing`,
    updateDzikrCount: `${base.ramadan}/:uuid/dzikr-card`,
    updateDzikrName: `${base.ramadan}/:uuid/dzikr-card`,
    deleteDzikr: `${base.ramadan}/:uuid/dzikr-card`,
    createDzikr: `${base.ramadan}/:uuid/dzikr-card`,
    getRegions: `${base.ramadan}/regions`,
    getTimings: `${base.ramadan}/timings`,
  },
  diabeticAssesment: {
    saveAssesment: `${base.diabetic}/:uuid/assessment`,
  },
  dailyAssessmentService: {
    postAssessment: `${base.dailyAssessment}/save`,
  },
  freeDoctorConsultation: {
    diagnosisList: `${base.freeDoctor}/diagnosis`,
    saveSymptoms: `${base.freeDoctor}/user-diagnosis`,
  },
  zaynaxService: {
    initConsultation: `${base.freeDoctor}/schedule-doctor-appointment`,
    initSocketConnection: ZAYNAX_HOSTNAME,
    closeChat: `${base.freeDoctor}/chat-close`,
    uploadFile: `${ZAYNAX_HOSTNAME}/image_service/chat/patient`,
    dynamicUploadPath: '/image_service/chat/patient',
  },
  customerOnboarding: {
    searchHospitals: `${base.customerOnboarding}/v1/general-hospitals`,
    saveOnboardQuest: `${base.customerOnboarding}/v1/:uuid/onboarding-questionnaire`,
    getNotificationInfo: `${base.customerOnboarding}/v1/:uuid/notification-info`,
    fetchOnboardQuest: `${base.customerOnboarding}/v1/questionnaires`,
    healthCheckPoint: `${base.customerOnboarding}/actuator/health`,
  },
  homeDashboard: {
    getWhatsNew: `${base.dashboard}/whats-new`,
    getExternalResource: `${base.dashboard}/external-resources`,
    getNotificationCards: `${base.dashboard}/notifications/:uuid`,
    getNotificationCardsLatest: `${base.dashboard}/notifications/latest/:uuid`,
    getMyHealth: `${base.dashboard}/my-health`,
    getDashBoardIcons: `${base.dashboard}/prerequisite/icons`,
    getShowLeadValue: `${base.showLead}/show-lead/:uuid`,
    getPolicyDetails: `${base.policyService}/policy/policy-info/list`,
    registerPolicy: `${base.policyService}/register/policy`,
    sendOtp: `${base.policyService}/otp/sendOtp`,
    policyDocOtp: `${base.policyService}/document-tracker/sendOtp`,
    validateOtp: `${base.policyService}/otp/validate`,
    policyDocValidateOtp: `${base.policyService}/document-tracker/otp/validate`,
    getOfferCategorys: `${base.dashboard}/my-offers/categories`,
    getOfferVendors: `${base.dashboard}/my-offers/vendors/`,
    getOfferDiscounts: `${base.dashboard}/my-offers/`,
    getVisitedIcons: `${base.dashboard}/prerequisite/icons/:uuid`,
    getbestDeals: `${base.dashboard}/best-deals/app`,
    offerBannerDeals: `${base.dashboard}/offer-banner/app`,
    offerBannerActivityLog: `${base.dashboard}/offer-banner/save-activity-log`,
    offerAgentDeals: `${base.policyService}/agent/details-by-uuid`,
  },
  careVitalisPathways: {
    careVitalisPathways: `${base.carePathWayv2}/:uuid`,
  },
  carePathWay: {
    getCarePathWay: `${base.carePathWayv2}/:uuid/pathways`,
    getViewDetails: `${base.carePathWay}/:uuid/viewDetails`,
  },
  cardiacAssessment: {
    saveCardiacAssessment: `${base.cardiacAssessment}/:uuid/save`,
  },
  calorieAssessment: {
    saveCalorieAssessment: `${base.calorieAssessment}/calorie-calculator/save`,
  },
  registration: {
    registrationWithPolicy: `${base.auth}/register/policy`,
    registrationEmail: `${base.auth}/register/user`,
    confirmRegistration: `${base.auth}/register/confirm`,
    deletionUserCheck: `${base.auth}/register/is-ping-user`,
    getUserGivenName: `${base.auth}/register/given-name`,
  },
  otp: {
    sendOtp: `${base.auth}/otp/sendOtp`,
    validateOtp: `${base.auth}/otp/validate`,
  },
  login: {
    loginCustOff: `${base.login}/login`,
    loginValidateOtp: `${base.oauth2}/oauth2/token`,
  },
  loginBanner: {
    getLoginBanner: `${base.loginBanner}/banner-config/get?isActive=true`,
    saveVendorVisitedLog: `${base.loginBanner}/vendors/page-visited-log`,
    getSearchData: `${base.loginBanner}/medeasy/search-medicines`,
    getProducts: `${base.loginBanner}/medeasy/products/by-category`,
  },
  waterReminderLog: {
    saveWaterReminderLog: `${base.dailyAssessment}/water-reminder-log/save`,
  },
  userAudit: {
    saveUserAudit: `${base.audit}/save-user-audit-log`,
    getProfileSettings: `${base.audit}/fetch-profile-settings/:uuid`,
    saveProfileSettings: `${base.audit}/save-profile-settings`,
    getPrayerTiming: `${base.audit}/fetch-prayer-timing`,
    getPrayers: `${base.audit}/prayers/`,
  },
  appUpdateCheck: {
    versionCheck: `${base.appVersionUpdateCheck}/check`,
  },
  tnpsService: {
    showTnpsCheck: `${base.tnpsService}/rating/get-primary-question`,
    tnpsQuestionDetails: `${base.tnpsService}/rating/get-tnps-details`,
    tnpsSaveFeedback: `${base.tnpsService}/rating/save-feedback`,
  },
  productRepository: {
    getProducts: `${base.policyService}/product-repository/app/get-product`,
    getProductCategory: `${base.policyService}/product-repository/app/get-product-category`,
    getProductDetails: `${base.policyService}/product-repository/app/get-product-detail`,
    getProductRiders: `${base.policyService}/product-repository/app/get-product-riders`,
    getProductSuggestion: `${base.policyService}/product-repository/app/get-product-suggestion`,
  },
  productRecommendation: {
    getProductQuestions: `${base.policyService}/product-recommendation/app/get-product-questions`,
    getProductKeywords: `${base.policyService}/product-recommendation/app/get-product-keywords`,
    saveRuleBasedAnswers: `${base.policyService}/product-recommendation/app/save-answers`,
    checkRecommendationProcess: `${base.policyService}/product-recommendation/app/check-recommendation-process`,
  },
  documentTracker: {
    documentTrackingServiceData: `${base.documentTrackingService}/policy/document-tracker`,
  },
} as const;
/** Stands for the user's uuid in the few requests that send none. */
export const UUID = '6f1c2a10-7b3e-11ee-8c99-0242ac120002';

type Endpoints = typeof ENDPOINTS;

/** Values are inserted as they are: encode what a user typed before handing it over. */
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
