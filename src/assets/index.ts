/**
 * The pictures that ship with the app, by the role they play. They are made from the drawings in `art/`. Vector
 * drawings stand in `drawings/` and are imported from there, so that only their screens load them.
 */

// Placeholders and marks for vehicles and people
export { default as NO_CAR_IMAGE } from './images/nocar.jpg';
export { default as NO_USER_IMAGE } from './images/user.jpg';
export { default as DEFAULT_USER } from './images/default_user.png';
export { default as VERIFIED_ICON } from './images/verified.png';
export { default as UNVERIFIED_ICON } from './images/unverified.png';

// Loading, empty lists, outcomes of a search
export { default as CAR_LOADING } from './images/car_load.gif';
export { default as CAR_ICON } from './images/car_icon.png';
export { default as NO_CAR_ICON } from './images/no_car.png';
export { default as NO_RESULTS_IMAGE } from './images/no-results-img.png';
export { default as NO_ORDERS } from './images/no_orders.png';
export { default as WISHLIST_EMPTY_ICON } from './images/wishlist_empty.png';

// Shell, dialogs and toasts
export { default as AI_BOT_ICON } from './icons/ai-bot.png';
export { default as BELL_ICON } from './icons/bell.png';
export { default as CROSS_ICON } from './icons/cross.png';
export { default as UPDATE_IMAGE } from './images/app_update.jpg';
export { default as FORGOT_PASSWORD_IMAGE } from './images/modal_image.png';

// Camera
export { default as CAMERA_ICON } from './images/camera-icon.jpg';
export { default as TORCH_ACTIVE } from './images/torch_active.png';
export { default as TORCH_INACTIVE } from './images/torch_inactive.png';

// Maps and search; motorbike, scooter and transmission take the tint that a screen gives them
export { default as USER_MAP_MARKER } from './icons/user_marker_map.png';
export { default as LOCATION_USER_ICON } from './icons/user_location.png';
export { default as FILTER_CAR_ICON } from './icons/filter_car.png';
export { default as MAP_CAR_ICON } from './icons/map_car.png';
export { default as DESTINATION_PIN } from './icons/destination.png';
export { default as CAR_FROM_ABOVE } from './icons/car_from_above.png';
export { default as RECENTRE_ICON } from './icons/recentre.png';
export { default as SCOOTER_ICON } from './icons/scooter.png';
export { default as MOTORBIKE_ICON } from './icons/motorbike.png';
export { default as MANUAL_IMAGE } from './images/transmisson/manual.png';
export { default as AUTOMATIC_IMAGE } from './images/transmisson/automatic.png';

// Payment options, ticked and unticked
export { default as SERVICE_PAYMENT_ICON } from './images/service_payment.png';
export { default as SERVICE_PAYMENT_NOT_ICON } from './images/service_payment_uncheck.png';

// A booked test drive
export { default as TEST_DRIVE_IMAGE } from './images/test_drive.png';

// Identity check, and the buyer's wait for it
export { default as AADHAAR_CARD } from './images/identity/aadhaar_card.png';
export { default as SELFIE_IMAGE } from './images/identity/selfie.png';
export { default as SIT_BACK_IMAGE } from './images/identity/sit_back.png';

// Handover of a car: signed, waiting for a call, done; who holds the money meanwhile
export { default as SIGNED_IMAGE } from './images/handover/signed.png';
export { default as CALL_IMAGE } from './images/handover/call.png';
export { default as HANDED_OVER_IMAGE } from './images/handover/done.png';
export { default as PLATFORM_IMAGE } from './images/handover/platform.png';

// Home page and the cards between search results
export { default as HOME_HEADER } from './images/header.jpg';
export { default as HOME_BUY } from './icons/home/buy.png';
export { default as HOME_SELL } from './icons/home/sell.png';
export { default as HOME_SERVICES } from './icons/home/services.png';
export { default as HOME_LOANS } from './icons/home/loans.png';
export { default as HOME_RTO } from './icons/home/rto.png';
export { default as HOME_AUCTIONS } from './icons/home/auctions.png';
export { default as HOME_INSURANCE } from './icons/home/insurance.png';

// The steps of listing a car, and a sample photo for inspections
export { default as SELL_SIGN_UP } from './images/Sell/sell_1.jpeg';
export { default as SELL_SAMPLE } from './images/Sell/sell_2.jpeg';
export { default as SELL_DETAILS } from './images/Sell/sell_3.jpeg';
export { default as SELL_GO_LIVE } from './images/Sell/sell_4.jpeg';

// Headers of the sheets that explain a badge
export { default as PARTNER_IMAGE } from './images/partner.png';
export { default as VERIFIED_USER_IMAGE } from './images/verified-user.png';
export { default as DIRECT_OWNER_IMAGE } from './images/direct-owner.png';
export { default as FEATURED_CAR_IMAGE } from './images/featured-car.png';
export { default as POPULAR_CAR_IMAGE } from './images/popular-car.png';
export { default as CERTIFIED_CAR_IMAGE } from './images/certified-car.jpg';

// Attributes of a car
export { default as DETAIL_CAR } from './images/details/car.png';
export { default as DETAIL_ENGINE } from './images/details/engine.png';
export { default as DETAIL_FUEL } from './images/details/fuel.png';
export { default as DETAIL_OWNERSHIP } from './images/details/ownership.png';
export { default as DETAIL_SEAT } from './images/details/seat.png';
export { default as DETAIL_TEAM } from './images/details/team.png';
export { default as DETAIL_TRANSMISSION } from './images/details/manual-transmission.png';
export { default as DETAIL_VIN } from './images/details/car_vin.png';
export { default as TYPE_2_DOOR } from './images/types/2-door.png';
export { default as TYPE_4_DOOR } from './images/types/4-door.png';
export { default as TYPE_HATCHBACK } from './images/types/hatchback.png';
export { default as TYPE_MINIVAN } from './images/types/minivan.png';
export { default as TYPE_SUV } from './images/types/suv.png';
export { default as TYPE_TRUCK } from './images/types/truck.png';

// Its condition
export { default as CONDITION_EXTERNAL } from './images/condition/external.png';
export { default as CONDITION_INTERNAL } from './images/condition/internal.png';
export { default as CONDITION_KEY } from './images/condition/key.png';
export { default as CONDITION_LIGHT } from './images/condition/light.png';
export { default as CONDITION_MECHANICS } from './images/condition/mechanics.png';
export { default as CONDITION_MODIFY } from './images/condition/modify.png';

// Services offered at checkout, insurers
export { default as SERVICE_OIL } from './images/services/oil-icon.png';
export { default as SERVICE_TYRE } from './images/services/tire.png';
export { default as SERVICE_INSPECTION } from './images/services/search.png';
export { default as SERVICE_MECHANIC } from './images/services/mechanic.png';
export { default as SERVICE_DETAILING } from './images/services/spray.png';
export { default as SERVICE_TRANSPORT } from './images/services/truck.png';
export { default as INSURER_ONE } from './images/insurance/partner_one.png';
export { default as INSURER_TWO } from './images/insurance/partner_two.png';
