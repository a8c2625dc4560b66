using static Tovana.Stock.Drums;
using static Tovana.Stock.Instruments;

namespace Tovana.Stock;

/// <summary>Music to play, build, search and travel to.</summary>
internal static class PlaySongs
{
    /// <summary>Toys march around the room.</summary>
    public static Song ToyMarch() => new("ToyMarch", 112, 4, band =>
    {
        void March(string chords)
        {
            band.Section(chords);
            band.Chords(Pizzicato, ". x . x", 53, 0.22f, -0.3f);
            band.Bass(Bass, "1 . 5 . | 1 . 5 . | 1 . 5 . | 1 3 5 3", 0.38f);
            band.Beat(Brush, "o . x . o . x x", 0.07f, 0.2f);
            band.Beat(Kick, "x . . . x . . .", 0.2f);
        }
        const string Tune = "f5 _ f f a _ f _ | c6 _ a _ f _ _ . | g5 _ g g bb _ g _ | a5 _ f _ c _ _ . | d6 _ c bb d _ bb _ |";
        March("F F C7 F Bb F G7 C7");
        band.Melody(Clarinet, Tune + "c6 _ bb a c _ a _ | b5 _ a g b _ d6 _ | c6 _ _ _ . . c5 _", 0.2f, 0.1f, -12);
        March("F F C7 F Bb F/C C7 F");
        band.Melody(Marimba, Tune + "c6 _ a _ f _ a _ | g5 _ a g e _ c _ | f5 _ _ _ . . . .", 0.5f, 0.2f);

        March("Dm A7 Dm Dm Gm F G7 C7");
        band.Melody(Pizzicato, "d5 . f . a . f . | e5 . g . a . g . | f5 . e . d . f . | a5 _ _ _ . . . . |" +
            "bb5 . a . g . bb . | a5 . g . f . a . | g5 . f . d . b4 . | c5 . d . e . g .", 0.6f, 0.1f);
        band.Beat(Wood, "x . . . x . x . ", 0.06f, -0.4f);
        March("F F C7 F Bb F/C C7 F");
        band.Melody(Clarinet, Tune + "c6 _ a _ f _ a _ | g5 _ a g e _ c _ | f5 _ _ _ . . . .", 0.15f, 0.1f, -12);
        band.Melody(Celesta, Tune + "c6 _ a _ f _ a _ | g5 _ a g e _ c _ | f5 _ _ _ . . . .", 0.3f, 0.3f);
    });

    /// <summary>On tiptoe, and with a smile: what may be behind that door?</summary>
    public static Song Curious() => new("Curious", 104, 4, band =>
    {
        void Tiptoe(string chords)
        {
            band.Section(chords);
            band.Bass(Pizzicato, "1 . 5 . | 1 . 5 . | 1 . 5 . | 1 3 5 3", 0.5f, 43);
            band.Beat(Snap, ". x . x", 0.08f, 0.3f);
        }
        const string Steps = "c5 . e . g . . . | c6 _ b c g _ . . | d5 . f . a . . . | a5 _ g# a f _ . . | b4 . d5 . g . . . | f5 _ e f d _ . . |";
        Tiptoe("C C Dm Dm G7 G7 C C");
        band.Chords(Ukulele, ". x . x", 55, 0.12f, -0.3f);
        band.Melody(Pizzicato, Steps + "g5 . e . c . e . | c5 _ _ _ . . . .", 0.7f);
        Tiptoe("C C Dm Dm G7 G7 C C");
        band.Chords(Marimba, ". x . x", 55, 0.16f, -0.4f);
        band.Melody(Clarinet, Steps + "g5 . e . c . e . | c5 _ _ _ . . . .", 0.24f, 0.1f, -12);
        band.Melody(Celesta, ". | . . . . . . g5 c6 | . | . . . . . . a5 d6 | . | . . . . . . g5 b | . | . . . . g5 _ c6 _", 0.24f, 0.3f);

        Tiptoe("C G7 C C F C D7 E7");
        band.Chords(Ukulele, ". x . x", 55, 0.18f, -0.3f);
        band.Melody(Marimba, "e5 _ _ f g _ e _ | f5 _ _ e d _ b4 _ | c5 _ e _ g _ _ _ | e5 _ _ _ . . . . |" +
            "a5 _ _ g f _ _ _ | g5 _ _ f e _ _ _ | f#5 _ e d c _ d _ | e5 _ _ _ g# _ b _", 0.5f, 0.1f);
        // For a moment it is a little mysterious.
        Tiptoe("Am Am Dm Dm E7 E7 Am G7");
        band.Chords(Marimba, ". x . x", 52, 0.16f, -0.4f);
        const string Secret = "a4 . c5 . e . . . | a5 _ g# a e _ . . | d5 . f . a . . . | f5 _ e f d _ . . | e5 . g# . b . . . | d6 _ c b g# _ . . | a5 . e . c . e . | g4 . b . d5 . f .";
        band.Melody(Celesta, Secret, 0.3f, 0.2f);
        band.Melody(Pizzicato, Secret, 0.4f);
    }, swing: 0.62f, echo: 0.14f);

