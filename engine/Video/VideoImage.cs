namespace Tovana.Engine;

/// <summary>Shows what a video player plays on a canvas, as large as it fits. Another player can take over at any time.</summary>
public sealed class VideoImage : Graphic
{
    public VideoPlayer? Player { get; set; }

    /// <summary>What shows before the first picture; without it there is nothing.</summary>
    public Sprite? Default { get; set; }

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Player.Alive() && Player.Texture is { } texture)
            painter.Draw(texture, new Rect(0, 0, 1, 1), Fit(area, new(texture.Width, texture.Height)));
        else if (Default is { } sprite)
            painter.Draw(sprite, Fit(area, sprite.Size));
    }

    private static Rect Fit(Rect area, Vector2 size) =>
        Engine.Rect.Around(area.Center, size * MathF.Min(area.Width / size.X, area.Height / size.Y));
}
