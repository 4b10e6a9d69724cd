// Written by tools/art.mjs: change the drawings there.

declare const require: (picture: string) => number;

/** The faces of the bank’s cards. */
export const CardArt = {
  get visaCredit() {
    return require('../assets/cards/visaCredit.webp');
  },
  get masterCredit() {
    return require('../assets/cards/masterCredit.webp');
  },
  get visaDebit() {
    return require('../assets/cards/visaDebit.webp');
  },
  get masterDebit() {
    return require('../assets/cards/masterDebit.webp');
  },
  get pexaroDebit() {
    return require('../assets/cards/pexaroDebit.webp');
  },
  get localDebit() {
    return require('../assets/cards/localDebit.webp');
  },
  get virtualDebit() {
    return require('../assets/images/image_debit_napas_virtual.webp');
  },
  get worldElite() {
    return require('../assets/cards/worldElite.webp');
  },
  get classic() {
    return require('../assets/cards/classic.webp');
  },
  get dining() {
    return require('../assets/cards/dining.webp');
  },
  get travel() {
    return require('../assets/cards/travel.webp');
  },
  get online() {
    return require('../assets/cards/online.webp');
  },
  get massAffluent() {
    return require('../assets/cards/massAffluent.webp');
  },
  get lumoDax() {
    return require('../assets/cards/lumoDax.webp');
  },
  get reserve() {
    return require('../assets/cards/reserve.webp');
  },
  get tavroChip() {
    return require('../assets/cards/tavroChip.webp');
  },
  get tavroChipPink() {
    return require('../assets/cards/tavroChipPink.webp');
  },
  get tavroChipBlue() {
    return require('../assets/cards/tavroChipBlue.webp');
  },
  get tavroChipYellow() {
    return require('../assets/cards/tavroChipYellow.webp');
  },
  get tavroChipGreen() {
    return require('../assets/cards/tavroChipGreen.webp');
  },
  get tavroPlain() {
    return require('../assets/cards/tavroPlain.webp');
  },
  get tavroPlainPink() {
    return require('../assets/cards/tavroPlainPink.webp');
  },
  get tavroPlainBlue() {
    return require('../assets/cards/tavroPlainBlue.webp');
  },
  get tavroPlainYellow() {
    return require('../assets/cards/tavroPlainYellow.webp');
  },
  get tavroPlainGreen() {
    return require('../assets/cards/tavroPlainGreen.webp');
  },
  get visaMark() {
    return require('../assets/cards/visaMark.webp');
  },
  get masterMark() {
    return require('../assets/cards/masterMark.webp');
  },
};

