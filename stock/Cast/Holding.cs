namespace Tovana.Stock;

/// <summary>Puts things into a character's hand and onto its head.</summary>
public static class Holding
{
    /// <summary>The way from the end of a balloon's string to the middle of its picture: other things are held by that.</summary>
    private static readonly Vector2 s_string = new(0.25f, 0.38f);

    /// <summary>Holds a thing of this height, or nothing any more. The thing moves with the hand.</summary>
    public static void Hold(this ISkeletonView figure, Picture? thing, float height = 120) => figure.Skeleton.Hold(thing, height);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void Hold(this Skeleton figure, Picture? thing, float height = 120)
    {
        var hand = figure.FindSlot(Biped.Held) ?? throw new ArgumentException($"{figure.Data.Name} has no hands.", nameof(figure));
        // In any colour; balloons that a lecture draws have their own strings.
        var isBalloon = thing is { Name: "balloon" } || thing?.Name.StartsWith("balloon #", StringComparison.Ordinal) == true;
        var middle = isBalloon ? s_string * height : default;
        hand.Attachment = thing is null ? null : new Attachment(thing.Name, new Sprite(thing) { PixelsPerUnit = thing.Size.Y / height }) { Place = new(middle.X, middle.Y) };
    }

    /// <summary>Has a thing of this height elsewhere than in its hand or on its head, or nothing there any more.</summary>
    /// <param name="figure">Somebody on two legs.</param>
    /// <param name="where">Where it has the thing.</param>
    /// <param name="thing">What it is; nothing takes it away.</param>
    /// <param name="height">In units of the figure, which is some 350 high.</param>
    /// <param name="middle">The thing's middle, seen from the feet, the hip, between the eyes or from the neck.</param>
    public static void Put(this ISkeletonView figure, Fit where, Picture? thing, float height = 120, Vector2 middle = default) => figure.Skeleton.Put(where, thing, height, middle);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void Put(this Skeleton figure, Fit where, Picture? thing, float height = 120, Vector2 middle = default)
    {
        var slot = figure.FindSlot($"{where}") ?? throw new ArgumentException($"{figure.Data.Name} has no place for it: {where}.", nameof(figure));
        slot.Attachment = thing is null ? null : new Attachment(thing.Name, new Sprite(thing) { PixelsPerUnit = thing.Size.Y / height }) { Place = new(middle.X, middle.Y) };
    }

    /// <summary>Has a scarf around the neck.</summary>
    public static void WearScarf(this ISkeletonView figure, Color color) => figure.Skeleton.WearScarf(color);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void WearScarf(this Skeleton figure, Color color)
    {
        var neck = figure.FindSlot($"{Fit.Neck}") ?? throw new ArgumentException($"{figure.Data.Name} has no neck.", nameof(figure));
        neck.Attachment = BodyParts.Scarf(figure.Data.Bones.Find(static bone => bone.Name == "armR")!.Rest.X, color);
    }

    /// <summary>Wears a hat, a crown or any other picture, or nothing any more. Without a width it keeps its own size.</summary>
    public static void Wear(this ISkeletonView figure, Picture? hat, float? width = null) => figure.Skeleton.Wear(hat, width);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void Wear(this Skeleton figure, Picture? hat, float? width = null)
    {
        var head = figure.FindSlot(HeadJoint.Hat) ?? throw new ArgumentException($"{figure.Data.Name} has no head.", nameof(figure));
        head.Attachment = hat is null ? null : Things.IsHelmet(hat) ? HeadParts.Helmet(hat, figure.Data.Bones.Find(static bone => bone.Name == HeadJoint.Hat)!.Rest.Y) : HeadParts.Hat(hat, width);
    }
}
