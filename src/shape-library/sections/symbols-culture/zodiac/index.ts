// The signs of the zodiac, as they are written, in pictures and as they stand in the sky.
import { badge, design, lineArt, section } from '../../../drawing'
import * as animals from './animals'
import * as glyphs from './glyphs'
import * as heavens from './heavens'
import * as people from './people'

export const shapes = section(
  design('zodGlyphAries', 'Aries glyph', 'aries, zodiac, glyph, star sign, astrology', glyphs.aries),
  design('zodGlyphTaurus', 'Taurus glyph', 'taurus, zodiac, glyph, star sign, astrology', glyphs.taurus),
  design('zodGlyphGemini', 'Gemini glyph', 'gemini, zodiac, glyph, star sign, astrology', glyphs.gemini),
  design('zodGlyphCancer', 'Cancer glyph', 'cancer, zodiac, glyph, star sign, astrology', glyphs.cancer),
  design('zodGlyphLeo', 'Leo glyph', 'leo, zodiac, glyph, star sign, astrology', glyphs.leo),
  design('zodGlyphVirgo', 'Virgo glyph', 'virgo, zodiac, glyph, star sign, astrology', glyphs.virgo),
  design('zodGlyphLibra', 'Libra glyph', 'libra, zodiac, glyph, star sign, astrology', glyphs.libra),
  design('zodGlyphScorpio', 'Scorpio glyph', 'scorpio, zodiac, glyph, star sign, astrology', glyphs.scorpio),
  design(
    'zodGlyphSagittarius',
    'Sagittarius glyph',
    'sagittarius, zodiac, glyph, star sign, astrology',
    glyphs.sagittarius,
  ),
  design(
    'zodGlyphCapricorn',
    'Capricorn glyph',
    'capricorn, zodiac, glyph, star sign, astrology',
    glyphs.capricorn,
  ),
  design(
    'zodGlyphAquarius',
    'Aquarius glyph',
    'aquarius, zodiac, glyph, star sign, astrology',
    glyphs.aquarius,
  ),
  design('zodGlyphPisces', 'Pisces glyph', 'pisces, zodiac, glyph, star sign, astrology', glyphs.pisces),
  design(
    'zodRadiantSun',
    'Radiant sun with flame rays',
    'sun, radiant, rays, astrology, celestial',
    heavens.radiantSun,
  ),
  design(
    'zodCrescentSparkles',
    'Celestial crescent with sparkles',
    'crescent, moon, sparkles, celestial, astrology',
    heavens.crescentSparkles,
  ),
  design(
    'zodSunCrescent',
    'Sun and crescent moon together',
    'sun, moon, crescent, celestial, astrology',
    heavens.sunCrescent,
  ),
  design(
    'zodAriesRam',
    'Aries ram with a woolly fleece',
    'aries, ram, zodiac, star sign, horns, fleece',
    animals.ram,
  ),
  design(
    'zodTaurusBull',
    'Taurus bull with lyre horns',
    'taurus, bull, zodiac, star sign, horns',
    animals.bull,
  ),
  design('zodLeoLion', 'Leo lion striding', 'leo, lion, zodiac, star sign, mane', animals.lion),
  design(
    'zodCancerCrab',
    'Cancer crab with claws raised',
    'cancer, crab, zodiac, star sign, claws',
    animals.crab,
  ),
  design(
    'zodScorpioScorpion',
    'Scorpio scorpion arching to strike',
    'scorpio, scorpion, zodiac, star sign, sting',
    animals.scorpion,
  ),
  design(
    'zodPiscesFish',
    'Pisces fish tied by a cord',
    'pisces, fish, zodiac, star sign, two fish',
    animals.twoFish,
  ),
  design(
    'zodLibraScales',
    'Libra balance scales',
    'libra, scales, balance, zodiac, star sign',
    heavens.scales,
  ),
  design(
    'zodCapricornSeaGoat',
    'Capricorn sea-goat',
    'capricorn, sea goat, goat, zodiac, star sign',
    animals.seaGoat,
  ),
  design(
    'zodGeminiTwins',
    'Gemini twins with hands joined high',
    'gemini, twins, zodiac, star sign, figures',
    people.twins,
  ),
  design(
    'zodVirgoMaiden',
    'Virgo maiden with a wheat sheaf',
    'virgo, maiden, wheat, zodiac, star sign',
    people.maiden,
  ),
  design(
    'zodSagittariusArcher',
    'Sagittarius centaur aiming at the sky',
    'sagittarius, centaur, archer, zodiac, star sign',
    people.archer,
  ),
  design(
    'zodZodiacWheel',
    'Zodiac wheel of the twelve glyphs',
    'zodiac, wheel, horoscope, glyphs, astrology',
    heavens.zodiacWheel,
  ),
  design(
    'zodArmillary',
    'Armillary sphere on a stand',
    'armillary sphere, astronomy, globe, astrology, instrument',
    heavens.armillary,
  ),
  design(
    'zodAquariusBearer',
    'Aquarius water bearer pouring',
    'aquarius, water bearer, urn, zodiac, star sign',
    people.waterBearer,
  ),
  design(
    'zodLeoStars',
    'Leo constellation',
    'leo, constellation, stars, zodiac, geometric',
    heavens.leoStars,
  ),
  design(
    'zodScorpiusStars',
    'Scorpius constellation',
    'scorpio, scorpius, constellation, stars, geometric',
    heavens.scorpiusStars,
  ),
  design(
    'zodGeminiStars',
    'Gemini constellation',
    'gemini, constellation, stars, zodiac, geometric',
    heavens.geminiStars,
  ),
  design(
    'zodAstrolabe',
    'Astrolabe (geometric)',
    'astrolabe, astronomy, instrument, astrology, geometric',
    heavens.astrolabe,
  ),
  badge('zodCancerCrabBadge', 'Cancer crab badge', 'zodCancerCrab', { scale: 0.68 }),
  badge('zodGlyphLeoBadge', 'Leo glyph badge', 'zodGlyphLeo', { cutOut: true, scale: 0.62 }),
  lineArt('zodSunCrescentLine', 'Sun and crescent moon (line art)', 'zodSunCrescent'),
)
