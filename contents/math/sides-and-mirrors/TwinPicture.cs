namespace Tovana.Contents.Math.SidesAndMirrors;

/// <summary>A picture of two equal halves on a sheet with a line in the middle.</summary>
/// <param name="FoldsUp">Whether one half lies above the other; else they lie side by side.</param>
/// <param name="Paper">The colour of the complete half.</param>
/// <param name="Other">The colour of the half that the child completes.</param>
/// <param name="Ground">What both halves show from the beginning.</param>
/// <param name="Parts">What is missing on one half.</param>
internal sealed record TwinPicture(bool FoldsUp, Color Paper, Color Other, Action<Painter> Ground, params TwinPart[] Parts)
{
    public static readonly Vector2 Sheet = new(800, 560);

    private const float Dash = 22;

    /// <summary>The complete half, to the right of the line or above it.</summary>
    public Rect Half => FoldsUp ? new(-Sheet.X / 2, 0, Sheet.X, Sheet.Y / 2) : new(0, -Sheet.Y / 2, Sheet.X / 2, Sheet.Y);

    /// <summary>Where something on the complete half has its mirror picture.</summary>
    public Vector2 Mirror(Vector2 place) => FoldsUp ? place with { Y = -place.Y } : place with { X = -place.X };

    /// <summary>One half; the other one shows it mirrored.</summary>
    public Picture Draw(bool isComplete) => Picture.Draw("half a sheet", Half.Width, Half.Height, p => p.At(-Half.Center.X, -Half.Center.Y, p => p.Within(Shape.Box(Half), p =>
    {
        p.Fill(Craft.Box(0, 0, Sheet.X, Sheet.Y, 28), isComplete ? Paper : Other);
        Ground(p);
        if (isComplete)
            foreach (var part in Parts)
                part.Paint(p);
        for (var at = -Sheet.X / 2; at < Sheet.X / 2; at += 2 * Dash)
            p.Fill(FoldsUp ? Craft.Box(at + Dash, 0, Dash, 6) : Craft.Box(0, at + Dash, 6, Dash), Colors.Ink.WithAlpha(0.3f));
    })));
}
