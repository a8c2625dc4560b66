using static Tovana.Stock.Drums;
using static Tovana.Stock.Instruments;

namespace Tovana.Stock;

/// <summary>Music for quiet places: bed, snow, the sea and the stars.</summary>
internal static class NightSongs
{
    public static Song Lullaby() => new("Lullaby", 88, 3, band =>
    {
        void Rock(string chords)
        {
            band.Section(chords);
            band.Chords(Harp, "1 2 3 4 3 2", 53, 0.15f, -0.3f);
            band.Chords(Pad, "x _ _", 53, 0.07f);
            band.Bass(Bass, "1 _ _", 0.24f);
        }
        const string Tune = "a5 _ f | c6 _ a |";
        Rock("F F Bb F Dm Gm C7 C7");
        band.Melody(MusicBox, Tune + "bb5 _ g | a5 _ _ | a5 _ f | bb5 _ g | e5 g bb | c6 _ _", 0.42f, 0.1f);
        Rock("Bb F C7 F Bb F G7 C7");
        band.Melody(Flute, "d6 _ bb | c6 _ a | bb5 a g | a5 _ _ | d6 _ bb | c6 _ a | g5 a b | c6 _ _", 0.2f);
        Rock("Dm Am Bb F Gm7 Dm G7 C7");
        band.Melody(Celesta, "f5 _ a | e5 _ c | d5 _ f | c5 _ _ | d5 _ g | f5 _ a | g5 f d | e5 _ _", 0.36f, 0.2f);
        Rock("F F Bb F Bb C7 F F");
        band.Melody(MusicBox, Tune + "d6 c bb | a5 _ _ | bb5 _ d6 | c6 bb g | f5 _ _ | _ . .", 0.42f, 0.1f);
    }, echo: 0.22f);

    /// <summary>Fish pass, light dances on the sand.</summary>
    public static Song UnderWater() => new("UnderWater", 80, 4, band =>
    {
        void Water(string chords)
        {
            band.Section(chords);
            band.Chords(Harp, "1 2 3 4 5 4 3 2", 51, 0.19f, -0.3f);
            band.Chords(Pad, "x _ _ _", 55, 0.09f);
            band.Bass(Bass, "1 _ _ 5", 0.26f);
        }
        Water("Ebmaj7 Cm7 Abmaj7 Bb Ebmaj7 Cm7 Fm7 Bb7");
        band.Melody(Vibraphone, "g5 _ _ _ _ _ f _ | eb5 _ _ _ _ _ g _ | c6 _ _ bb g _ _ _ | f5 _ _ _ _ _ . . |" +
            "bb5 _ _ _ g _ _ _ | eb5 _ _ f g _ _ _ | ab5 _ _ g f _ _ _ | d5 _ f _ ab _ _ _", 0.34f, 0.2f);
        Water("Abmaj7 Gm7 Fm7 Ebmaj7 Ab Gm7 Fm7 Bb7");
        band.Melody(Vibraphone, "c6 _ _ _ eb _ _ _ | d6 _ _ _ bb _ _ _ | c6 _ _ _ ab _ _ _ | g5 _ _ _ _ _ . . |" +
            "c6 _ _ _ ab _ _ _ | bb5 _ _ _ g _ _ _ | ab5 _ _ _ f _ _ _ | f5 _ _ _ d _ _ _", 0.34f, 0.2f);
        band.Melody(Flute, ". | . | . | . | eb5 _ _ _ | d5 _ _ _ | c5 _ _ _ | d5 _ _ _", 0.12f);

        // Somebody calls, and somebody answers.
        Water("Ebmaj7 Bb/D Cm7 Gm7 Abmaj7 Ebmaj7 Fm7 Bb7");
        band.Melody(Flute, "bb5 _ _ _ g _ _ _ | f5 _ _ _ _ _ . . | g5 _ _ _ eb _ c _ | d5 _ _ _ _ _ . . |" +
            "eb5 _ _ _ g _ c6 _ | bb5 _ _ _ _ _ g _ | ab5 _ _ _ g _ f _ | d5 _ _ _ _ _ . .", 0.19f);
        band.Melody(Vibraphone, ". | . . . . . . bb5 d6 | . | . . . . . . g5 bb | . | . | . | . . . . f5 _ bb _", 0.28f, 0.2f);
    }, echo: 0.3f);

