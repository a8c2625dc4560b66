namespace Tovana.Contents.Math.Clocks;

/// <summary>What lies around a <see cref="Moment"/>.</summary>
/// <param name="Picture">The frame; the scene is seen before it.</param>
/// <param name="Window">Where, seen from the middle of the frame.</param>
/// <param name="Zoom">How large the place is drawn.</param>
public sealed record MomentFrame(Picture Picture, Rect Window, float Zoom)
{
    /// <summary>An instant photo, white with a broad edge below.</summary>
    public static MomentFrame Photo { get; } = new(Picture.Draw("photo of a moment", 900, 690, static p =>
    {
        var paper = Craft.Box(0, 0, 880, 670, 14);
        p.Lift(paper, 12);
        p.Solid(paper, Color.White, 8);
    }), new(-400, -235, 800, 530), 0.85f);

    internal Picture Glass { get; } = Picture.Draw($"glass {Window.Size}", Window.Width, Window.Height, p => p.Fill(Craft.Box(0, 0, Window.Width, Window.Height, 14), Color.White));
}