    /// <summary>Over the hills on small wheels.</summary>
    public static Song LittleTrain() => new("LittleTrain", 120, 4, band =>
    {
        void Roll(string chords)
        {
            band.Section(chords);
            band.Chords(Ukulele, ". x . x . x . x", 55, 0.15f, -0.3f);
            band.Bass(Bass, "1 . 5 . | 1 . 5 . | 1 . 5 . | 1 3 5 3", 0.38f);
            band.Beat(Brush, "o o x o o o x o", 0.07f, 0.2f);
            band.Beat(Kick, "x . x .", 0.13f);
        }
        const string Tune = "g5 _ b g d _ d _ | b5 _ d6 b g _ _ _ | c6 _ e6 c g _ g _ | b5 _ a _ g _ _ _ |";
        const string Answer = Tune + "c6 _ b a g _ e _ | d5 _ g _ b _ g _ | a5 _ b a f# _ d _ | g5 _ _ _ . . . .";
        Roll("G G C G G Em A7 D7");
        band.Melody(Marimba, Tune + "g5 _ b g d _ g _ | e5 _ g e b4 _ e _ | a5 _ g e c# _ e _ | d5 _ e _ f# _ a _", 0.5f, 0.1f);
        Roll("G G C G C G/D D7 G");
        band.Melody(Whistle, Answer, 0.16f, 0.1f);
        band.Melody(Accordion, Answer, 0.19f, 0.3f, -12);

        Roll("Em Bm C G Em Bm A7 D7");
        band.Chords(Pad, "x _ _ _", 55, 0.07f);
        band.Melody(Clarinet, "e5 _ _ f# g _ _ _ | f#5 _ _ e d _ _ _ | e5 _ _ f# g _ c6 _ | b5 _ _ _ . . . . |" +
            "b5 _ _ a g _ _ _ | f#5 _ _ g f# _ d _ | e5 _ g _ c#6 _ e _ | d6 _ _ _ a _ _ _", 0.24f, 0, -12);
        Roll("G G C G C G/D D7 G");
        band.Melody(Celesta, Answer, 0.3f, 0.2f);
        band.Melody(Marimba, Answer, 0.26f, 0, -12);
    });

    /// <summary>Small hammers, springs and wheels.</summary>
    public static Song Workshop() => new("Workshop", 112, 4, band =>
    {
        void Bench(string chords)
        {
            band.Section(chords);
            band.Chords(Pizzicato, ". x . x", 53, 0.2f, -0.3f);
            band.Bass(Bass, "1 . 5 . | 1 . 5 . | 1 . 5 . | 1 3 5 3", 0.38f);
            band.Beat(Shaker, "x o x o x o x o", 0.07f, 0.4f);
        }
        Bench("Bb Gm Cm7 F7 Bb Gm C7 F7");
        band.Melody(Marimba, "d5 _ f _ bb _ f _ | d5 _ g _ bb _ . . | eb5 _ g _ c6 _ g _ | a5 _ f _ eb _ . . |" +
            "d5 _ f _ bb _ d6 _ | bb5 _ g _ d _ . . | e5 _ g _ bb _ g _ | a5 _ _ _ c6 _ a _", 0.5f, 0.1f);
        Bench("Eb Eb Bb G7 Cm7 F7 Bb Bb");
        band.Melody(Clarinet, "g5 _ g f eb _ g _ | bb5 _ _ _ g _ _ _ | f5 _ f eb d _ f _ | b5 _ _ _ g _ _ _ |" +
            "eb5 _ g _ bb _ g _ | a5 _ g f c _ eb _ | d5 _ f _ bb _ _ _ | _ _ . . . . . .", 0.2f, 0.1f, -12);

        Bench("D7 D7 G7 G7 C7 C7 F7 F7");
        band.Melody(Celesta, "f#5 _ . . a _ . . | c6 _ _ _ a _ f# _ | f5 _ . . b _ . . | d6 _ _ _ b _ g _ |" +
            "e5 _ . . g _ . . | bb5 _ _ _ g _ e _ | eb5 _ . . a _ . . | c6 _ _ _ a _ f _", 0.4f, 0.2f);
        band.Beat(Wood, "x . . x . . x . | . . x . x . x x", 0.07f, -0.4f);
        Bench("Bb Gm Cm7 F7 Bb Gm F7 Bb");
        band.Melody(Marimba, "d5 _ f _ bb _ f _ | d5 _ g _ bb _ . . | eb5 _ g _ c6 _ g _ | a5 _ f _ eb _ . . |" +
            "d5 _ f _ bb _ d6 _ | bb5 _ g _ d _ . . | c5 _ eb _ a _ c6 _ | bb5 _ _ _ . . . .", 0.5f, 0.1f);
        band.Beat(Snap, ". x . x", 0.07f, -0.2f);
    }, swing: 0.62f);

