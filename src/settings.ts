/**
 * Every setting of the app, read from the environment when the scripts are built.
 * The bundler puts the values in the place of their names, so each must be written out.
 */
const browserOrigin = typeof window === 'undefined' ? undefined : window.location?.origin;

const localServers =
  process.env.EXPO_PUBLIC_LOCAL_SERVERS || browserOrigin || 'http://localhost:8080';

const local = (role: string) => `${localServers}/servers/${role}`;

const guide = (name: string) => `${local('web')}/guide/${name}`;
const partner = (name: string) => `${local('web')}/partner/${name}`;
const sample = (file: number) => `${local('learningcontent')}/file/${file}/file.pdf`;

export const settings = {
  scheme: 'velmostudy://',
  localServers,
  servers: {
    UserServer: process.env.EXPO_PUBLIC_USER_SERVER || local('user'),
    LessonServer: process.env.EXPO_PUBLIC_LESSON_SERVER || local('lesson'),
    ChatServer: process.env.EXPO_PUBLIC_CHAT_SERVER || local('chat'),
    LiveChatServer: process.env.EXPO_PUBLIC_LIVE_CHAT_SERVER || local('livechat'),
    CommunityServer: process.env.EXPO_PUBLIC_COMMUNITY_SERVER || local('community'),
    AcademyServerOld: process.env.EXPO_PUBLIC_ACADEMY_SERVER || local('academy'),
    LearningContentServer:
      process.env.EXPO_PUBLIC_LEARNING_CONTENT_SERVER || local('learningcontent'),
    AdminServer: process.env.EXPO_PUBLIC_ADMIN_SERVER || local('admin'),
    OldServer: process.env.EXPO_PUBLIC_OLD_SERVER || local('old'),
    EscrowServer: process.env.EXPO_PUBLIC_ESCROW_SERVER || local('escrow'),
    FinanceServer: process.env.EXPO_PUBLIC_FINANCE_SERVER || local('finance'),
    PayServer: process.env.EXPO_PUBLIC_PAY_SERVER || local('pay'),
    ConsultingServer: process.env.EXPO_PUBLIC_CONSULTING_SERVER || local('consulting'),
    ConsultingWebServer: process.env.EXPO_PUBLIC_CONSULTING_WEB_SERVER || local('consultingweb'),
    WebServer: process.env.EXPO_PUBLIC_WEB_SERVER || local('web'),
  },
  /** The gateway that takes cards and issues virtual accounts, and the service's name there. */
  paymentGateway: {
    page: process.env.EXPO_PUBLIC_PAYMENT_GATEWAY || `${local('pay')}/smart/payment`,
    merchantId: process.env.EXPO_PUBLIC_PAYMENT_MERCHANT || 'local',
  },
  /**
   * The provider that takes lesson fees: its script for payment pages, and the service's key there.
   */
  lessonPayments: {
    sdk: process.env.EXPO_PUBLIC_LESSON_PAYMENT_SDK || `${local('pay')}/toss/sdk.js`,
    clientKey: process.env.EXPO_PUBLIC_LESSON_PAYMENT_KEY || 'local',
    icon: process.env.EXPO_PUBLIC_LESSON_PAYMENT_ICON || `${local('pay')}/toss/icon.svg`,
    logo: process.env.EXPO_PUBLIC_LESSON_PAYMENT_LOGO || `${local('pay')}/toss/logo.svg`,
  },
  escrowSecret: process.env.EXPO_PUBLIC_ESCROW_SECRET || '',
  stores: {
    ios: process.env.EXPO_PUBLIC_IOS_STORE_PAGE || `${local('web')}/store/ios`,
    android: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE || 'market://details?id=',
    androidWeb:
      process.env.EXPO_PUBLIC_ANDROID_STORE_WEB_PAGE || `${local('web')}/store/android?id=`,
  },
  /** Pages of the web site that explain the service. */
  guides: {
    renewalForTutor: process.env.EXPO_PUBLIC_GUIDE_RENEWAL_TUTOR || guide('renewal-tutor'),
    renewalForParent: process.env.EXPO_PUBLIC_GUIDE_RENEWAL_PARENT || guide('renewal-parent'),
    renewalForTutee: process.env.EXPO_PUBLIC_GUIDE_RENEWAL_TUTEE || guide('renewal-tutee'),
    ranking: process.env.EXPO_PUBLIC_GUIDE_RANKING || guide('ranking'),
    rankingRules: process.env.EXPO_PUBLIC_GUIDE_RANKING_RULES || guide('ranking-rules'),
    findStudents: process.env.EXPO_PUBLIC_GUIDE_FIND_STUDENTS || guide('find-students'),
    teaching: process.env.EXPO_PUBLIC_GUIDE_TEACHING || guide('teaching'),
    findTutor: process.env.EXPO_PUBLIC_GUIDE_FIND_TUTOR || guide('find-tutor'),
    benefits: process.env.EXPO_PUBLIC_GUIDE_BENEFITS || guide('benefits'),
    matching: process.env.EXPO_PUBLIC_GUIDE_MATCHING || guide('matching'),
    matchingForLearners:
      process.env.EXPO_PUBLIC_GUIDE_MATCHING_LEARNERS || guide('matching-learners'),
    documents: process.env.EXPO_PUBLIC_GUIDE_DOCUMENTS || guide('documents'),
    /** By what the service recommends a tutor specially. */
    specialTutor: process.env.EXPO_PUBLIC_GUIDE_SPECIAL_TUTOR || guide('special-tutor'),
    reviewRate: process.env.EXPO_PUBLIC_GUIDE_REVIEW_RATE || guide('review-rate'),
    longTermGrade: process.env.EXPO_PUBLIC_GUIDE_LONG_TERM_GRADE || guide('long-term-grade'),
    safeTutoring: process.env.EXPO_PUBLIC_GUIDE_SAFE_TUTORING || guide('safe-tutoring'),
    fullAuthentication:
      process.env.EXPO_PUBLIC_GUIDE_FULL_AUTHENTICATION || guide('full-authentication'),
    /** How to find study files. */
    libraryForTutor: process.env.EXPO_PUBLIC_GUIDE_LIBRARY_TUTOR || guide('library-tutor'),
    libraryForLearners: process.env.EXPO_PUBLIC_GUIDE_LIBRARY_LEARNERS || guide('library-learners'),
    /** What a member's activity on the boards is worth. */
    communityLevels: process.env.EXPO_PUBLIC_GUIDE_COMMUNITY_LEVELS || guide('community-levels'),
    classVideo: process.env.EXPO_PUBLIC_GUIDE_CLASS_VIDEO || guide('class-video'),
    /** Who gets cash for what. */
    cashForTutor: process.env.EXPO_PUBLIC_GUIDE_CASH_TUTOR || guide('cash-tutor'),
    cashForLearners: process.env.EXPO_PUBLIC_GUIDE_CASH_LEARNERS || guide('cash-learners'),
  },
  /** How tutors come by the papers of their business. */
  documentGuides: {
    tutoringLicense: process.env.EXPO_PUBLIC_GUIDE_TUTORING_LICENSE || guide('tutoring-license'),
    onlineBusiness: process.env.EXPO_PUBLIC_GUIDE_ONLINE_BUSINESS || guide('online-business'),
    businessLicense: process.env.EXPO_PUBLIC_GUIDE_BUSINESS_LICENSE || guide('business-license'),
    /** Which trade a business licence must name for lessons by video. */
    videoTrade: process.env.EXPO_PUBLIC_GUIDE_VIDEO_TRADE || guide('video-trade'),
  },
  /** Proves by phone who a member is. */
  identityCheck: {
    page: process.env.EXPO_PUBLIC_IDENTITY_CHECK || `${local('web')}/identity/check`,
    /** Other hosts on which the result may stand, beside the user server. */
    returnHosts: (process.env.EXPO_PUBLIC_IDENTITY_RETURN_HOSTS || '').split(',').filter(Boolean),
    /** Schemes of the apps to which the check may hand over; it opens no others. */
    apps: (process.env.EXPO_PUBLIC_IDENTITY_APPS || 'local').split(',').filter(Boolean),
  },
  /** The partner whose paid lectures parents find on the home tab. */
  lectures: {
    name: process.env.EXPO_PUBLIC_LECTURES_NAME || '대치 인강',
    page: process.env.EXPO_PUBLIC_LECTURES_PAGE || `${local('web')}/lectures`,
  },
  /** Who offers something to tutors, beside what the web site sells. */
  partners: {
    questionBank: {
      /** Where one signs up and buys. */
      home: process.env.EXPO_PUBLIC_QUESTION_BANK || partner('question-bank'),
      guide: process.env.EXPO_PUBLIC_QUESTION_BANK_GUIDE || guide('question-bank'),
      buyingGuide: process.env.EXPO_PUBLIC_QUESTION_BANK_BUYING || guide('question-bank-buying'),
      /** Shows the document whose address follows. */
      documentViewer: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER || `${local('web')}/viewer?url=`,
      samples: {
        grammar: process.env.EXPO_PUBLIC_SAMPLE_GRAMMAR || sample(12),
        works: process.env.EXPO_PUBLIC_SAMPLE_WORKS || sample(10),
        schools: process.env.EXPO_PUBLIC_SAMPLE_SCHOOLS || sample(23),
        publishers: process.env.EXPO_PUBLIC_SAMPLE_PUBLISHERS || sample(5),
      },
    },
    mathBank: {
      home: process.env.EXPO_PUBLIC_MATH_BANK || partner('math-bank'),
      guide: process.env.EXPO_PUBLIC_MATH_BANK_GUIDE || guide('math-bank'),
    },
    resumeHelp: {
      samples: process.env.EXPO_PUBLIC_RESUME_SAMPLES || partner('resume-samples'),
      /** Forms to fill in for an order. */
      forms: process.env.EXPO_PUBLIC_RESUME_FORMS || partner('resume-forms'),
      orders: process.env.EXPO_PUBLIC_RESUME_ORDERS || partner('resume-orders'),
    },
  },
  /** Whom members write to who want to sell study files. */
  contentPartnership: process.env.EXPO_PUBLIC_CONTENT_PARTNERSHIP || 'local@example.com',
  /** Where anybody can read the jobs that academies offer. */
  academyWeb: process.env.EXPO_PUBLIC_ACADEMY_WEB || `${local('web')}/academy`,
  customerCentre: process.env.EXPO_PUBLIC_CUSTOMER_CENTRE || `${local('web')}/customer-centre`,
  /** The number from which the login codes are sent. */
  smsSender: process.env.EXPO_PUBLIC_SMS_SENDER || '1500-0000',
  /** Only the native projects hold it. */
  mapKey: process.env.MAP_CLIENT_ID || 'local',
  /** Where a suspended member objects. */
  objectionForm: process.env.EXPO_PUBLIC_OBJECTION_FORM || `${local('web')}/objection`,
  /** What a new member agrees to. */
  terms: {
    service: process.env.EXPO_PUBLIC_TERMS_SERVICE || `${local('web')}/terms/service`,
    personalData: process.env.EXPO_PUBLIC_TERMS_PERSONAL_DATA || `${local('web')}/terms/personal`,
    standardRules: process.env.EXPO_PUBLIC_TERMS_STANDARD_RULES || `${local('web')}/terms/rules`,
    marketing: process.env.EXPO_PUBLIC_TERMS_MARKETING || `${local('web')}/terms/marketing`,
  },
};

export type ServerRole = keyof typeof settings.servers;
