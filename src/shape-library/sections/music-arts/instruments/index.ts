/*
 * Gathers the instrument drawings from seven modules into the list that the loader for this
 * section imports. A design entry pairs its id, title and comma-separated words with a drawing
 * function, passed without being called. The lineArt and badge entries at the end refer to designs
 * by id instead and so have no drawing of their own. What a shape looks like is therefore changed
 * in its drawing module, while what it is called and the words it carries are changed here. The
 * name shapes is fixed by the loader type, which expects that property on the imported module.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as bowed from './bowed'
import * as drums from './drums'
import * as fretted from './fretted'
import * as geometric from './geometric'
import * as keyboards from './keyboards'
import * as percussion from './percussion'
import * as stage from './stage'
import * as wind from './wind'

/**
 * Ids are the link between entries: instFrenchHorn is named by both instFrenchHornLine and
 * instFrenchHornBadge, so renaming it means changing three places. Id and function name often
 * differ, as with instViolinBow, drawn by bowed.violin, or instSnareSticks, drawn by
 * drums.snareWithSticks. The straight-edged versions come from the geometric module under ids of
 * their own, so instAcousticGuitar and instGeoGuitar stand side by side. Among the badges the
 * piano is drawn smallest, at 0.62 in a hexagon against 0.68 for the other two, and the French
 * horn names no frame, which leaves the choice to the helper.
 */