/** By bank code. */
export const BankLogos = {
  get 101() {
    return require('../assets/banks/101.webp');
  },
  get 201() {
    return require('../assets/banks/201.webp');
  },
  get 202() {
    return require('../assets/banks/202.webp');
  },
  get 203() {
    return require('../assets/banks/203.webp');
  },
  get 204() {
    return require('../assets/banks/204.webp');
  },
  get 208() {
    return require('../assets/banks/208.webp');
  },
  get 302() {
    return require('../assets/banks/302.webp');
  },
  get 303() {
    return require('../assets/banks/303.webp');
  },
  get 304() {
    return require('../assets/banks/304.webp');
  },
  get 305() {
    return require('../assets/banks/305.webp');
  },
  get 306() {
    return require('../assets/banks/306.webp');
  },
  get 307() {
    return require('../assets/banks/307.webp');
  },
  get 308() {
    return require('../assets/banks/308.webp');
  },
  get 309() {
    return require('../assets/banks/309.webp');
  },
  get 310() {
    return require('../assets/banks/310.webp');
  },
  get 311() {
    return require('../assets/banks/311.webp');
  },
  get 313() {
    return require('../assets/banks/313.webp');
  },
  get 314() {
    return require('../assets/banks/314.webp');
  },
  get 317() {
    return require('../assets/banks/317.webp');
  },
  get 319() {
    return require('../assets/banks/319.webp');
  },
  get 320() {
    return require('../assets/banks/320.webp');
  },
  get 321() {
    return require('../assets/banks/321.webp');
  },
  get 323() {
    return require('../assets/banks/323.webp');
  },
  get 327() {
    return require('../assets/banks/327.webp');
  },
  get 333() {
    return require('../assets/banks/333.webp');
  },
  get 334() {
    return require('../assets/banks/334.webp');
  },
  get 339() {
    return require('../assets/banks/339.webp');
  },
  get 341() {
    return require('../assets/banks/341.webp');
  },
  get 346() {
    return require('../assets/banks/339.webp');
  },
  get 348() {
    return require('../assets/banks/348.webp');
  },
  get 352() {
    return require('../assets/banks/352.webp');
  },
  get 353() {
    return require('../assets/banks/353.webp');
  },
  get 355() {
    return require('../assets/banks/355.webp');
  },
  get 356() {
    return require('../assets/banks/356.webp');
  },
  get 357() {
    return require('../assets/banks/357.webp');
  },
  get 358() {
    return require('../assets/banks/358.webp');
  },
  get 359() {
    return require('../assets/banks/359.webp');
  },
  get 501() {
    return require('../assets/banks/501.webp');
  },
  get 502() {
    return require('../assets/banks/502.webp');
  },
  get 505() {
    return require('../assets/banks/505.webp');
  },
  get 600() {
    return require('../assets/banks/339.webp');
  },
  get 601() {
    return require('../assets/banks/339.webp');
  },
  get 602() {
    return require('../assets/banks/602.webp');
  },
  get 603() {
    return require('../assets/banks/603.webp');
  },
  get 604() {
    return require('../assets/banks/604.webp');
  },
  get 605() {
    return require('../assets/banks/605.webp');
  },
  get 606() {
    return require('../assets/banks/339.webp');
  },
  get 608() {
    return require('../assets/banks/608.webp');
  },
  get 611() {
    return require('../assets/banks/611.webp');
  },
  get 612() {
    return require('../assets/banks/612.webp');
  },
  get 613() {
    return require('../assets/banks/613.webp');
  },
  get 616() {
    return require('../assets/banks/616.webp');
  },
  get 617() {
    return require('../assets/banks/617.webp');
  },
  get 618() {
    return require('../assets/banks/618.webp');
  },
  get 620() {
    return require('../assets/banks/620.webp');
  },
  get 621() {
    return require('../assets/banks/339.webp');
  },
  get 622() {
    return require('../assets/banks/622.webp');
  },
  get 623() {
    return require('../assets/banks/623.webp');
  },
  get 624() {
    return require('../assets/banks/624.webp');
  },
  get 625() {
    return require('../assets/banks/625.webp');
  },
  get 626() {
    return require('../assets/banks/626.webp');
  },
  get 627() {
    return require('../assets/banks/627.webp');
  },
  get 628() {
    return require('../assets/banks/339.webp');
  },
  get 629() {
    return require('../assets/banks/629.webp');
  },
  get 631() {
    return require('../assets/banks/631.webp');
  },
  get 632() {
    return require('../assets/banks/339.webp');
  },
  get 634() {
    return require('../assets/banks/339.webp');
  },
  get 636() {
    return require('../assets/banks/636.webp');
  },
  get 640() {
    return require('../assets/banks/640.webp');
  },
  get 642() {
    return require('../assets/banks/642.webp');
  },
  get 643() {
    return require('../assets/banks/339.webp');
  },
  get 648() {
    return require('../assets/banks/339.webp');
  },
  get 649() {
    return require('../assets/banks/649.webp');
  },
  get 650() {
    return require('../assets/banks/650.webp');
  },
  get 652() {
    return require('../assets/banks/652.webp');
  },
  get 658() {
    return require('../assets/banks/658.webp');
  },
  get 661() {
    return require('../assets/banks/661.webp');
  },
  get 662() {
    return require('../assets/banks/339.webp');
  },
  get 669() {
    return require('../assets/banks/339.webp');
  },
  get 701() {
    return require('../assets/banks/701.webp');
  },
  get 901() {
    return require('../assets/banks/901.webp');
  },
  get 902() {
    return require('../assets/banks/339.webp');
  },
  get 903() {
    return require('../assets/banks/339.webp');
  },
  get 904() {
    return require('../assets/banks/339.webp');
  },
  get 963399() {
    return require('../assets/banks/339.webp');
  },
  get 970466() {
    return require('../assets/banks/626.webp');
  },
  get 970467() {
    return require('../assets/banks/626.webp');
  },
  get 971005() {
    return require('../assets/banks/971005.webp');
  },
  get 971011() {
    return require('../assets/banks/971011.webp');
  },
  get 999888() {
    return require('../assets/banks/339.webp');
  },
};

