using static Tovana.Stock.Drums;
using static Tovana.Stock.Instruments;

namespace Tovana.Stock;

/// <summary>
/// One song in parts: each is a loop by itself. Started together they stay together, so that players can join and leave.
/// </summary>
internal static class BandSongs
{
    private const string Chords = "C C F C G7 G7 C C";

    public static Song Ground() => Part("BandGround", static band =>
    {
        band.Bass(Bass, "1 . 5 .", 0.4f);
        band.Chords(Ukulele, ". x . x", 55, 0.14f, -0.2f);
    });

    public static Song Accordion() => Part("BandAccordion", static band => band.Melody(Instruments.Accordion,
        "e5 _ e f g _ _ . | g5 _ e _ c _ _ . | a5 _ a g f _ _ . | g5 _ _ e c _ _ . | d5 _ d e f _ _ . | f5 _ d _ b4 _ _ . | c5 _ e _ g _ e _ | c5 _ _ _ g _ . .", 0.2f));

    public static Song Drum() => Part("BandDrum", static band =>
    {
        band.Beat(Kick, "x . . . x . . .", 0.4f);
        band.Beat(Tom, ". . x . . . x x", 0.24f);
        band.Beat(Brush, "x o x o x o x o", 0.1f);
    });

    public static Song Clarinet() => Part("BandClarinet", static band => band.Melody(Instruments.Clarinet,
        "g4 _ c5 _ e _ c _ | e5 _ g _ e _ c _ | f5 _ c _ a4 _ c5 _ | e5 _ c _ g4 _ c5 _ | b4 _ d5 _ g _ d _ | b4 _ g _ b _ d5 _ | e5 _ c _ e _ g _ | e5 _ _ _ c _ . .", 0.2f, 0.2f));

    public static Song Castanets() => Part("BandCastanets", static band =>
    {
        band.Beat(Wood, "x . x x x . x x", 0.3f, 0.3f);
        band.Beat(Shaker, "o x o x o x o x", 0.16f, -0.3f);
    });

    private static Song Part(string name, Action<Band> write) => new(name, 125, 4, band =>
    {
        band.Section(Chords);
        write(band);
    });
}
