namespace Tovana.Engine;

/// <summary>A picture, or part of a texture, as it is used in a scene.</summary>
public sealed class Sprite
{
    public Sprite(Picture picture)
    {
        (Picture, Name) = (picture, picture.Name);
        Area = new Rect(0, 0, picture.Size.X, picture.Size.Y);
    }

    /// <summary>A whole texture, or a part of it.</summary>
    public Sprite(Texture texture, Rect? area = null, string name = "")
    {
        (Texture, Name) = (texture, name);
        Area = area ?? new Rect(0, 0, texture.Width, texture.Height);
    }

    public string Name { get; init; }
    public Picture? Picture { get; }
    public Texture? Texture { get; }

    /// <summary>The part of the source that shows, in its own units or pixels.</summary>
    public Rect Area { get; }

    /// <summary>The point that stands on the node's place, from (0, 0) at the lower left to (1, 1).</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The edges that keep their width when the sprite is stretched: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The size in world units.</summary>
    public Vector2 Size => Area.Size / PixelsPerUnit;

    /// <summary>What it covers around the pivot when it is drawn in a size.</summary>
    internal Rect AreaFor(Vector2 size) => new(-size.X * Pivot.X, -size.Y * Pivot.Y, size.X, size.Y);
}
