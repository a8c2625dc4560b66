namespace Tovana.Engine;

/// <summary>
/// Shows what a video player plays on a canvas, as large as it fits. It rather loses a narrow edge than to stand between bars. Another
/// player can take over at any time.
/// </summary>
public sealed class VideoImage : Graphic
{
    /// <summary>How much larger than its place it may become: enough to fill a usual screen less the window's title.</summary>
    private const float MostOverlap = 1.12f;

    public VideoPlayer? Player { get; set; }

    /// <summary>What shows before the first picture; without it there is nothing.</summary>
    public Sprite? Default { get; set; }

    protected internal override void Draw(Painter painter, Rect area) => painter.Within(Shape.Box(area), painter =>
    {
        if (Player.Alive() && Player.Texture is { } texture)
            painter.Draw(texture, new Rect(0, 0, 1, 1), Fit(area, new(texture.Width, texture.Height)));
        else if (Default is { } sprite)
            painter.Draw(sprite, Fit(area, sprite.Size));
    });

    private static Rect Fit(Rect area, Vector2 size)
    {
        var (wide, high) = (area.Width / size.X, area.Height / size.Y);
        return Engine.Rect.Around(area.Center, size * MathF.Min(MathF.Max(wide, high), MathF.Min(wide, high) * MostOverlap));
    }
}
