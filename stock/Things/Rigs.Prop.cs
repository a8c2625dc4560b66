namespace Tovana.Stock;

/// <summary>Figures made of one picture, so that any thing can live: a car drives, a fish swims, a cup jumps for joy.</summary>
public static partial class Rigs
{
    private const string Body = "body";

    /// <summary>A thing that stands on its place.</summary>
    public static SkeletonData Prop(Picture picture, float height = 240)
    {
        var size = picture.Size * (height / picture.Size.Y);
        var builder = new SkeletonBuilder(picture.Name)
            .Bone(Body)
            .Slot("picture", Body, new Attachment("picture", new Sprite(picture) { PixelsPerUnit = picture.Size.Y / height }) { Place = new(0, height / 2) });
        builder.Data.Bounds = new Rect(-size.X / 2, 0, size.X, size.Y);
        builder.Data.Resolve = name => AnimationNames.Find(builder.Data, name);
        PropMoves.AddTo(builder, height);
        return builder.Data;
    }
}