export const shapes = section(
  design(
    'instAcousticGuitar',
    'Acoustic guitar, dreadnought',
    'guitar, acoustic, dreadnought, strings, music, instrument',
    fretted.acousticGuitar,
  ),
  design(
    'instClassicalGuitar',
    'Classical guitar, slotted head',
    'guitar, classical, spanish guitar, nylon, strings, music, instrument',
    fretted.classicalGuitar,
  ),
  design(
    'instElectricGuitar',
    'Electric guitar, double cutaway',
    'guitar, electric guitar, rock, strings, music, instrument',
    fretted.electricGuitar,
  ),
  design(
    'instBassGuitar',
    'Bass guitar, four strings',
    'bass guitar, bass, electric, strings, music, instrument',
    fretted.bassGuitar,
  ),
  design(
    'instViolinBow',
    'Violin with its bow',
    'violin, fiddle, bow, strings, orchestra, music, instrument',
    bowed.violin,
  ),
  design(
    'instCello',
    'Cello on its endpin',
    'cello, violoncello, strings, orchestra, music, instrument',
    bowed.cello,
  ),
  design(
    'instSaxophone',
    'Alto saxophone',
    'saxophone, sax, jazz, woodwind, music, instrument',
    wind.saxophone,
  ),
  design(
    'instTrumpetValves',
    'Trumpet with three valves',
    'trumpet, brass, horn, jazz, music, instrument',
    wind.trumpet,
  ),
  design(
    'instConcertHarp',
    'Concert harp',
    'harp, concert harp, strings, orchestra, music, instrument',
    bowed.concertHarp,
  ),
  design(
    'instTenorUkulele',
    'Tenor ukulele',
    'ukulele, uke, hawaii, strings, music, instrument',
    fretted.ukulele,
  ),
  design(
    'instGrandPiano',
    'Grand piano, lid raised',
    'piano, grand piano, keyboard, concert, music, instrument',
    keyboards.grandPiano,
  ),
  design(
    'instDrumKit',
    'Drum kit with cymbals',
    'drum kit, drums, cymbals, band, rock, music, instrument',
    drums.drumKit,
  ),
  design(
    'instSnareSticks',
    'Snare drum and crossed sticks',
    'snare drum, drumsticks, drum, percussion, music, instrument',
    drums.snareWithSticks,
  ),
  design(
    'instVintageMic',
    'Vintage microphone on a stand',
    'microphone, vintage, retro, singer, radio, music',
    stage.vintageMicrophone,
  ),
  design(
    'instHandheldMic',
    'Handheld microphone with cable',
    'microphone, mic, karaoke, singer, music',
    stage.handheldMicrophone,
  ),
  design(
    'instStudioHeadphones',
    'Studio headphones',
    'headphones, studio, dj, listening, music',
    stage.headphones,
  ),
  design('instBanjo', 'Banjo', 'banjo, bluegrass, country, strings, music, instrument', fretted.banjo),
  design('instFlute', 'Flute', 'flute, woodwind, orchestra, music, instrument', wind.flute),
  design('instClarinet', 'Clarinet', 'clarinet, woodwind, jazz, orchestra, music, instrument', wind.clarinet),
  design(
    'instFrenchHorn',
    'French horn',
    'french horn, horn, brass, orchestra, music, instrument',
    wind.frenchHorn,
  ),
  design(
    'instTambourine',
    'Tambourine with jingles',
    'tambourine, jingles, percussion, music, instrument',
    percussion.tambourine,
  ),
  design(
    'instMaracas',
    'Maracas, crossed pair',
    'maracas, shakers, latin, fiesta, percussion, music',
    percussion.maracas,
  ),
  design(
    'instXylophoneMallets',
    'Xylophone bars with mallets',
    'xylophone, glockenspiel, mallets, percussion, music, instrument',
    percussion.xylophone,
  ),
  design(
    'instAccordion',
    'Accordion',
    'accordion, squeezebox, folk, bellows, music, instrument',
    keyboards.accordion,
  ),
  design(
    'instBongos',
    'Bongo drums',
    'bongos, bongo drums, latin, percussion, music, instrument',
    drums.bongos,
  ),
  design(
    'instTriangleBeater',
    'Triangle and beater',
    'triangle, beater, percussion, orchestra, music, instrument',
    percussion.triangle,
  ),
  design('instLyre', 'Lyre (classical)', 'lyre, greek, classical, strings, music, instrument', bowed.lyre),
  design(
    'instGong',
    'Gong on its stand',
    'gong, tam-tam, percussion, asian, music, instrument',
    percussion.gong,
  ),
  design('instDjembe', 'Djembe drum', 'djembe, drum, african, hand drum, percussion, music', drums.djembe),
  design(
    'instMandolin',
    'Mandolin',
    'mandolin, folk, bluegrass, strings, music, instrument',
    fretted.mandolin,
  ),
  design(
    'instGeoGuitar',
    'Acoustic guitar (geometric)',
    'guitar, acoustic, faceted, geometric, logo, music',
    geometric.facetedGuitar,
  ),
  design(
    'instGeoViolin',
    'Violin (geometric)',
    'violin, fiddle, faceted, geometric, logo, music',
    geometric.facetedViolin,
  ),
  design(
    'instGeoHarmonica',
    'Harmonica (geometric)',
    'harmonica, mouth organ, blues, geometric, logo, music',
    geometric.harmonica,
  ),
  design(
    'instGeoPanpipes',
    'Panpipes (geometric)',
    'panpipes, pan flute, pipes, geometric, logo, music',
    geometric.panpipes,
  ),
  design(
    'instGeoKeyboard',
    'Synth keyboard (geometric)',
    'keyboard, synthesizer, synth, keys, geometric, music',
    geometric.keyboard,
  ),
  design(
    'instGeoMetronome',
    'Metronome (geometric)',
    'metronome, tempo, pendulum, geometric, logo, music',
    geometric.facetedMetronome,
  ),
  design(
    'instGeoMarchingDrum',
    'Marching drum (geometric)',
    'marching drum, drum, parade, percussion, geometric, music',
    geometric.marchingDrum,
  ),
  design(
    'instGeoSpeaker',
    'Speaker cabinet (geometric)',
    'speaker, loudspeaker, amplifier, sound, geometric, music',
    geometric.facetedSpeaker,
  ),
  lineArt('instMandolinLine', 'Mandolin (line art)', 'instMandolin'),
  lineArt('instSnareSticksLine', 'Snare drum and crossed sticks (line art)', 'instSnareSticks'),
  lineArt('instAccordionLine', 'Accordion (line art)', 'instAccordion'),
  lineArt('instFrenchHornLine', 'French horn (line art)', 'instFrenchHorn'),
  badge('instFrenchHornBadge', 'French horn badge', 'instFrenchHorn', { scale: 0.68 }),
  badge('instBongosShield', 'Bongo drums shield badge', 'instBongos', { frame: 'shield', scale: 0.68 }),
  badge('instPianoBadge', 'Grand piano hexagon badge', 'instGrandPiano', { frame: 'hexagon', scale: 0.62 }),
)
