namespace Tovana.Stock;

/// <summary>Puts things into a character's hand and onto its head.</summary>
public static class Holding
{
    /// <summary>Holds a thing of this height, or nothing any more. The thing moves with the hand.</summary>
    public static void Hold(this ISkeletonView figure, Picture? thing, float height = 120) => figure.Skeleton.Hold(thing, height);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void Hold(this Skeleton figure, Picture? thing, float height = 120)
    {
        var hand = figure.FindSlot(Biped.Held) ?? throw new ArgumentException($"{figure.Data.Name} has no hands.", nameof(figure));
        hand.Attachment = thing is null ? null : new Attachment(thing.Name, new Sprite(thing) { PixelsPerUnit = thing.Size.Y / height });
    }

    /// <summary>Wears a hat, a crown or any other picture, or nothing any more. Without a width it keeps its own size.</summary>
    public static void Wear(this ISkeletonView figure, Picture? hat, float? width = null) => figure.Skeleton.Wear(hat, width);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void Wear(this Skeleton figure, Picture? hat, float? width = null)
    {
        var head = figure.FindSlot(HeadJoint.Hat) ?? throw new ArgumentException($"{figure.Data.Name} has no head.", nameof(figure));
        head.Attachment = hat is null ? null : HeadParts.Hat(hat, width);
    }
}
