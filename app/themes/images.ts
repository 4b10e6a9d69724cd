// Written by tools/art.mjs: change the drawings there.

/** Pictures by name; screens also look one up by a name held in data. */
export const Images = {
  get logo() {
    return require('../assets/images/logo.webp') as number;
  },
  get icn_logo_qzb() {
    return require('../assets/images/logo.webp') as number;
  },
  get qr_logo_qzb() {
    return require('../assets/images/logo.webp') as number;
  },
  get icn_logoBank() {
    return require('../assets/images/icn_logoBank.webp') as number;
  },
  get avatar() {
    return require('../assets/images/avatar.webp') as number;
  },
  get ico_zalo() {
    return require('../assets/images/ico_zalo.webp') as number;
  },
  get vietqr() {
    return require('../assets/images/vietqr.webp') as number;
  },
  get napas_247() {
    return require('../assets/images/napas_247.webp') as number;
  },
  get napas_qr() {
    return require('../assets/images/napas_qr.webp') as number;
  },
  get vietqrcash() {
    return require('../assets/images/vietqrcash.webp') as number;
  },
  get vnpay() {
    return require('../assets/images/vnpay.webp') as number;
  },
  get lotusmiles() {
    return require('../assets/images/lotusmiles.webp') as number;
  },
  get vn() {
    return require('../assets/images/vn.webp') as number;
  },
  get uk() {
    return require('../assets/images/uk.webp') as number;
  },
  get success() {
    return require('../assets/images/success.webp') as number;
  },
  get failed() {
    return require('../assets/images/failed.webp') as number;
  },
  get timer() {
    return require('../assets/images/timer.webp') as number;
  },
  get success_orange() {
    return require('../assets/images/success_orange.webp') as number;
  },
  get warning() {
    return require('../assets/images/warning.webp') as number;
  },
  get imageSuccess2345() {
    return require('../assets/images/imageSuccess2345.webp') as number;
  },
  get imageFailed2345() {
    return require('../assets/images/imageFailed2345.webp') as number;
  },
  get imageWaiting2345() {
    return require('../assets/images/imageWaiting2345.webp') as number;
  },
  get bg_result() {
    return require('../assets/images/bg_result.webp') as number;
  },
  get loading() {
    return require('../assets/images/loading.webp') as number;
  },
  get welcome() {
    return require('../assets/images/welcome.webp') as number;
  },
  get img_list_empty_pref() {
    return require('../assets/images/img_list_empty_pref.webp') as number;
  },
  get iconEmpty() {
    return require('../assets/images/iconEmpty.webp') as number;
  },
  get icEmptyQuilla() {
    return require('../assets/images/icEmptyQuilla.webp') as number;
  },
  get saving_empty() {
    return require('../assets/images/saving_empty.webp') as number;
  },
  get list_not_found() {
    return require('../assets/images/list_not_found.webp') as number;
  },
  get icn_select_radio() {
    return require('../assets/images/icn_select_radio.webp') as number;
  },
  get icn_unSelect() {
    return require('../assets/images/icn_unSelect.webp') as number;
  },
  get icnSelectItem() {
    return require('../assets/images/icn_select_radio.webp') as number;
  },
  get icnUnSelectItem() {
    return require('../assets/images/icn_unSelect.webp') as number;
  },
  get icnUnSelectAllItem() {
    return require('../assets/images/icnUnSelectAllItem.webp') as number;
  },
  get checkbox() {
    return require('../assets/images/checkbox.webp') as number;
  },
  get checkbox_empty() {
    return require('../assets/images/checkbox_empty.webp') as number;
  },
  get check() {
    return require('../assets/images/check.webp') as number;
  },
  get icn_agree() {
    return require('../assets/images/icn_select_radio.webp') as number;
  },
  get icCardTick() {
    return require('../assets/images/icn_select_radio.webp') as number;
  },
  get arrow() {
    return require('../assets/images/arrow.webp') as number;
  },
  get arrowRight() {
    return require('../assets/images/arrow.webp') as number;
  },
  get icnRightSetting() {
    return require('../assets/images/arrow.webp') as number;
  },
  get arrow_down() {
    return require('../assets/images/arrow_down.webp') as number;
  },
  get dropdown() {
    return require('../assets/images/dropdown.webp') as number;
  },
  get icn_select_arrow() {
    return require('../assets/images/arrow.webp') as number;
  },
  get icn_back_left() {
    return require('../assets/images/icn_back_left.webp') as number;
  },
  get arrow_right_orange() {
    return require('../assets/images/arrow_right_orange.webp') as number;
  },
  get iconDownOrange() {
    return require('../assets/images/dropdown.webp') as number;
  },
  get iconUpOrange() {
    return require('../assets/images/iconUpOrange.webp') as number;
  },
  get icArrowDownQuilla() {
    return require('../assets/images/icArrowDownQuilla.webp') as number;
  },
  get icArrowUpQuilla() {
    return require('../assets/images/icArrowUpQuilla.webp') as number;
  },
  get icDownQuilla() {
    return require('../assets/images/dropdown.webp') as number;
  },
  get icn_select_box() {
    return require('../assets/images/dropdown.webp') as number;
  },
  get icn_expand() {
    return require('../assets/images/iconUpOrange.webp') as number;
  },
  get icnSmsDown() {
    return require('../assets/images/dropdown.webp') as number;
  },
  get search() {
    return require('../assets/images/search.webp') as number;
  },
  get icSearch() {
    return require('../assets/images/icSearch.webp') as number;
  },
  get icSearchQuilla() {
    return require('../assets/images/icSearch.webp') as number;
  },
  get more() {
    return require('../assets/images/more.webp') as number;
  },
  get marker() {
    return require('../assets/images/marker.webp') as number;
  },
  get info_icon() {
    return require('../assets/images/info_icon.webp') as number;
  },
  get icn_info() {
    return require('../assets/images/icn_info.webp') as number;
  },
  get questionIcon() {
    return require('../assets/images/questionIcon.webp') as number;
  },
  get download() {
    return require('../assets/images/download.webp') as number;
  },
  get icSaveQuilla() {
    return require('../assets/images/download.webp') as number;
  },
  get icShareQuilla() {
    return require('../assets/images/icShareQuilla.webp') as number;
  },
  get copy() {
    return require('../assets/images/copy.webp') as number;
  },
  get plus() {
    return require('../assets/images/plus.webp') as number;
  },
  get edit() {
    return require('../assets/images/edit.webp') as number;
  },
  get remove() {
    return require('../assets/images/remove.webp') as number;
  },
  get filter() {
    return require('../assets/images/filter.webp') as number;
  },
  get filter_applied() {
    return require('../assets/images/filter_applied.webp') as number;
  },
  get sort() {
    return require('../assets/images/sort.webp') as number;
  },
  get FilterIcon() {
    return require('../assets/images/filter.webp') as number;
  },
  get CalendarHistory() {
    return require('../assets/images/CalendarHistory.webp') as number;
  },
  get SourcePoint() {
    return require('../assets/images/SourcePoint.webp') as number;
  },
  get TransType() {
    return require('../assets/images/TransType.webp') as number;
  },
  get ic_close_blue() {
    return require('../assets/images/ic_close_blue.webp') as number;
  },
  get ic_phone() {
    return require('../assets/images/ic_phone.webp') as number;
  },
  get icCallCenter() {
    return require('../assets/images/icCallCenter.webp') as number;
  },
  get icnDetailFee() {
    return require('../assets/images/icnDetailFee.webp') as number;
  },
  get ic_not_enough_point() {
    return require('../assets/images/ic_not_enough_point.webp') as number;
  },
  get eye_on_orange() {
    return require('../assets/images/eye_on_orange.webp') as number;
  },
  get eye_off_orange() {
    return require('../assets/images/eye_off_orange.webp') as number;
  },
  get icnVerify2345() {
    return require('../assets/images/icnVerify2345.webp') as number;
  },
  get icnStatus2345() {
    return require('../assets/images/icnStatus2345.webp') as number;
  },
  get iconStep1() {
    return require('../assets/images/iconStep1.webp') as number;
  },
  get iconStep2() {
    return require('../assets/images/iconStep2.webp') as number;
  },
  get iconStep3() {
    return require('../assets/images/iconStep3.webp') as number;
  },
  get hot() {
    return require('../assets/images/hot.webp') as number;
  },
  get icHotTag() {
    return require('../assets/images/hot.webp') as number;
  },
  get markIcon() {
    return require('../assets/images/markIcon.webp') as number;
  },
  get ribbon() {
    return require('../assets/images/ribbon.webp') as number;
  },
  get ribbon_white() {
    return require('../assets/images/ribbon_white.webp') as number;
  },
  get apple_pay_home() {
    return require('../assets/images/apple_pay_home.webp') as number;
  },
  get ico_Halden() {
    return require('../assets/images/ico_Halden.webp') as number;
  },
  get QZBRewardIcon() {
    return require('../assets/images/QZBRewardIcon.webp') as number;
  },
  get GiftLoyaltyIcon() {
    return require('../assets/images/GiftLoyaltyIcon.webp') as number;
  },
  get KernoIcon() {
    return require('../assets/images/KernoIcon.webp') as number;
  },
  get ic_kerno() {
    return require('../assets/images/KernoIcon.webp') as number;
  },
  get pointIcon() {
    return require('../assets/images/KernoIcon.webp') as number;
  },
  get service_default() {
    return require('../assets/images/service_default.webp') as number;
  },
  get service_flight() {
    return require('../assets/images/service_flight.webp') as number;
  },
  get service_lottery() {
    return require('../assets/images/service_lottery.webp') as number;
  },
  get service_toll() {
    return require('../assets/images/service_toll.webp') as number;
  },
  get service_style_account() {
    return require('../assets/images/service_style_account.webp') as number;
  },
  get service_cash() {
    return require('../assets/images/service_cash.webp') as number;
  },
  get service_bond() {
    return require('../assets/images/service_bond.webp') as number;
  },
  get service_partner_bank() {
    return require('../assets/images/service_partner_bank.webp') as number;
  },
  get service_invite() {
    return require('../assets/images/service_invite.webp') as number;
  },
  get service_event() {
    return require('../assets/images/service_event.webp') as number;
  },
  get service_support() {
    return require('../assets/images/service_support.webp') as number;
  },
  get service_share() {
    return require('../assets/images/service_share.webp') as number;
  },
  get icnEv() {
    return require('../assets/images/icnEv.webp') as number;
  },
  get certificate() {
    return require('../assets/images/certificate.webp') as number;
  },
  get target_branch() {
    return require('../assets/images/target_branch.webp') as number;
  },
  get target_home() {
    return require('../assets/images/target_home.webp') as number;
  },
  get new_app() {
    return require('../assets/images/new_app.webp') as number;
  },
  get force_new_app() {
    return require('../assets/images/force_new_app.webp') as number;
  },
  get force_new_app2() {
    return require('../assets/images/force_new_app2.webp') as number;
  },
  get intro1() {
    return require('../assets/images/intro1.webp') as number;
  },
  get intro2() {
    return require('../assets/images/intro2.webp') as number;
  },
  get intro3() {
    return require('../assets/images/intro3.webp') as number;
  },
  get intro() {
    return require('../assets/images/intro.webp') as number;
  },
  get imageWelcome1() {
    return require('../assets/images/imageWelcome1.webp') as number;
  },
  get imageWelcome2() {
    return require('../assets/images/imageWelcome2.webp') as number;
  },
  get imageWelcome3() {
    return require('../assets/images/imageWelcome3.webp') as number;
  },
  get image_home_new() {
    return require('../assets/images/image_home_new.webp') as number;
  },
  get default_banner_1() {
    return require('../assets/images/default_banner_1.webp') as number;
  },
  get icn_guideline_1() {
    return require('../assets/images/icn_guideline_1.webp') as number;
  },
  get icn_guideline_2() {
    return require('../assets/images/icn_guideline_2.webp') as number;
  },
  get icn_guideline_3() {
    return require('../assets/images/icn_guideline_3.webp') as number;
  },
  get icn_guideline_4() {
    return require('../assets/images/icn_guideline_4.webp') as number;
  },
  get icn_guideline_en_1() {
    return require('../assets/images/icn_guideline_en_1.webp') as number;
  },
  get icn_guideline_en_2() {
    return require('../assets/images/icn_guideline_en_2.webp') as number;
  },
  get icn_guideline_en_3() {
    return require('../assets/images/icn_guideline_en_3.webp') as number;
  },
  get icn_guideline_en_4() {
    return require('../assets/images/icn_guideline_en_4.webp') as number;
  },
  get icSoftOTP() {
    return require('../assets/images/icSoftOTP.webp') as number;
  },
  get icPhoneWarning() {
    return require('../assets/images/icPhoneWarning.webp') as number;
  },
  get icPhoneSuccess() {
    return require('../assets/images/icPhoneSuccess.webp') as number;
  },
  get ekyc_identifier() {
    return require('../assets/images/ekyc_identifier.webp') as number;
  },
  get ekyc_face() {
    return require('../assets/images/ekyc_face.webp') as number;
  },
  get ekyc_open_new_acc() {
    return require('../assets/images/ekyc_open_new_acc.webp') as number;
  },
  get confirm_st1() {
    return require('../assets/images/confirm_st1.webp') as number;
  },
  get confirm_st2() {
    return require('../assets/images/confirm_st2.webp') as number;
  },
  get icn_popup_cccd_expire() {
    return require('../assets/images/icn_popup_cccd_expire.webp') as number;
  },
  get faceAuthen() {
    return require('../assets/images/ekyc_face.webp') as number;
  },
  get update_phone() {
    return require('../assets/images/update_phone.webp') as number;
  },
  get nfc() {
    return require('../assets/images/nfc.webp') as number;
  },
  get nfc_missing() {
    return require('../assets/images/nfc_missing.webp') as number;
  },
  get imageGuideIos1() {
    return require('../assets/images/imageGuideIos1.webp') as number;
  },
  get imageGuideIos2() {
    return require('../assets/images/imageGuideIos2.webp') as number;
  },
  get imageGuideIos3() {
    return require('../assets/images/imageGuideIos3.webp') as number;
  },
  get imageGuideAndroid1() {
    return require('../assets/images/imageGuideAndroid1.webp') as number;
  },
  get imageGuideAndroid2() {
    return require('../assets/images/imageGuideAndroid2.webp') as number;
  },
  get imageGuideAndroid3() {
    return require('../assets/images/imageGuideAndroid3.webp') as number;
  },
  get bgCollectInfo() {
    return require('../assets/images/icn_popup_cccd_expire.webp') as number;
  },
  get transfer_split() {
    return require('../assets/images/transfer_split.webp') as number;
  },
  get split_option() {
    return require('../assets/images/TransType.webp') as number;
  },
  get cashByQR() {
    return require('../assets/images/cashByQR.webp') as number;
  },
  get cardTransferQR() {
    return require('../assets/images/cardTransferQR.webp') as number;
  },
  get image_debit_napas_virtual() {
    return require('../assets/images/image_debit_napas_virtual.webp') as number;
  },
  get bg_ekyc_limit() {
    return require('../assets/images/bg_ekyc_limit.webp') as number;
  },
  get tag_bg() {
    return require('../assets/images/tag_bg.webp') as number;
  },
  get leftBorder() {
    return require('../assets/images/leftBorder.webp') as number;
  },
  get leftBorderUsed() {
    return require('../assets/images/leftBorderUsed.webp') as number;
  },
  get ziczac() {
    return require('../assets/images/ziczac.webp') as number;
  },
  get ttr_intro_1() {
    return require('../assets/images/ttr_intro_1.webp') as number;
  },
  get ttr_intro_2() {
    return require('../assets/images/ttr_intro_2.webp') as number;
  },
  get ttr_intro_3() {
    return require('../assets/images/ttr_intro_3.webp') as number;
  },
  get image_pos() {
    return require('../assets/images/image_pos.webp') as number;
  },
  get image_contactless() {
    return require('../assets/images/image_contactless.webp') as number;
  },
  get concourse() {
    return require('../assets/images/concourse.webp') as number;
  },
  get foreignCurrencyChange() {
    return require('../assets/images/foreignCurrencyChange.webp') as number;
  },
  get morePrivilege() {
    return require('../assets/images/morePrivilege.webp') as number;
  },
  get cardFail() {
    return require('../assets/images/cardFail.webp') as number;
  },
  get refund_unavailable() {
    return require('../assets/images/cardFail.webp') as number;
  },
  get icNoCard() {
    return require('../assets/images/icNoCard.webp') as number;
  },
  get ic_card_credit_1() {
    return require('../assets/images/ic_card_credit_1.webp') as number;
  },
  get ic_card_credit_2() {
    return require('../assets/images/ic_card_credit_2.webp') as number;
  },
  get ic_card_credit_3() {
    return require('../assets/images/ic_card_credit_3.webp') as number;
  },
  get applePay() {
    return require('../assets/images/applePay.webp') as number;
  },
  get applePayPay1() {
    return require('../assets/images/applePay.webp') as number;
  },
  get applePayPay2() {
    return require('../assets/images/applePayPay2.webp') as number;
  },
  get applePayImg() {
    return require('../assets/images/applePayImg.webp') as number;
  },
  get applePayCardLocked() {
    return require('../assets/images/applePayCardLocked.webp') as number;
  },
  get applePayCardCallIssuer() {
    return require('../assets/images/applePayCardCallIssuer.webp') as number;
  },
  get applePayWatchDevice() {
    return require('../assets/images/applePayWatchDevice.webp') as number;
  },
  get applePayPhoneDevice() {
    return require('../assets/images/applePayPhoneDevice.webp') as number;
  },
  get applePayIntroBanner() {
    return require('../assets/images/applePayIntroBanner.webp') as number;
  },
  get applePayIntroBannerVisa() {
    return require('../assets/images/applePayIntroBannerVisa.webp') as number;
  },
  get handTakeIphone() {
    return require('../assets/images/handTakeIphone.webp') as number;
  },
  get handTakeIphoneVisa() {
    return require('../assets/images/handTakeIphoneVisa.webp') as number;
  },
  get instruction() {
    return require('../assets/images/instruction.webp') as number;
  },
  get instructionVisa() {
    return require('../assets/images/instructionVisa.webp') as number;
  },
  get imgIphoneApplePay() {
    return require('../assets/images/imgIphoneApplePay.webp') as number;
  },
  get appleBtnIcon() {
    return require('../assets/images/apple_pay_home.webp') as number;
  },
  get walletIcon() {
    return require('../assets/images/walletIcon.webp') as number;
  },
  get deleteCardIcon() {
    return require('../assets/images/deleteCardIcon.webp') as number;
  },
  get discoverMore() {
    return require('../assets/images/discoverMore.webp') as number;
  },
  get bankCard1() {
    return require('../assets/images/bankCard1.webp') as number;
  },
  get doubleTap1() {
    return require('../assets/images/doubleTap1.webp') as number;
  },
  get bankCardAdd1() {
    return require('../assets/images/bankCardAdd1.webp') as number;
  },
  get requestNewCardSuccess() {
    return require('../assets/images/requestNewCardSuccess.webp') as number;
  },
  get icon_google_pay() {
    return require('../assets/images/icon_google_pay.webp') as number;
  },
  get img_intro_google_pay() {
    return require('../assets/images/img_intro_google_pay.webp') as number;
  },
  get image_list_card_add() {
    return require('../assets/images/image_list_card_add.webp') as number;
  },
  get intruction_icon() {
    return require('../assets/images/instruction.webp') as number;
  },
  get payment_guide_banner() {
    return require('../assets/images/handTakeIphone.webp') as number;
  },
  get ic_gg_pay_detail() {
    return require('../assets/images/icon_google_pay.webp') as number;
  },
  get img_request_new_card() {
    return require('../assets/images/img_request_new_card.webp') as number;
  },
  get savePig() {
    return require('../assets/images/savePig.webp') as number;
  },
  get loan_house() {
    return require('../assets/images/loan_house.webp') as number;
  },
  get loyalty_background() {
    return require('../assets/images/loyalty_background.webp') as number;
  },
  get rank_none_background() {
    return require('../assets/images/rank_none_background.webp') as number;
  },
  get hot_deal() {
    return require('../assets/images/hot_deal.webp') as number;
  },
  get loyalty_mechanism() {
    return require('../assets/images/loyalty_mechanism.webp') as number;
  },
  get priority() {
    return require('../assets/images/priority.webp') as number;
  },
  get voucher_default() {
    return require('../assets/images/voucher_default.webp') as number;
  },
  get voucher_empty() {
    return require('../assets/images/voucher_empty.webp') as number;
  },
  get voucher_item() {
    return require('../assets/images/voucher_item.webp') as number;
  },
  get explore_voucher() {
    return require('../assets/images/explore_voucher.webp') as number;
  },
  get lotusCard_Vi() {
    return require('../assets/images/lotusCard_Vi.webp') as number;
  },
  get lotusCard_En() {
    return require('../assets/images/lotusCard_En.webp') as number;
  },
  get lotus_background() {
    return require('../assets/images/lotus_background.webp') as number;
  },
  get btn_evoucherVN() {
    return require('../assets/images/btn_evoucherVN.webp') as number;
  },
  get discountIcon() {
    return require('../assets/images/discountIcon.webp') as number;
  },
  get dashIcon() {
    return require('../assets/images/dashIcon.webp') as number;
  },
  get refund_shopping() {
    return require('../assets/images/refund_shopping.webp') as number;
  },
  get refund_travel() {
    return require('../assets/images/refund_travel.webp') as number;
  },
  get refund_food() {
    return require('../assets/images/refund_food.webp') as number;
  },
  get loyalty_intro() {
    return require('../assets/images/loyalty_intro.webp') as number;
  },
  get icon_trust() {
    return require('../assets/images/icon_trust.webp') as number;
  },
  get icon_coming_soon_orange() {
    return require('../assets/images/icon_coming_soon_orange.webp') as number;
  },
  get icon_infor_soon_orange() {
    return require('../assets/images/icon_infor_soon_orange.webp') as number;
  },
  get icon_unregister_soon_orange() {
    return require('../assets/images/icon_unregister_soon_orange.webp') as number;
  },
  get icon_hight_rate() {
    return require('../assets/images/icon_hight_rate.webp') as number;
  },
  get icon_loan() {
    return require('../assets/images/icon_loan.webp') as number;
  },
  get bg_wave() {
    return require('../assets/images/bg_wave.webp') as number;
  },
  get icStyleAccount() {
    return require('../assets/images/icStyleAccount.webp') as number;
  },
  get icnRegisterVA() {
    return require('../assets/images/icnRegisterVA.webp') as number;
  },
  get introduce_phone_number() {
    return require('../assets/images/introduce_phone_number.webp') as number;
  },
  get introduce_nickname() {
    return require('../assets/images/introduce_nickname.webp') as number;
  },
  get va_list() {
    return require('../assets/images/va_list.webp') as number;
  },
  get va_rename() {
    return require('../assets/images/va_rename.webp') as number;
  },
  get va_empty() {
    return require('../assets/images/icEmptyQuilla.webp') as number;
  },
  get bgQuilla() {
    return require('../assets/images/bgQuilla.webp') as number;
  },
  get default_quilla() {
    return require('../assets/images/default_quilla.webp') as number;
  },
  get birthday_number() {
    return require('../assets/images/birthday_number.webp') as number;
  },
  get lucky_account() {
    return require('../assets/images/lucky_account.webp') as number;
  },
  get icHoroscope() {
    return require('../assets/images/icHoroscope.webp') as number;
  },
  get icZodiac() {
    return require('../assets/images/icZodiac.webp') as number;
  },
  get icNumerology() {
    return require('../assets/images/icNumerology.webp') as number;
  },
  get bg_fengshui() {
    return require('../assets/images/bg_fengshui.webp') as number;
  },
  get icon_fengshui() {
    return require('../assets/images/icon_fengshui.webp') as number;
  },
  get luangiai() {
    return require('../assets/images/luangiai.webp') as number;
  },
  get zodiac() {
    return require('../assets/images/zodiac.webp') as number;
  },
  get zodiac_background() {
    return require('../assets/images/zodiac_background.webp') as number;
  },
  get zodiac_empty1() {
    return require('../assets/images/zodiac_empty1.webp') as number;
  },
  get zodiac_empty2() {
    return require('../assets/images/zodiac_empty2.webp') as number;
  },
  get aries() {
    return require('../assets/images/aries.webp') as number;
  },
  get taurus() {
    return require('../assets/images/taurus.webp') as number;
  },
  get gemini() {
    return require('../assets/images/gemini.webp') as number;
  },
  get cancer() {
    return require('../assets/images/cancer.webp') as number;
  },
  get leo() {
    return require('../assets/images/leo.webp') as number;
  },
  get virgo() {
    return require('../assets/images/virgo.webp') as number;
  },
  get libra() {
    return require('../assets/images/libra.webp') as number;
  },
  get scorpio() {
    return require('../assets/images/scorpio.webp') as number;
  },
  get sagittarius() {
    return require('../assets/images/sagittarius.webp') as number;
  },
  get capricorn() {
    return require('../assets/images/capricorn.webp') as number;
  },
  get aquarius() {
    return require('../assets/images/aquarius.webp') as number;
  },
  get pisces() {
    return require('../assets/images/pisces.webp') as number;
  },
  get icon_aries() {
    return require('../assets/images/icon_aries.webp') as number;
  },
  get icon_taurus() {
    return require('../assets/images/icon_taurus.webp') as number;
  },
  get icon_gemini() {
    return require('../assets/images/icon_gemini.webp') as number;
  },
  get icon_cancer() {
    return require('../assets/images/icon_cancer.webp') as number;
  },
  get icon_leo() {
    return require('../assets/images/icon_leo.webp') as number;
  },
  get icon_virgo() {
    return require('../assets/images/icon_virgo.webp') as number;
  },
  get icon_libra() {
    return require('../assets/images/icon_libra.webp') as number;
  },
  get icon_scorpio() {
    return require('../assets/images/icon_scorpio.webp') as number;
  },
  get icon_sagittarius() {
    return require('../assets/images/icon_sagittarius.webp') as number;
  },
  get icon_capricorn() {
    return require('../assets/images/icon_capricorn.webp') as number;
  },
  get icon_aquarius() {
    return require('../assets/images/icon_aquarius.webp') as number;
  },
  get icon_pisces() {
    return require('../assets/images/icon_pisces.webp') as number;
  },
  get ti() {
    return require('../assets/images/ti.webp') as number;
  },
  get suu() {
    return require('../assets/images/suu.webp') as number;
  },
  get dan() {
    return require('../assets/images/dan.webp') as number;
  },
  get mao() {
    return require('../assets/images/mao.webp') as number;
  },
  get thin() {
    return require('../assets/images/thin.webp') as number;
  },
  get ty() {
    return require('../assets/images/ty.webp') as number;
  },
  get ngo() {
    return require('../assets/images/ngo.webp') as number;
  },
  get mui() {
    return require('../assets/images/mui.webp') as number;
  },
  get than() {
    return require('../assets/images/than.webp') as number;
  },
  get dau() {
    return require('../assets/images/dau.webp') as number;
  },
  get tuat() {
    return require('../assets/images/tuat.webp') as number;
  },
  get hoi() {
    return require('../assets/images/hoi.webp') as number;
  },
  get bannerEvent() {
    return require('../assets/images/bannerEvent.webp') as number;
  },
  get introDetailLucky() {
    return require('../assets/images/introDetailLucky.webp') as number;
  },
  get icNotFoundLucky() {
    return require('../assets/images/icNoCard.webp') as number;
  },
  get icWinnerSlot1() {
    return require('../assets/images/icWinnerSlot1.webp') as number;
  },
  get icWinnerSlot2() {
    return require('../assets/images/icWinnerSlot2.webp') as number;
  },
  get icWinnerSlot3() {
    return require('../assets/images/icWinnerSlot3.webp') as number;
  },
  get icEventLuckyMoney2024() {
    return require('../assets/images/icEventLuckyMoney2024.webp') as number;
  },
  get imageGoldRegulations() {
    return require('../assets/images/imageGoldRegulations.webp') as number;
  },
  get bgCardDefaultGreen() {
    return require('../assets/images/bgCardDefaultGreen.webp') as number;
  },
  get bgCardDefaultOrange() {
    return require('../assets/images/bgCardDefaultOrange.webp') as number;
  },
  get bgSuccessDefaultGreen() {
    return require('../assets/images/bgCardDefaultGreen.webp') as number;
  },
  get bgSuccessDefaultOrange() {
    return require('../assets/images/bgCardDefaultOrange.webp') as number;
  },
  get bgCodeLucky() {
    return require('../assets/images/bgCodeLucky.webp') as number;
  },
  get imageDefaultCard() {
    return require('../assets/images/imageDefaultCard.webp') as number;
  },
  get imageDefaultThumbnail() {
    return require('../assets/images/imageDefaultThumbnail.webp') as number;
  },
  get imageDefaultDragonError() {
    return require('../assets/images/imageDefaultDragonError.webp') as number;
  },
  get icViewCard() {
    return require('../assets/images/icViewCard.webp') as number;
  },
  get icLoadCardFail() {
    return require('../assets/images/icLoadCardFail.webp') as number;
  },
  get qr_decor_up() {
    return require('../assets/images/qr_decor_up.webp') as number;
  },
  get qr_decor_down() {
    return require('../assets/images/qr_decor_down.webp') as number;
  },
};

export type ImageName = keyof typeof Images;
