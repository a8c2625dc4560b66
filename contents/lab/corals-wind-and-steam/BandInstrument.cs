namespace Tovana.Contents.Exp;

/// <summary>What the turtles of the band play, and how.</summary>
/// <param name="Height">How large it is in their hands.</param>
/// <param name="Middle">Where it hangs, seen from the hip; null when they hold it in one hand.</param>
/// <param name="Playing">How they move when they play it.</param>
internal sealed record BandInstrument(Picture Look, float Height, Vector2? Middle, string Playing)
{
    public static BandInstrument Tambourine { get; } = new(Pictures.Get("tambourine"), 130, null, "dance");

    public static BandInstrument Ocarina { get; } = new(DrawOcarina(), 96, null, "brush");

    public static BandInstrument Guitar { get; } = new(Pictures.Get("guitar"), 210, new(6, 44), "drum");

    public static BandInstrument Drum { get; } = new(Pictures.Get("drum"), 170, new(0, 30), "drum");

    public static IReadOnlyList<BandInstrument> All { get; } = [Tambourine, Ocarina, Drum, Guitar];

    public void Give(ISkeletonView turtle)
    {
        if (Middle is { } middle)
            turtle.Put(Fit.Waist, Look, Height, middle);
        else
            turtle.Hold(Look, Height);
    }

    /// <summary>A little flute of clay, with holes for the fingers.</summary>
    private static Picture DrawOcarina() => Picture.Draw("ocarina", 250, 190, static p =>
    {
        var clay = Color.Rgb(0x2FA7A0);
        p.Solid(Shape.Rounded(10, new(-30, 30), new(30, 30), new(22, 88), new(-22, 88)), clay.Darker(0.12f), 8);
        p.Solid(Shape.Draw(static o => o.Move(-116, 2).Curve(-110, 62, 0, 60).Curve(84, 58, 116, 14).Curve(96, -72, 0, -76).Curve(-108, -76, -116, 2).Close()), clay, 12);
        foreach (var (x, y, size) in new[] { (-66, 8, 13), (-26, 18, 13), (20, 18, 13), (62, 8, 13), (-40, -32, 10), (34, -32, 10) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x1C5F5C));
    });
}
