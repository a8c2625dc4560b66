using static Tovana.Stock.Drums;
using static Tovana.Stock.Instruments;

namespace Tovana.Stock;

/// <summary>Music for bright places: streets, gardens, meadows, and home.</summary>
internal static class DaySongs
{
    /// <summary>Somebody walks along and whistles.</summary>
    public static Song SunnyWalk() => new("SunnyWalk", 108, 4, band =>
    {
        const string Tune = "e5 _ e d c _ g4 _ | c5 _ d _ e _ _ . | f5 _ f e c _ a4 _ | e5 _ d _ c _ _ . |";
        const string Question = Tune + "a5 _ a g f _ c _ | g5 _ g f e _ c _ | d5 _ e _ f _ d _ | g5 _ _ _ . . g f";
        const string Answer = Tune + "a5 _ a g f _ a _ | g5 _ e _ c _ e _ | d5 _ e d b4 _ d _ | c5 _ _ _ . . . .";

        void Walk(string chords)
        {
            band.Section(chords);
            band.Chords(Ukulele, "x . x x . x x .", 55, 0.2f, -0.3f);
            band.Bass(Bass, "1 . 5 . | 1 . 5 . | 1 . 5 . | 1 3 5 3", 0.38f);
            band.Beat(Shaker, "x o x o x o x o", 0.1f, 0.4f);
        }
        Walk("C C F C F C G G");
        band.Melody(Marimba, Question, 0.5f, 0.1f);
        Walk("C C F C F C G C");
        band.Melody(Whistle, Answer, 0.16f, 0.2f, 12);
        band.Melody(Marimba, Answer, 0.42f, 0.1f);

        Walk("Am Em F C F C D7 G");
        band.Chords(Pad, "x _ _ _", 55, 0.08f);
        band.Melody(Flute, "c6 _ _ b a _ _ _ | b5 _ _ a g _ _ _ | a5 _ g _ f _ a _ | g5 _ _ _ _ _ . . |" +
            "a5 _ _ g f _ _ _ | g5 _ _ f e _ _ _ | f#5 _ e _ d _ f# _ | g5 _ _ _ . . g f", 0.3f);
        Walk("C C F C F C G C");
        band.Melody(Celesta, Answer, 0.42f, 0.2f);
        band.Melody(Marimba, Answer, 0.3f, -0.1f, -12);
        band.Beat(Snap, ". x . x", 0.08f, -0.2f);
    }, swing: 0.6f);

    /// <summary>Warm and quiet, to come home to.</summary>
    public static Song Home() => new("Home", 88, 4, band =>
    {
        void Room(string chords, string piano)
        {
            band.Section(chords);
            band.Chords(Piano, piano, 54, 0.19f, -0.2f);
            band.Chords(Pad, "x _ _ _", 57, 0.07f);
            band.Bass(Bass, "1 _ _ 5", 0.27f);
        }
        const string Tune = "f#5 _ _ g a _ _ _ | e5 _ _ f# e _ _ _ | d5 _ _ e f# _ _ _ | c#5 _ _ _ _ _ . . |";
        Room("D A/C# Bm F#m G D/F# Em A", "1 2 3 4 3 2 3 2");
        band.Melody(Celesta, Tune + "b4 _ d _ g _ _ _ | f#5 _ _ e d _ _ _ | e5 _ _ f# g _ b _ | a5 _ _ _ _ _ . .", 0.5f, 0.2f);
        Room("G A F#m Bm G Em A A7", "1 . 3 . 2 . 4 .");
        band.Melody(Flute, "d6 _ _ c# b _ _ _ | c#6 _ _ b a _ _ _ | a5 _ _ _ f# _ _ _ | b5 _ _ a f# _ _ _ |" +
            "g5 _ a _ b _ g _ | e5 _ f# _ g _ _ _ | a5 _ _ _ e _ _ _ | g5 _ _ _ . . e _", 0.24f);
        Room("D A/C# Bm F#m G A D D", "1 2 3 4 3 2 3 2");
        band.Melody(Celesta, Tune + "b5 _ _ a g _ _ _ | a5 _ _ g e _ c# _ | d5 _ _ _ _ _ _ _ | . . . . . . . .", 0.5f, 0.2f);
        band.Melody(Harp, ". . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . d5 f# a d6 _ _ | f#6 _ _ _ d _ _ _", 0.16f, 0.4f);
        band.Beat(Shaker, "o . x . o . x .", 0.05f, 0.4f);
    }, echo: 0.2f);

