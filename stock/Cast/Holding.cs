namespace Tovana.Stock;

/// <summary>Puts things into a character's hand.</summary>
public static class Holding
{
    /// <summary>Holds a thing of this height, or nothing any more. The thing moves with the hand.</summary>
    public static void Hold(this ISkeletonView figure, Picture? thing, float height = 120)
    {
        var hand = figure.Skeleton.FindSlot(Biped.Held) ?? throw new ArgumentException($"{figure.Node.Name} has no hands.", nameof(figure));
        hand.Attachment = thing is null ? null : new Attachment(thing.Name, new Sprite(thing) { PixelsPerUnit = thing.Size.Y / height });
    }
}
