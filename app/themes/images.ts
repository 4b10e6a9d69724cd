// Written by tools/art.mjs: change the drawings there.

declare const require: (picture: string) => number;

/** Pictures by name; screens also look one up by a name held in data. */
export const Images = {
  get logo() {
    return require('../assets/images/logo.webp');
  },
  get icn_logo_qzb() {
    return require('../assets/images/logo.webp');
  },
  get qr_logo_qzb() {
    return require('../assets/images/logo.webp');
  },
  get icn_logoBank() {
    return require('../assets/images/icn_logoBank.webp');
  },
  get avatar() {
    return require('../assets/images/avatar.webp');
  },
  get ico_zalo() {
    return require('../assets/images/ico_zalo.webp');
  },
  get vietqr() {
    return require('../assets/images/vietqr.webp');
  },
  get napas_247() {
    return require('../assets/images/napas_247.webp');
  },
  get napas_qr() {
    return require('../assets/images/napas_qr.webp');
  },
  get vietqrcash() {
    return require('../assets/images/vietqrcash.webp');
  },
  get vnpay() {
    return require('../assets/images/vnpay.webp');
  },
  get lotusmiles() {
    return require('../assets/images/lotusmiles.webp');
  },
  get vn() {
    return require('../assets/images/vn.webp');
  },
  get uk() {
    return require('../assets/images/uk.webp');
  },
  get success() {
    return require('../assets/images/success.webp');
  },
  get failed() {
    return require('../assets/images/failed.webp');
  },
  get timer() {
    return require('../assets/images/timer.webp');
  },
  get success_orange() {
    return require('../assets/images/success_orange.webp');
  },
  get warning() {
    return require('../assets/images/warning.webp');
  },
  get imageSuccess2345() {
    return require('../assets/images/imageSuccess2345.webp');
  },
  get imageFailed2345() {
    return require('../assets/images/imageFailed2345.webp');
  },
  get imageWaiting2345() {
    return require('../assets/images/imageWaiting2345.webp');
  },
  get bg_result() {
    return require('../assets/images/bg_result.webp');
  },
  get loading() {
    return require('../assets/images/loading.webp');
  },
  get welcome() {
    return require('../assets/images/welcome.webp');
  },
  get img_list_empty_pref() {
    return require('../assets/images/img_list_empty_pref.webp');
  },
  get iconEmpty() {
    return require('../assets/images/iconEmpty.webp');
  },
  get icEmptyQuilla() {
    return require('../assets/images/icEmptyQuilla.webp');
  },
  get saving_empty() {
    return require('../assets/images/saving_empty.webp');
  },
  get list_not_found() {
    return require('../assets/images/list_not_found.webp');
  },
  get icn_select_radio() {
    return require('../assets/images/icn_select_radio.webp');
  },
  get icn_unSelect() {
    return require('../assets/images/icn_unSelect.webp');
  },
  get icnSelectItem() {
    return require('../assets/images/icn_select_radio.webp');
  },
  get icnUnSelectItem() {
    return require('../assets/images/icn_unSelect.webp');
  },
  get icnUnSelectAllItem() {
    return require('../assets/images/icnUnSelectAllItem.webp');
  },
  get checkbox() {
    return require('../assets/images/checkbox.webp');
  },
  get checkbox_empty() {
    return require('../assets/images/checkbox_empty.webp');
  },
  get check() {
    return require('../assets/images/check.webp');
  },
  get icn_agree() {
    return require('../assets/images/icn_select_radio.webp');
  },
  get icCardTick() {
    return require('../assets/images/icn_select_radio.webp');
  },
  get arrow() {
    return require('../assets/images/arrow.webp');
  },
  get arrowRight() {
    return require('../assets/images/arrow.webp');
  },
  get icnRightSetting() {
    return require('../assets/images/arrow.webp');
  },
  get arrow_down() {
    return require('../assets/images/arrow_down.webp');
  },
  get dropdown() {
    return require('../assets/images/dropdown.webp');
  },
  get icn_select_arrow() {
    return require('../assets/images/arrow.webp');
  },
  get icn_back_left() {
    return require('../assets/images/icn_back_left.webp');
  },
  get arrow_right_orange() {
    return require('../assets/images/arrow_right_orange.webp');
  },
  get iconDownOrange() {
    return require('../assets/images/dropdown.webp');
  },
  get iconUpOrange() {
    return require('../assets/images/iconUpOrange.webp');
  },
  get icArrowDownQuilla() {
    return require('../assets/images/icArrowDownQuilla.webp');
  },
  get icArrowUpQuilla() {
    return require('../assets/images/icArrowUpQuilla.webp');
  },
  get icDownQuilla() {
    return require('../assets/images/dropdown.webp');
  },
  get icn_select_box() {
    return require('../assets/images/dropdown.webp');
  },
  get icn_expand() {
    return require('../assets/images/iconUpOrange.webp');
  },
  get icnSmsDown() {
    return require('../assets/images/dropdown.webp');
  },
  get search() {
    return require('../assets/images/search.webp');
  },
  get icSearch() {
    return require('../assets/images/icSearch.webp');
  },
  get icSearchQuilla() {
    return require('../assets/images/icSearch.webp');
  },
  get more() {
    return require('../assets/images/more.webp');
  },
  get marker() {
    return require('../assets/images/marker.webp');
  },
  get info_icon() {
    return require('../assets/images/info_icon.webp');
  },
  get icn_info() {
    return require('../assets/images/icn_info.webp');
  },
  get questionIcon() {
    return require('../assets/images/questionIcon.webp');
  },
  get download() {
    return require('../assets/images/download.webp');
  },
  get icSaveQuilla() {
    return require('../assets/images/download.webp');
  },
  get icShareQuilla() {
    return require('../assets/images/icShareQuilla.webp');
  },
  get copy() {
    return require('../assets/images/copy.webp');
  },
  get plus() {
    return require('../assets/images/plus.webp');
  },
  get edit() {
    return require('../assets/images/edit.webp');
  },
  get remove() {
    return require('../assets/images/remove.webp');
  },
  get filter() {
    return require('../assets/images/filter.webp');
  },
  get sort() {
    return require('../assets/images/sort.webp');
  },
  get FilterIcon() {
    return require('../assets/images/filter.webp');
  },
  get CalendarHistory() {
    return require('../assets/images/CalendarHistory.webp');
  },
  get SourcePoint() {
    return require('../assets/images/SourcePoint.webp');
  },
  get TransType() {
    return require('../assets/images/TransType.webp');
  },
  get ic_close_blue() {
    return require('../assets/images/ic_close_blue.webp');
  },
  get ic_phone() {
    return require('../assets/images/ic_phone.webp');
  },
  get icCallCenter() {
    return require('../assets/images/icCallCenter.webp');
  },
  get icnDetailFee() {
    return require('../assets/images/icnDetailFee.webp');
  },
  get ic_not_enough_point() {
    return require('../assets/images/ic_not_enough_point.webp');
  },
  get eye_on_orange() {
    return require('../assets/images/eye_on_orange.webp');
  },
  get eye_off_orange() {
    return require('../assets/images/eye_off_orange.webp');
  },
  get icnVerify2345() {
    return require('../assets/images/icnVerify2345.webp');
  },
  get icnStatus2345() {
    return require('../assets/images/icnStatus2345.webp');
  },
  get iconStep1() {
    return require('../assets/images/iconStep1.webp');
  },
  get iconStep2() {
    return require('../assets/images/iconStep2.webp');
  },
  get iconStep3() {
    return require('../assets/images/iconStep3.webp');
  },
  get hot() {
    return require('../assets/images/hot.webp');
  },
  get icHotTag() {
    return require('../assets/images/hot.webp');
  },
  get markIcon() {
    return require('../assets/images/markIcon.webp');
  },
  get ribbon() {
    return require('../assets/images/ribbon.webp');
  },
  get ribbon_white() {
    return require('../assets/images/ribbon_white.webp');
  },
  get apple_pay_home() {
    return require('../assets/images/apple_pay_home.webp');
  },
  get ico_Halden() {
    return require('../assets/images/ico_Halden.webp');
  },
  get QZBRewardIcon() {
    return require('../assets/images/QZBRewardIcon.webp');
  },
  get GiftLoyaltyIcon() {
    return require('../assets/images/GiftLoyaltyIcon.webp');
  },
  get KernoIcon() {
    return require('../assets/images/KernoIcon.webp');
  },
  get ic_kerno() {
    return require('../assets/images/KernoIcon.webp');
  },
  get pointIcon() {
    return require('../assets/images/KernoIcon.webp');
  },
  get service_default() {
    return require('../assets/images/service_default.webp');
  },
  get service_flight() {
    return require('../assets/images/service_flight.webp');
  },
  get service_lottery() {
    return require('../assets/images/service_lottery.webp');
  },
  get service_toll() {
    return require('../assets/images/service_toll.webp');
  },
  get service_style_account() {
    return require('../assets/images/service_style_account.webp');
  },
  get service_cash() {
    return require('../assets/images/service_cash.webp');
  },
  get service_bond() {
    return require('../assets/images/service_bond.webp');
  },
  get service_partner_bank() {
    return require('../assets/images/service_partner_bank.webp');
  },
  get service_invite() {
    return require('../assets/images/service_invite.webp');
  },
  get service_event() {
    return require('../assets/images/service_event.webp');
  },
  get service_support() {
    return require('../assets/images/service_support.webp');
  },
  get service_share() {
    return require('../assets/images/service_share.webp');
  },
  get icnEv() {
    return require('../assets/images/service_lottery.webp');
  },
  get certificate() {
    return require('../assets/images/certificate.webp');
  },
  get target_branch() {
    return require('../assets/images/target_branch.webp');
  },
  get target_home() {
    return require('../assets/images/target_home.webp');
  },
  get new_app() {
    return require('../assets/images/new_app.webp');
  },
  get force_new_app() {
    return require('../assets/images/force_new_app.webp');
  },
  get force_new_app2() {
    return require('../assets/images/force_new_app2.webp');
  },
  get intro1() {
    return require('../assets/images/intro1.webp');
  },
  get intro2() {
    return require('../assets/images/intro2.webp');
  },
  get intro3() {
    return require('../assets/images/intro3.webp');
  },
  get intro() {
    return require('../assets/images/intro.webp');
  },
  get imageWelcome1() {
    return require('../assets/images/imageWelcome1.webp');
  },
  get imageWelcome2() {
    return require('../assets/images/imageWelcome2.webp');
  },
  get imageWelcome3() {
    return require('../assets/images/imageWelcome3.webp');
  },
  get image_home_new() {
    return require('../assets/images/image_home_new.webp');
  },
  get default_banner_1() {
    return require('../assets/images/default_banner_1.webp');
  },
  get icn_guideline_1() {
    return require('../assets/images/icn_guideline_1.webp');
  },
  get icn_guideline_2() {
    return require('../assets/images/icn_guideline_2.webp');
  },
  get icn_guideline_3() {
    return require('../assets/images/icn_guideline_3.webp');
  },
  get icn_guideline_4() {
    return require('../assets/images/icn_guideline_4.webp');
  },
  get icn_guideline_en_1() {
    return require('../assets/images/icn_guideline_en_1.webp');
  },
  get icn_guideline_en_2() {
    return require('../assets/images/icn_guideline_en_2.webp');
  },
  get icn_guideline_en_3() {
    return require('../assets/images/icn_guideline_en_3.webp');
  },
  get icn_guideline_en_4() {
    return require('../assets/images/icn_guideline_en_4.webp');
  },
  get icSoftOTP() {
    return require('../assets/images/icSoftOTP.webp');
  },
  get icPhoneWarning() {
    return require('../assets/images/icPhoneWarning.webp');
  },
  get icPhoneSuccess() {
    return require('../assets/images/icPhoneSuccess.webp');
  },
  get ekyc_identifier() {
    return require('../assets/images/ekyc_identifier.webp');
  },
  get ekyc_face() {
    return require('../assets/images/ekyc_face.webp');
  },
  get ekyc_open_new_acc() {
    return require('../assets/images/ekyc_open_new_acc.webp');
  },
  get confirm_st1() {
    return require('../assets/images/confirm_st1.webp');
  },
  get confirm_st2() {
    return require('../assets/images/confirm_st2.webp');
  },
  get icn_popup_cccd_expire() {
    return require('../assets/images/icn_popup_cccd_expire.webp');
  },
  get faceAuthen() {
    return require('../assets/images/ekyc_face.webp');
  },
  get update_phone() {
    return require('../assets/images/update_phone.webp');
  },
  get nfc() {
    return require('../assets/images/nfc.webp');
  },
  get nfc_missing() {
    return require('../assets/images/nfc_missing.webp');
  },
  get imageGuideIos1() {
    return require('../assets/images/imageGuideIos1.webp');
  },
  get imageGuideIos2() {
    return require('../assets/images/imageGuideIos2.webp');
  },
  get imageGuideIos3() {
    return require('../assets/images/imageGuideIos3.webp');
  },
  get imageGuideAndroid1() {
    return require('../assets/images/imageGuideAndroid1.webp');
  },
  get imageGuideAndroid2() {
    return require('../assets/images/imageGuideAndroid2.webp');
  },
  get imageGuideAndroid3() {
    return require('../assets/images/imageGuideAndroid3.webp');
  },
  get bgCollectInfo() {
    return require('../assets/images/icn_popup_cccd_expire.webp');
  },
  get transfer_split() {
    return require('../assets/images/transfer_split.webp');
  },
  get cashByQR() {
    return require('../assets/images/cashByQR.webp');
  },
  get cardTransferQR() {
    return require('../assets/images/cardTransferQR.webp');
  },
  get image_debit_napas_virtual() {
    return require('../assets/images/image_debit_napas_virtual.webp');
  },
  get bg_ekyc_limit() {
    return require('../assets/images/bg_ekyc_limit.webp');
  },
  get tag_bg() {
    return require('../assets/images/tag_bg.webp');
  },
  get leftBorder() {
    return require('../assets/images/leftBorder.webp');
  },
  get leftBorderUsed() {
    return require('../assets/images/leftBorderUsed.webp');
  },
  get ziczac() {
    return require('../assets/images/ziczac.webp');
  },
  get ttr_intro_1() {
    return require('../assets/images/ttr_intro_1.webp');
  },
  get ttr_intro_2() {
    return require('../assets/images/ttr_intro_2.webp');
  },
  get ttr_intro_3() {
    return require('../assets/images/ttr_intro_3.webp');
  },
  get image_pos() {
    return require('../assets/images/image_pos.webp');
  },
  get image_contactless() {
    return require('../assets/images/image_contactless.webp');
  },
  get concourse() {
    return require('../assets/images/concourse.webp');
  },
  get foreignCurrencyChange() {
    return require('../assets/images/foreignCurrencyChange.webp');
  },
  get morePrivilege() {
    return require('../assets/images/morePrivilege.webp');
  },
  get cardFail() {
    return require('../assets/images/cardFail.webp');
  },
  get icNoCard() {
    return require('../assets/images/icNoCard.webp');
  },
  get ic_card_credit_1() {
    return require('../assets/images/ic_card_credit_1.webp');
  },
  get ic_card_credit_2() {
    return require('../assets/images/ic_card_credit_2.webp');
  },
  get ic_card_credit_3() {
    return require('../assets/images/ic_card_credit_3.webp');
  },
  get applePay() {
    return require('../assets/images/applePay.webp');
  },
  get applePayPay1() {
    return require('../assets/images/applePay.webp');
  },
  get applePayPay2() {
    return require('../assets/images/applePayPay2.webp');
  },
  get applePayImg() {
    return require('../assets/images/applePayImg.webp');
  },
  get applePayCardLocked() {
    return require('../assets/images/applePayCardLocked.webp');
  },
  get applePayCardCallIssuer() {
    return require('../assets/images/applePayCardCallIssuer.webp');
  },
  get applePayWatchDevice() {
    return require('../assets/images/applePayWatchDevice.webp');
  },
  get applePayPhoneDevice() {
    return require('../assets/images/applePayPhoneDevice.webp');
  },
  get applePayIntroBanner() {
    return require('../assets/images/applePayIntroBanner.webp');
  },
  get applePayIntroBannerVisa() {
    return require('../assets/images/applePayIntroBannerVisa.webp');
  },
  get handTakeIphone() {
    return require('../assets/images/handTakeIphone.webp');
  },
  get handTakeIphoneVisa() {
    return require('../assets/images/handTakeIphoneVisa.webp');
  },
  get instruction() {
    return require('../assets/images/instruction.webp');
  },
  get instructionVisa() {
    return require('../assets/images/instructionVisa.webp');
  },
  get imgIphoneApplePay() {
    return require('../assets/images/imgIphoneApplePay.webp');
  },
  get appleBtnIcon() {
    return require('../assets/images/apple_pay_home.webp');
  },
  get walletIcon() {
    return require('../assets/images/walletIcon.webp');
  },
  get deleteCardIcon() {
    return require('../assets/images/deleteCardIcon.webp');
  },
  get discoverMore() {
    return require('../assets/images/discoverMore.webp');
  },
  get bankCard1() {
    return require('../assets/images/bankCard1.webp');
  },
  get doubleTap1() {
    return require('../assets/images/doubleTap1.webp');
  },
  get bankCardAdd1() {
    return require('../assets/images/bankCardAdd1.webp');
  },
  get requestNewCardSuccess() {
    return require('../assets/images/requestNewCardSuccess.webp');
  },
  get icon_google_pay() {
    return require('../assets/images/icon_google_pay.webp');
  },
  get img_intro_google_pay() {
    return require('../assets/images/img_intro_google_pay.webp');
  },
  get image_list_card_add() {
    return require('../assets/images/image_list_card_add.webp');
  },
  get intruction_icon() {
    return require('../assets/images/instruction.webp');
  },
  get payment_guide_banner() {
    return require('../assets/images/handTakeIphone.webp');
  },
  get ic_gg_pay_detail() {
    return require('../assets/images/ic_gg_pay_detail.webp');
  },
  get img_request_new_card() {
    return require('../assets/images/img_request_new_card.webp');
  },
  get savePig() {
    return require('../assets/images/savePig.webp');
  },
  get loan_house() {
    return require('../assets/images/loan_house.webp');
  },
  get loyalty_background() {
    return require('../assets/images/loyalty_background.webp');
  },
  get rank_none_background() {
    return require('../assets/images/rank_none_background.webp');
  },
  get hot_deal() {
    return require('../assets/images/hot_deal.webp');
  },
  get loyalty_mechanism() {
    return require('../assets/images/loyalty_mechanism.webp');
  },
  get priority() {
    return require('../assets/images/priority.webp');
  },
  get voucher_default() {
    return require('../assets/images/voucher_default.webp');
  },
  get voucher_empty() {
    return require('../assets/images/voucher_empty.webp');
  },
  get explore_voucher() {
    return require('../assets/images/explore_voucher.webp');
  },
  get lotusCard_Vi() {
    return require('../assets/images/lotusCard_Vi.webp');
  },
  get lotusCard_En() {
    return require('../assets/images/lotusCard_En.webp');
  },
  get lotus_background() {
    return require('../assets/images/lotus_background.webp');
  },
  get btn_evoucherVN() {
    return require('../assets/images/btn_evoucherVN.webp');
  },
  get discountIcon() {
    return require('../assets/images/discountIcon.webp');
  },
  get dashIcon() {
    return require('../assets/images/dashIcon.webp');
  },
  get icon_trust() {
    return require('../assets/images/icon_trust.webp');
  },
  get icon_coming_soon_orange() {
    return require('../assets/images/icon_coming_soon_orange.webp');
  },
  get icon_infor_soon_orange() {
    return require('../assets/images/icon_infor_soon_orange.webp');
  },
  get icon_unregister_soon_orange() {
    return require('../assets/images/icon_unregister_soon_orange.webp');
  },
  get icon_hight_rate() {
    return require('../assets/images/icon_hight_rate.webp');
  },
  get icon_loan() {
    return require('../assets/images/icon_loan.webp');
  },
  get bg_wave() {
    return require('../assets/images/bg_wave.webp');
  },
  get icStyleAccount() {
    return require('../assets/images/icStyleAccount.webp');
  },
  get icnRegisterVA() {
    return require('../assets/images/icnRegisterVA.webp');
  },
  get introduce_phone_number() {
    return require('../assets/images/introduce_phone_number.webp');
  },
  get introduce_nickname() {
    return require('../assets/images/introduce_nickname.webp');
  },
  get va_list() {
    return require('../assets/images/va_list.webp');
  },
  get va_rename() {
    return require('../assets/images/va_rename.webp');
  },
  get va_empty() {
    return require('../assets/images/icEmptyQuilla.webp');
  },
  get bgQuilla() {
    return require('../assets/images/bgQuilla.webp');
  },
  get default_quilla() {
    return require('../assets/images/default_quilla.webp');
  },
  get birthday_number() {
    return require('../assets/images/birthday_number.webp');
  },
  get lucky_account() {
    return require('../assets/images/lucky_account.webp');
  },
  get icHoroscope() {
    return require('../assets/images/icHoroscope.webp');
  },
  get icZodiac() {
    return require('../assets/images/icZodiac.webp');
  },
  get icNumerology() {
    return require('../assets/images/icNumerology.webp');
  },
  get bg_fengshui() {
    return require('../assets/images/bg_fengshui.webp');
  },
  get icon_fengshui() {
    return require('../assets/images/icon_fengshui.webp');
  },
  get luangiai() {
    return require('../assets/images/luangiai.webp');
  },
  get zodiac() {
    return require('../assets/images/zodiac.webp');
  },
  get zodiac_background() {
    return require('../assets/images/zodiac_background.webp');
  },
  get zodiac_empty1() {
    return require('../assets/images/zodiac_empty1.webp');
  },
  get zodiac_empty2() {
    return require('../assets/images/zodiac_empty2.webp');
  },
  get aries() {
    return require('../assets/images/aries.webp');
  },
  get taurus() {
    return require('../assets/images/taurus.webp');
  },
  get gemini() {
    return require('../assets/images/gemini.webp');
  },
  get cancer() {
    return require('../assets/images/cancer.webp');
  },
  get leo() {
    return require('../assets/images/leo.webp');
  },
  get virgo() {
    return require('../assets/images/virgo.webp');
  },
  get libra() {
    return require('../assets/images/libra.webp');
  },
  get scorpio() {
    return require('../assets/images/scorpio.webp');
  },
  get sagittarius() {
    return require('../assets/images/sagittarius.webp');
  },
  get capricorn() {
    return require('../assets/images/capricorn.webp');
  },
  get aquarius() {
    return require('../assets/images/aquarius.webp');
  },
  get pisces() {
    return require('../assets/images/pisces.webp');
  },
  get icon_aries() {
    return require('../assets/images/icon_aries.webp');
  },
  get icon_taurus() {
    return require('../assets/images/icon_taurus.webp');
  },
  get icon_gemini() {
    return require('../assets/images/icon_gemini.webp');
  },
  get icon_cancer() {
    return require('../assets/images/icon_cancer.webp');
  },
  get icon_leo() {
    return require('../assets/images/icon_leo.webp');
  },
  get icon_virgo() {
    return require('../assets/images/icon_virgo.webp');
  },
  get icon_libra() {
    return require('../assets/images/icon_libra.webp');
  },
  get icon_scorpio() {
    return require('../assets/images/icon_scorpio.webp');
  },
  get icon_sagittarius() {
    return require('../assets/images/icon_sagittarius.webp');
  },
  get icon_capricorn() {
    return require('../assets/images/icon_capricorn.webp');
  },
  get icon_aquarius() {
    return require('../assets/images/icon_aquarius.webp');
  },
  get icon_pisces() {
    return require('../assets/images/icon_pisces.webp');
  },
  get ti() {
    return require('../assets/images/ti.webp');
  },
  get suu() {
    return require('../assets/images/suu.webp');
  },
  get dan() {
    return require('../assets/images/dan.webp');
  },
  get mao() {
    return require('../assets/images/mao.webp');
  },
  get thin() {
    return require('../assets/images/thin.webp');
  },
  get ty() {
    return require('../assets/images/ty.webp');
  },
  get ngo() {
    return require('../assets/images/ngo.webp');
  },
  get mui() {
    return require('../assets/images/mui.webp');
  },
  get than() {
    return require('../assets/images/than.webp');
  },
  get dau() {
    return require('../assets/images/dau.webp');
  },
  get tuat() {
    return require('../assets/images/tuat.webp');
  },
  get hoi() {
    return require('../assets/images/hoi.webp');
  },
  get bannerEvent() {
    return require('../assets/images/bannerEvent.webp');
  },
  get introDetailLucky() {
    return require('../assets/images/introDetailLucky.webp');
  },
  get icNotFoundLucky() {
    return require('../assets/images/icNoCard.webp');
  },
  get icWinnerSlot1() {
    return require('../assets/images/icWinnerSlot1.webp');
  },
  get icWinnerSlot2() {
    return require('../assets/images/icWinnerSlot2.webp');
  },
  get icWinnerSlot3() {
    return require('../assets/images/icWinnerSlot3.webp');
  },
  get icEventLuckyMoney2024() {
    return require('../assets/images/icEventLuckyMoney2024.webp');
  },
  get megaGame() {
    return require('../assets/images/megaGame.webp');
  },
  get imageGoldRegulations() {
    return require('../assets/images/imageGoldRegulations.webp');
  },
  get bgCardDefaultGreen() {
    return require('../assets/images/bgCardDefaultGreen.webp');
  },
  get bgCardDefaultOrange() {
    return require('../assets/images/bgCardDefaultOrange.webp');
  },
  get bgSuccessDefaultGreen() {
    return require('../assets/images/bgCardDefaultGreen.webp');
  },
  get bgSuccessDefaultOrange() {
    return require('../assets/images/bgCardDefaultOrange.webp');
  },
  get bgCodeLucky() {
    return require('../assets/images/bgCodeLucky.webp');
  },
  get imageDefaultCard() {
    return require('../assets/images/imageDefaultCard.webp');
  },
  get imageDefaultThumbnail() {
    return require('../assets/images/imageDefaultThumbnail.webp');
  },
  get imageDefaultDragonError() {
    return require('../assets/images/imageDefaultDragonError.webp');
  },
  get icViewCard() {
    return require('../assets/images/icViewCard.webp');
  },
  get icLoadCardFail() {
    return require('../assets/images/icLoadCardFail.webp');
  },
  get qr_decor_up() {
    return require('../assets/images/qr_decor_up.webp');
  },
  get qr_decor_down() {
    return require('../assets/images/qr_decor_down.webp');
  },
};

export type ImageName = keyof typeof Images;