    /// <summary>A dance in the grass, three steps at a time.</summary>
    public static Song MeadowWaltz() => new("MeadowWaltz", 132, 3, band =>
    {
        void Dance(string chords)
        {
            band.Section(chords);
            band.Chords(Ukulele, ". x x", 55, 0.18f, -0.3f);
            band.Bass(Bass, "1 _ _ | 5 _ _", 0.38f);
        }
        const string Tune = "d5 f bb | d6 _ bb | c6 _ a | f5 _ _ |";
        Dance("Bb Bb F7 F7 F7 F7 Bb Bb");
        band.Melody(Flute, Tune + "eb5 f a | c6 _ a | bb5 _ f | d5 _ _", 0.27f);
        Dance("Bb Bb F7 F7 Eb F7 Bb Bb");
        band.Melody(Flute, Tune + "g5 bb eb6 | c6 _ a | bb5 _ _ | _ . .", 0.26f);
        band.Melody(Harp, Tune + "g5 bb eb6 | c6 _ a | bb5 _ _ | _ . .", 0.2f, 0.3f, -12);

        Dance("Gm Gm Dm Dm Eb Eb F7 F7");
        band.Chords(Pad, "x _ _", 55, 0.08f);
        band.Melody(Accordion, "g5 _ bb | d6 _ bb | a5 _ f | d5 _ _ | g5 _ bb | eb6 _ d | c6 _ a | f5 _ _", 0.2f, 0.2f, -12);
        // The big ones dance, too.
        const string Slow = "g5 _ eb | bb5 _ g | f5 _ d |";
        Dance("Eb Eb Bb Bb F7 F7 Bb Bb");
        band.Melody(Clarinet, Slow + "bb4 _ _ | c5 _ eb | a5 _ g | f5 _ _ | _ . .", 0.3f, 0.1f, -12);
        Dance("Eb Eb Bb G7 Cm7 F7 Bb Bb");
        band.Melody(Clarinet, Slow + "b4 _ d | eb5 _ g | a5 _ c6 | bb5 _ _ | _ . .", 0.24f, 0.1f, -12);
        band.Melody(Celesta, Slow + "b4 _ d | eb5 _ g | a5 _ c6 | bb5 _ _ | _ . .", 0.26f, 0.3f);
        Dance("Bb Bb F7 F7 Eb F7 Bb Bb");
        band.Chords(Harp, "1 2 3 4 3 2", 58, 0.1f, 0.3f);
        band.Melody(MusicBox, Tune + "g5 bb eb6 | c6 _ a | bb5 _ _ | _ . .", 0.6f);
        band.Beat(Triangle, "x . . | . . .", 0.05f, 0.5f);
    }, echo: 0.16f);