    /// <summary>Weightless, with a view of the Earth.</summary>
    public static Song Space() => new("Space", 84, 4, band =>
    {
        void Orbit(string chords)
        {
            band.Section(chords);
            band.Chords(Pad, "x _ _ _", 55, 0.11f);
            band.Chords(Celesta, "1 . 3 . 2 . 4 .", 67, 0.12f, -0.4f);
            band.Bass(Bass, "1 _ _ _ _ _ 5 _", 0.27f);
        }
        Orbit("Cmaj7 Cmaj7 Em7 Em7 Am7 Am7 Dsus4 D");
        band.Melody(Vibraphone, "e5 _ _ _ b _ _ _ | g5 _ _ _ _ _ . . | d6 _ _ _ b _ _ _ | g5 _ _ _ _ _ . . |" +
            "c6 _ _ _ g _ _ _ | e5 _ _ _ _ _ . . | g5 _ _ _ a _ _ _ | f#5 _ _ _ _ _ . .", 0.34f, 0.2f);
        Orbit("Fmaj7 Fmaj7 G6 G6 Em7 Am7 Dm7 G");
        band.Melody(Vibraphone, "a5 _ _ _ c6 _ _ _ | e6 _ _ _ _ _ . . | d6 _ _ _ b _ _ _ | g5 _ _ _ _ _ . . |" +
            "b5 _ _ _ g _ _ _ | c6 _ _ _ a _ _ _ | f5 _ _ _ a _ _ _ | b5 _ _ _ d _ _ _", 0.34f, 0.2f);
        band.Beat(Shaker, "o . . o . . o .", 0.05f, 0.4f);

        Orbit("Am7 Em7 Fmaj7 Cmaj7 Dm7 Em7 Fmaj7 G");
        band.Melody(Flute, "e5 _ _ _ _ _ a _ | g5 _ _ _ _ _ . . | a5 _ _ _ c6 _ e _ | d6 _ _ _ _ _ . . |" +
            "f5 _ _ _ a _ d6 _ | b5 _ _ _ g _ _ _ | a5 _ _ _ c6 _ _ _ | b5 _ _ _ _ _ . .", 0.17f);
        band.Melody(Vibraphone, ". | . . . . . . b5 d6 | . | . . . . . . g5 e | . | . | . | . . . . d6 _ g _", 0.28f, 0.2f);
    }, echo: 0.3f);

    /// <summary>A sledge, small bells, white trees.</summary>
    public static Song Snow() => new("Snow", 72, 2, band =>
    {
        void Sledge(string chords)
        {
            band.Section(chords);
            band.Chords(Pizzicato, "1 . 2 3 . 2", 55, 0.26f, -0.3f);
            band.Bass(Bass, "1 5", 0.30f);
            band.Beat(Shaker, "x . o x . o", 0.09f, 0.4f);
        }
        const string Tune = "d5 _ g b _ g | e5 _ g b _ _ | c6 _ b g _ e | a5 _ _ f# _ d |";
        Sledge("G Em C D G Em Am D");
        band.Melody(Celesta, Tune + "g5 _ b d6 _ b | g5 _ a b _ g | c6 _ b a _ e | d5 _ e f# _ a", 0.42f, 0.1f);
        Sledge("G Em C D G Am D G");
        band.Melody(Celesta, Tune + "g5 _ b d6 _ b | c6 _ b a _ c | a5 _ b a _ f# | g5 _ _ _ _ .", 0.42f, 0.1f);
        band.Melody(Flute, Tune + "g5 _ b d6 _ b | c6 _ b a _ c | a5 _ b a _ f# | g5 _ _ _ _ .", 0.12f, 0.2f);

        Sledge("Em Bm C G Em Bm Am D");
        band.Chords(Pad, "x _", 55, 0.09f);
        band.Melody(Flute, "b5 _ _ g _ _ | f#5 _ _ d _ _ | e5 _ g c6 _ _ | b5 _ _ _ _ . |" +
            "b5 _ _ e6 _ _ | d6 _ _ b _ _ | c6 _ b a _ _ | d5 _ e f# _ a", 0.25f);
        Sledge("G Em C D G Am D G");
        band.Melody(MusicBox, Tune + "g5 _ b d6 _ b | c6 _ b a _ c | a5 _ b a _ f# | g5 _ _ _ _ .", 0.42f, 0.1f);
        band.Beat(Triangle, "x . | . .", 0.05f, 0.5f);
    }, echo: 0.18f);
}
