namespace Tovana.Contents.Math.MO642;

/// <summary>The places in the upper row that are still free.</summary>
internal static class FreePlace
{
    public const float Size = 128;

    private const float BlinkSeconds = 0.25f;
    private const int Blinks = 2;

    private static readonly Picture s_look = Picture.Draw("free place for a fish", Size, Size, static p =>
    {
        p.Fill(Shape.Circle((Size / 2) - 6), Color.White.WithAlpha(0.3f));
        p.Stroke(Shape.Circle((Size / 2) - 8), Colors.Yellow, 7);
    });

    /// <summary>They blink, and stay.</summary>
    public static Node[] Show(Node stage, int from, int to)
    {
        SoundLoader.PlaySfxFromKey(MO642_SoundKey.mo404_09_blinkloop_02);
        return [.. Enumerable.Range(from, to - from).Select(i =>
        {
            var place = stage.Picture(s_look, MO642_FishStage.UpperSpot(i), Size, order: 12);
            place.FadeTo(0, BlinkSeconds).BackAndForth(2 * Blinks);
            return place.Node;
        })];
    }
}
