/*
 * Collects the music symbols of the sibling modules into one exported section. A design entry ties
 * an id, a title and a comma-separated string of search words to a drawing function, which is
 * handed over without being called here. The entries at the end work differently: they name an
 * earlier design by its id and take no drawing function. A new symbol therefore needs its function
 * in one of the modules and an entry here.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as geometric from './geometric'
import * as notation from './notation'
import * as players from './players'
import * as practice from './practice'
import * as speakers from './speakers'

/**
 * The last argument of the line art and the third of the badge are ids, not imports. The line art
 * refers to msyJukebox and the badge to msySixteenths, so renaming either design means changing
 * the string in both places. The drawing functions may return one piece, as halfNote does, or an
 * array, as metronome does, and both kinds are passed in the same way. The ids share the prefix
 * msy, which keeps them apart from those of the photography section with its prefix pho.
 */
export const shapes = section(
  design(
    'msyRecordSleeve',
    'Vinyl record sliding from its sleeve',
    'vinyl, record, sleeve, album, music',
    players.recordSleeve,
  ),
  design('msySpeaker', 'Speaker cabinet', 'speaker, loudspeaker, woofer, sound, music', speakers.speaker),
  design('msyMetronome', 'Metronome', 'metronome, tempo, pendulum, practice, music', practice.metronome),
  design('msyCassette', 'Cassette tape', 'cassette, tape, mixtape, retro, music', players.cassette),
  design(
    'msySpeakerStack',
    'Stack of speakers',
    'speakers, stack, sound system, concert, music',
    speakers.speakerStack,
  ),
  design(
    'msyTurntable',
    'Turntable with a record',
    'turntable, record player, vinyl, dj, music',
    players.turntable,
  ),
  design(
    'msyGramophone',
    'Gramophone with its horn',
    'gramophone, phonograph, horn, vintage, music',
    players.gramophone,
  ),
  design(
    'msyValveRadio',
    'Vintage valve radio',
    'radio, vintage, valve radio, wireless, music',
    players.valveRadio,
  ),
  design('msyJukebox', 'Jukebox', 'jukebox, diner, retro, records, music', players.jukebox),
  design(
    'msyTuningFork',
    'Tuning fork ringing',
    'tuning fork, pitch, tuning, sound, music',
    practice.tuningFork,
  ),
  design(
    'msyMusicStand',
    'Music stand with sheet music',
    'music stand, sheet music, stand, orchestra, music',
    practice.musicStand,
  ),
  design('msyEarbuds', 'Pair of earbuds', 'earbuds, earphones, listening, audio, music', speakers.earbuds),
  design(
    'msyGuitarAmp',
    'Guitar amplifier',
    'amplifier, amp, guitar amp, rock, music',
    speakers.guitarAmplifier,
  ),
  design('msyTrebleClef', 'Treble clef', 'treble clef, g clef, clef, notation, music', notation.trebleClef),
  design('msyBassClef', 'Bass clef', 'bass clef, f clef, clef, notation, music', notation.bassClef),
  design(
    'msyStaffNotes',
    'Staff with four notes',
    'staff, stave, notes, notation, music',
    notation.staffWithNotes,
  ),
  design(
    'msySixteenths',
    'Four beamed sixteenth notes',
    'sixteenth notes, semiquavers, beamed, notes, music',
    notation.sixteenths,
  ),
  design(
    'msyQuarterRest',
    'Quarter rest',
    'quarter rest, crotchet rest, rest, notation, music',
    notation.quarterRest,
  ),
  design(
    'msyNoteHeart',
    'Music notes in a heart',
    'heart, notes, love music, eighth notes, music',
    notation.notesInHeart,
  ),
  design('msyHalfNote', 'Half note', 'half note, minim, note, notation, music', geometric.halfNote),
  design('msySharp', 'Sharp sign', 'sharp, accidental, notation, sign, music', geometric.sharpSign),
  design('msyFlat', 'Flat sign', 'flat, accidental, notation, sign, music', geometric.flatSign),
  design(
    'msySoundWave',
    'Sound wave bars',
    'sound wave, audio, equalizer, waveform, music',
    geometric.soundWave,
  ),
  lineArt('msyJukeboxLine', 'Jukebox (line art)', 'msyJukebox'),
  badge('msySixteenthsBadge', 'Sixteenth notes ring badge', 'msySixteenths', { scale: 0.66 }),
)
