/**
 * Names the app's colours as fixed strings, so that styles elsewhere refer to a name and a shade
 * is changed in one place. The values come in forms React Native reads: CSS names, #RRGGBB,
 * #RRGGBBAA with the opacity in the last two digits, and rgba() with the opacity from 0 to 1.
 * Within a hue, L names are mostly lighter and D names darker than the plain name, but the numbers
 * are no strict scale, so compare the values before swapping one for another.
 */
export class Color {
  static readonly White = 'white';
  static readonly Black = 'black';

  static readonly Grayscale_1 = '#F8F8F8';
  static readonly Grayscale_2 = '#F0F0F0';
  static readonly Grayscale_3 = '#E0E0E0';
  static readonly Grayscale_4 = '#C9C9C9';
  static readonly Grayscale_5 = '#AAAAAA';
  static readonly Grayscale_6 = '#808080';
  static readonly Grayscale_7 = '#5D5D5D';
  /** Black at 8 %, not a tint of Grayscale_7. */
  static readonly Grayscale_7_80 = '#00000014';
  static readonly Grayscale_8 = '#444444';
  static readonly Grayscale_9 = '#242424';
  /**
   * From here the numbers no longer follow the lightness: 10 lies between 2 and 3, 12 between 6
   * and 7, and 14 between 7 and 8.
   */
  static readonly Grayscale_10 = '#E6E6E6';
  static readonly Grayscale_11 = '#EEEEEE';
  static readonly Grayscale_12 = '#777777';
  static readonly Grayscale_13 = '#F2F2F2';
  static readonly Grayscale_14 = '#505050';
  static readonly Grayscale_50 = '#999999';

  static readonly ZidudiVov_L3 = '#FFE8E5';
  static readonly ZidudiVov_L2 = '#FFB7AD';
  static readonly ZidudiVov_L1 = '#FF7D6A';
  /**
   * The last two digits are opacity: 0x29 is 41 of 255, about 16 %. What lies beneath shows
   * through, so an opaque light shade is no equal replacement.
   */
  static readonly ZidudiVov_L02 = '#FF3A1E29';
  static readonly ZidudiVov = '#FF3A1E';
  static readonly ZidudiVov_D1 = '#E01C00';
  static readonly ZidudiVov_D2 = '#B71700';
  static readonly ZidudiVov_D3 = '#8E1200';
  /**
   * Not a step beyond D3: 0xb3 is 179 of 255, about 70 % opaque, so over white it looks lighter
   * than D3.
   */
  static readonly ZidudiVov_D4 = '#d01a00b3';

  static readonly ZuzodiRizuz_L3 = '#EEFCFA';
  static readonly ZuzodiRizuz_L2 = '#D9FCF6';
  static readonly ZuzodiRizuz_L1 = '#9DECDB';
  /**
   * 0x33 is 51 of 255, exactly 20 % opaque.
   */
  static readonly ZuzodiRizuz_L02 = '#14DBBA33';
  static readonly ZuzodiRizuz = '#14DBBA';
  static readonly ZuzodiRizuz_D1 = '#11B69A';
  static readonly ZuzodiRizuz_D2 = '#0D907A';
  static readonly ZuzodiRizuz_D3 = '#0A6B5B';

  /**
   * Slightly deeper than L3, although its number is higher.
   */
  static readonly VelmosBlue_L4 = '#E5F4FF';
  static readonly VelmosBlue_L3 = '#EAFBFF';
  static readonly VelmosBlue_L25 = '#DAF0FF';
  static readonly VelmosBlue_L2 = '#B0E7FF';
  static readonly VelmosBlue_L1 = '#67BFFF';
  static readonly VelmosBlue_L02 = '#0094FF33';
  static readonly VelmosBlue = '#0094FF';
  static readonly VelmosBlue_D1 = '#0082E0';
  static readonly VelmosBlue_D2 = '#005FA3';
  static readonly VelmosBlue_D3 = '#003B66';

  static readonly VelmosOrange_L3 = '#FFF0E5';
  static readonly VelmosOrange_L2 = '#FFE2CC';
  static readonly VelmosOrange_L1 = '#FFA25C';
  static readonly VelmosOrange_L02 = '#FF6D0033';
  static readonly VelmosOrange = '#FF6D00';
  static readonly VelmosOrange_D1 = '#E06000';
  static readonly VelmosOrange_D2 = '#B34C00';
  static readonly VelmosOrange_D3 = '#943F00';

  static readonly VelmosPurple_L3 = '#F8F1FF';
  static readonly VelmosPurple_L25 = '#ECDEFB';
  static readonly VelmosPurple_L2 = '#E1C5FF';
  static readonly VelmosPurple_L1 = '#BA9AFF';
  /**
   * About 16 % opaque, like ZidudiVov_L02, while the blue and orange L02 have 20 %.
   */
  static readonly VelmosPurple_L02 = '#8167EB29';
  static readonly VelmosPurple = '#8167EB';
  static readonly VelmosPurple_D1 = '#5431E4';
  static readonly VelmosPurple_D2 = '#3116A3';
  static readonly VelmosPurple_D3 = '#210E6D';

  /**
   * Deeper than both L3 and L2, so the pinks do not run in the order of their numbers.
   */
  static readonly VelmosPink_L4 = '#FFE5EE';
  static readonly VelmosPink_L3 = '#FFF7F8';
  static readonly VelmosPink_L2 = '#FFEBF2';
  static readonly VelmosPink_L1 = '#FFC3D8';
  static readonly VelmosPink = '#FF71A4';
  static readonly VelmosPink_D1 = '#FF1F70';
  static readonly VelmosPink_D2 = '#CD004A';
  static readonly VelmosPink_D3 = '#7B002C';

  static readonly VelmosYellow_L1 = '#FFF7CA';
  static readonly VelmosYellow_L22 = '#FFB80033';
  static readonly VelmosYellow_CASHBACK = '#FFFAE0';
  static readonly VelmosYellow_L3 = '#FFF8EA';
  static readonly VelmosYellow_D2 = '#FF7A00';

  static readonly Bronz = '#CF9B6A';
  static readonly Silver = '#B2C4D1';
  static readonly Gold = '#FDCB4B';
  static readonly Platinum = '#68E5CF';
  /**
   * Equal to Platinum but held separately, so a change to one does not reach the other.
   */
  static readonly Dia = '#68E5CF';
  static readonly Master = '#FF7E62';
  static readonly ChallengerGradientStart = '#628EFF';
  static readonly ChallengerGradientEnd = '#B062FF';

  static readonly Success = '#CCEAFF';
  static readonly Transpanrent = 'rgba(0, 0, 0, 0)';
  /**
   * Black, with the number in the name as its opacity in percent.
   */
  static readonly Scrim_80 = 'rgba(0, 0, 0, 0.8)';
  static readonly Scrim_70 = 'rgba(0, 0, 0, 0.7)';
  static readonly Scrim_50 = 'rgba(0, 0, 0, 0.5)';
  static readonly Scrim_30 = 'rgba(0, 0, 0, 0.3)';
  static readonly Scrim_16 = 'rgba(0, 0, 0, 0.16)';
}
