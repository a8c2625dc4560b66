namespace Tovana.Engine;

/// <summary>Something that a bone carries: a picture, and where it is on the bone.</summary>
public record Attachment(string Name, Sprite? Sprite)
{
    /// <summary>From the bone to the sprite's pivot.</summary>
    public BonePose Place { get; init; } = new(0, 0);

    /// <summary>What lies on it and goes with it, on the same bone: the pupils on the white of the eyes.</summary>
    public Attachment? Over { get; init; }

    /// <summary>Draws it as the slot's bone carries it now, seen from the figure's root.</summary>
    internal virtual void Draw(Painter painter, Skeleton skeleton, int bone)
    {
        if (Sprite is { } sprite)
        {
            painter.Canvas.Save();
            painter.Canvas.Concat((Place.Matrix * skeleton.PlaceOf(bone)).ToSkia());
            painter.Draw(sprite, sprite.AreaFor(sprite.Size));
            painter.Canvas.Restore();
        }
        Over?.Draw(painter, skeleton, bone);
    }
}