/** By the sub-group code of who sends the bill. */
export const SupplierLogos = {
  get 1() {
    return require('../assets/suppliers/1.webp');
  },
  get 2() {
    return require('../assets/suppliers/2.webp');
  },
  get 3() {
    return require('../assets/suppliers/3.webp');
  },
  get 4() {
    return require('../assets/suppliers/4.webp');
  },
  get 5() {
    return require('../assets/suppliers/5.webp');
  },
  get 13() {
    return require('../assets/suppliers/13.webp');
  },
  get 14() {
    return require('../assets/suppliers/14.webp');
  },
  get 15() {
    return require('../assets/suppliers/15.webp');
  },
  get 16() {
    return require('../assets/suppliers/16.webp');
  },
  get 17() {
    return require('../assets/suppliers/17.webp');
  },
  get 18() {
    return require('../assets/suppliers/18.webp');
  },
  get 19() {
    return require('../assets/suppliers/13.webp');
  },
  get 20() {
    return require('../assets/suppliers/14.webp');
  },
  get 21() {
    return require('../assets/suppliers/15.webp');
  },
  get 22() {
    return require('../assets/suppliers/16.webp');
  },
  get 23() {
    return require('../assets/suppliers/17.webp');
  },
  get 24() {
    return require('../assets/suppliers/18.webp');
  },
  get 25() {
    return require('../assets/suppliers/13.webp');
  },
  get 26() {
    return require('../assets/suppliers/14.webp');
  },
  get 27() {
    return require('../assets/suppliers/15.webp');
  },
  get 28() {
    return require('../assets/suppliers/16.webp');
  },
  get 29() {
    return require('../assets/suppliers/17.webp');
  },
  get 30() {
    return require('../assets/suppliers/18.webp');
  },
  get 31() {
    return require('../assets/suppliers/13.webp');
  },
  get 32() {
    return require('../assets/suppliers/14.webp');
  },
  get 33() {
    return require('../assets/suppliers/15.webp');
  },
  get 34() {
    return require('../assets/suppliers/16.webp');
  },
  get 35() {
    return require('../assets/suppliers/17.webp');
  },
  get 36() {
    return require('../assets/suppliers/18.webp');
  },
  get 37() {
    return require('../assets/suppliers/13.webp');
  },
  get 38() {
    return require('../assets/suppliers/14.webp');
  },
  get 39() {
    return require('../assets/suppliers/15.webp');
  },
  get 40() {
    return require('../assets/suppliers/16.webp');
  },
  get 41() {
    return require('../assets/suppliers/17.webp');
  },
  get 42() {
    return require('../assets/suppliers/18.webp');
  },
  get 43() {
    return require('../assets/suppliers/13.webp');
  },
  get 45() {
    return require('../assets/suppliers/45.webp');
  },
  get 46() {
    return require('../assets/suppliers/46.webp');
  },
  get 47() {
    return require('../assets/suppliers/47.webp');
  },
  get 48() {
    return require('../assets/suppliers/48.webp');
  },
  get 49() {
    return require('../assets/suppliers/49.webp');
  },
  get 50() {
    return require('../assets/suppliers/50.webp');
  },
  get 51() {
    return require('../assets/suppliers/45.webp');
  },
  get 52() {
    return require('../assets/suppliers/46.webp');
  },
  get 53() {
    return require('../assets/suppliers/47.webp');
  },
  get 54() {
    return require('../assets/suppliers/48.webp');
  },
  get 55() {
    return require('../assets/suppliers/49.webp');
  },
  get 56() {
    return require('../assets/suppliers/50.webp');
  },
  get 82() {
    return require('../assets/suppliers/82.webp');
  },
};