    /// <summary>What everybody sings before the candles are blown out.</summary>
    public static Song Birthday() => new("Birthday", 126, 3, band =>
    {
        const string Verse = "d5 _ c _ f5 _ | e5 _ _ _ c5 c | d5 _ c _ g5 _ | f5 _ _ _ c5 c | c6 _ a _ f _ | e5 _ d _ bb5 bb | a5 _ f _ g _ | f5 _ _ _ ";
        void Sing(string chords)
        {
            band.Section(chords);
            band.Chords(Accordion, ". x x", 55, 0.1f, -0.3f);
            band.Bass(Bass, "1 _ _", 0.38f);
        }
        Sing("F F C7 C7 F F Bb F,C7 F");
        band.Melody(MusicBox, ". . . . c5 c | " + Verse + "c5 c", 0.5f, 0.1f);
        Sing("F C7 C7 F F Bb F,C7 F");
        band.Melody(MusicBox, Verse + ". .", 0.4f, 0.1f);
        band.Melody(Piano, Verse + ". .", 0.3f, -0.1f, -12);
        band.Beat(Triangle, "x . .", 0.05f, 0.5f);
    });

    /// <summary>Everybody is here, and there is cake.</summary>
    public static Song Party() => new("Party", 116, 4, band =>
    {
        void Guests(string chords)
        {
            band.Section(chords);
            band.Chords(Piano, "x . x . . x x .", 55, 0.13f, -0.2f);
            band.Bass(Bass, "1 . . 1 5 . 8 .", 0.34f);
            band.Beat(Kick, "x . . . x . . .", 0.2f);
            band.Beat(Snap, ". x . x", 0.1f, 0.2f);
            band.Beat(Shaker, "o x o x o x o x", 0.07f, 0.4f);
        }
        const string Tune = "g5 _ _ e g _ c6 _ | b5 _ _ g d _ g _ | c6 _ _ a e _ a _ | g5 _ _ e b4 _ e _ |";
        Guests("C G/B Am Em/G F C/E Dm7 G");
        band.Melody(Marimba, Tune + "a5 _ _ f c _ f _ | g5 _ _ e c _ _ _ | f5 _ e _ d _ a _ | b5 _ _ _ d6 _ _ _", 0.5f, 0.1f);
        Guests("C G/B Am Em/G F G C C");
        band.Melody(Marimba, Tune + "a5 _ b _ c6 _ a _ | b5 _ c6 _ d _ b _ | c6 _ _ _ _ _ _ _ | . . . . . . . .", 0.4f, 0.1f);
        band.Melody(Celesta, Tune + "a5 _ b _ c6 _ a _ | b5 _ c6 _ d _ b _ | c6 _ _ _ _ _ _ _ | . . . . . . . .", 0.3f, 0.3f);

        Guests("F G Em Am F G C G");
        band.Chords(Pad, "x _ _ _", 55, 0.08f);
        band.Melody(Flute, "c6 _ _ a f _ _ _ | d6 _ _ b g _ _ _ | b5 _ _ g e _ g _ | a5 _ _ _ _ _ . . |" +
            "a5 _ c6 _ f _ c _ | b5 _ d6 _ g _ d _ | e6 _ _ _ c _ _ _ | d6 _ _ _ b _ _ _", 0.25f);
        Guests("C G/B Am Em/G F G C C");
        band.Melody(Marimba, Tune + "a5 _ b _ c6 _ a _ | b5 _ c6 _ d _ b _ | c6 _ _ _ _ _ _ _ | . . . . . . . .", 0.42f, 0.1f);
        band.Melody(Whistle, Tune + "a5 _ b _ c6 _ a _ | b5 _ c6 _ d _ b _ | c6 _ _ _ _ _ _ _ | . . . . . . . .", 0.13f, 0.2f);
    }, swing: 0.56f);
}