    /// <summary>Flowers open, bees hum.</summary>
    public static Song Garden() => new("Garden", 96, 4, band =>
    {
        void Bed(string chords, float pad)
        {
            band.Section(chords);
            band.Chords(Harp, "1 3 2 4 3 2 4 3", 57, 0.19f, -0.3f);
            band.Chords(Pad, "x _ _ _", 57, pad);
            band.Bass(Bass, "1 _ 5 _", 0.27f);
        }
        const string Tune = "c#6 _ b a e _ a _ | b5 _ a g# e _ _ _ | a5 _ g# f# c# _ f# _ |";
        Bed("A E/G# F#m C#m D A Bm E", 0.05f);
        band.Melody(MusicBox, Tune + "e5 _ _ _ . . . . | f#5 _ a _ d6 _ c# _ | c#6 _ b a e _ _ _ | d5 _ f# _ b _ a _ | g#5 _ _ _ b _ _ _", 0.42f, 0.2f);
        Bed("F#m D A E F#m D Bm E", 0.1f);
        band.Melody(Flute, "a5 _ _ _ c#6 _ _ _ | d6 _ _ c# a _ _ _ | c#6 _ _ b a _ e _ | b5 _ _ _ _ _ . . |" +
            "a5 _ _ _ f# _ _ _ | f#5 _ _ g# a _ _ _ | b5 _ _ a f# _ d _ | e5 _ _ _ g# _ b _", 0.24f);
        Bed("A E/G# F#m C#m D E A A", 0.07f);
        band.Melody(MusicBox, Tune + "e5 _ _ _ e _ g# _ | f#5 _ a _ d6 _ _ _ | b5 _ g# _ e _ d _ | c#5 _ e _ a _ _ _ | _ _ . . . . . .", 0.42f, 0.2f);
        band.Beat(Shaker, "o . x . o . x .", 0.06f, 0.4f);
    }, echo: 0.18f);

    /// <summary>Palms, warm wind, and a marimba on the beach.</summary>
    public static Song Island() => new("Island", 116, 4, band =>
    {
        void Beach(string chords)
        {
            band.Section(chords);
            band.Chords(Ukulele, "x . . x . . x .", 55, 0.17f, -0.3f);
            band.Bass(Bass, "1 _ _ 5 1 _ _ 5", 0.34f);
            band.Beat(Shaker, "x o o x o o x o", 0.08f, 0.4f);
            band.Beat(Wood, "x . . x . . x . | . . x . x . . .", 0.05f, -0.4f);
        }
        const string Tune = "f#5 _ _ a _ _ f# _ | d5 _ _ f# _ _ a _ | g5 _ _ b _ _ g _ | e5 _ _ _ . . . . |" +
            "f#5 _ _ a _ _ c#6 _ | b5 _ _ a _ _ f# _ | g5 _ _ f# _ _ e _ |";
        Beach("D6 D6 Em7 A7 Dmaj7 Bm7 Em7 A7");
        band.Melody(Marimba, Tune + "c#5 _ _ _ . . e _", 0.5f, 0.1f);
        Beach("D6 D6 Em7 A7 Dmaj7 Bm7 Em7 D6");
        band.Melody(Marimba, Tune + "d5 _ _ _ . . . .", 0.42f, 0.1f);
        band.Melody(Flute, Tune + "d5 _ _ _ . . . .", 0.17f, 0.2f);

        Beach("Gmaj7 F#m7 Em7 D6 Gmaj7 F#m7 Em7 A7");
        band.Chords(Pad, "x _ _ _", 55, 0.07f);
        band.Melody(Flute, "b5 _ _ _ d6 _ b _ | a5 _ _ _ c#6 _ a _ | g5 _ _ _ b _ g _ | f#5 _ _ _ . . . . |" +
            "b5 _ d6 _ _ _ b _ | a5 _ c#6 _ _ _ a _ | g5 _ a _ b _ d6 _ | c#6 _ _ _ . . a _", 0.22f);

        // One calls from the beach, and one answers from the boat.
        Beach("Bm7 Bm7 Gmaj7 Gmaj7 Em7 Em7 A7 A7");
        band.Melody(Marimba, "f#5 _ _ b _ _ . . | . | d5 _ _ g _ _ . . | . | g5 _ _ b _ _ . . | . | e5 _ g _ a _ c#6 _ | e6 _ _ _ . . . .", 0.5f, 0.1f);
        band.Melody(Flute, ". | d6 _ _ b a _ f# _ | . | b5 _ _ a g _ d _ | . | b5 _ _ g e _ g _ | . | . . . . c#6 _ a _", 0.2f, 0.3f);
    }, echo: 0.12f);
}