/** By the sub-group code of the phone company. */
export const TopUpLogos = {
  get 72() {
    return require('../assets/topups/72.webp');
  },
  get 73() {
    return require('../assets/topups/73.webp');
  },
  get 74() {
    return require('../assets/topups/74.webp');
  },
  get 75() {
    return require('../assets/topups/75.webp');
  },
  get 76() {
    return require('../assets/topups/76.webp');
  },
  get 77() {
    return require('../assets/topups/77.webp');
  },
};

/** The pig-smashing game. */
export const GamePictures = {
  get HEO1() {
    return require('../assets/game/HEO1.webp');
  },
  get HEO2() {
    return require('../assets/game/HEO2.webp');
  },
  get HEO3() {
    return require('../assets/game/HEO3.webp');
  },
  get HEO4() {
    return require('../assets/game/HEO4.webp');
  },
  get HEO5() {
    return require('../assets/game/HEO5.webp');
  },
  get HEO6() {
    return require('../assets/game/HEO6.webp');
  },
  get HEO7() {
    return require('../assets/game/HEO4.webp');
  },
  get HEO8() {
    return require('../assets/game/HEO5.webp');
  },
  get HEO9() {
    return require('../assets/game/HEO9.webp');
  },
  get HEO10() {
    return require('../assets/game/HEO10.webp');
  },
  get HEO11() {
    return require('../assets/game/HEO11.webp');
  },
  get HEO12() {
    return require('../assets/game/HEO10.webp');
  },
  get HEO_OPA_6() {
    return require('../assets/game/HEO_OPA_6.webp');
  },
  get HEO_OPA_7() {
    return require('../assets/game/HEO_OPA_7.webp');
  },
  get HEO_OPA_8() {
    return require('../assets/game/HEO_OPA_8.webp');
  },
  get HEO_OPA_9() {
    return require('../assets/game/HEO_OPA_9.webp');
  },
  get HEO_OPA_10() {
    return require('../assets/game/HEO_OPA_10.webp');
  },
  get HEO_OPA_11() {
    return require('../assets/game/HEO_OPA_11.webp');
  },
  get HEO13() {
    return require('../assets/game/HEO13.webp');
  },
  get BTN_JOIN() {
    return require('../assets/game/BTN_JOIN.webp');
  },
  get RULE() {
    return require('../assets/game/RULE.webp');
  },
  get RULE2() {
    return require('../assets/game/RULE2.webp');
  },
  get RULE3() {
    return require('../assets/game/RULE3.webp');
  },
  get BG_RULE() {
    return require('../assets/game/BG_RULE.webp');
  },
  get MUSIC() {
    return require('../assets/game/MUSIC.webp');
  },
  get NO_MUSIC() {
    return require('../assets/game/NO_MUSIC.webp');
  },
  get BG_PLAY() {
    return require('../assets/game/BG_PLAY.webp');
  },
  get HIT() {
    return require('../assets/game/HIT.webp');
  },
  get FRAME() {
    return require('../assets/game/FRAME.webp');
  },
  get FRAME2() {
    return require('../assets/game/FRAME2.webp');
  },
  get GO_ON() {
    return require('../assets/game/GO_ON.webp');
  },
  get GET_MORE() {
    return require('../assets/game/GET_MORE.webp');
  },
  get SUCCESS1() {
    return require('../assets/game/SUCCESS1.webp');
  },
  get SUCCESS2() {
    return require('../assets/game/SUCCESS2.webp');
  },
  get FAIL1() {
    return require('../assets/game/FAIL1.webp');
  },
  get FAIL2() {
    return require('../assets/game/FAIL2.webp');
  },
  get BLUR_TOP() {
    return require('../assets/game/BLUR_TOP.webp');
  },
  get BLUR_BOTTOM() {
    return require('../assets/game/BLUR_BOTTOM.webp');
  },
  get GAME_LOGO() {
    return require('../assets/game/GAME_LOGO.webp');
  },
  get BACK() {
    return require('../assets/game/BACK.webp');
  },
  get X() {
    return require('../assets/game/X.webp');
  },
};
