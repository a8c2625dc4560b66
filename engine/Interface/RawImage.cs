namespace Tovana.Engine;

/// <summary>Shows a texture on a canvas, or a movable part of it.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture
    {
        get;
        set
        {
            field = value;
            FollowContent();
        }
    }

    /// <summary>The part that shows, from (0, 0) at the lower left to (1, 1).</summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    public override Vector2 NaturalSize => Texture is { } texture ? new Vector2(texture.Width, texture.Height) : base.NaturalSize;

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Texture is { } texture)
            painter.Draw(texture, Part, area);
        else
            painter.FillBox(area, 0);
    }
}
