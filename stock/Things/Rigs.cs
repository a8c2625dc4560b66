namespace Tovana.Stock;

/// <summary>Figures made of one picture, so that any thing can live: a car drives, a fish swims, a cup jumps for joy.</summary>
public static class Rigs
{
    internal const string Body = "body", Glow = "glow";

    private static readonly Color s_glow = Color.Rgb(0xFFE45C);

    /// <summary>The glow of a figure that has several parts.</summary>
    internal static Attachment Edge { get; } = new Edge(Glow, s_glow);

    /// <summary>The only pictures of vehicles and animals that look to the right.</summary>
    private static readonly string[] s_lookRight = ["airplane", "small-airplane", "rocket"];

    /// <summary>A thing that stands on its place.</summary>
    public static SkeletonData Prop(Picture picture, float height = 240) => Make(picture, height, static (_, _) => { });

    /// <summary>A tractor, a tram or a bicycle, and whatever is not among <see cref="Vehicles"/>. It looks to the right, as all figures do.</summary>
    public static SkeletonData Vehicle(Picture picture, float height = 260) => Make(picture, height, KindMoves.Vehicle, isMirrored: !s_lookRight.Contains(picture.Name));

    /// <summary>An animal that is not among <see cref="Animals"/> and <see cref="Guests"/>: a snail, a crab, a camel. It looks to the right, as all figures do.</summary>
    public static SkeletonData Animal(Picture picture, float height = 220) => Make(picture, height, KindMoves.Animal, isMirrored: true);

    /// <summary>Something that opens and closes: a box, an oven, a capsule.</summary>
    public static SkeletonData Opener(Picture closed, Picture open, float height = 300) =>
        Make(closed, height, KindMoves.Opener, isMirrored: false, ("open", open));

    /// <summary>A die with one to nine pips: "roll" never stops, "roll_4stop" shows four at its end.</summary>
    public static SkeletonData Die(Color? color = null, float height = 200) => Make(
        Things.Die(1, color), height, KindMoves.Die, isMirrored: false, [.. Enumerable.Range(1, 9).Select(value => ($"{value}", Things.Die(value, color)))]);

    private static SkeletonData Make(Picture picture, float height, Action<SkeletonBuilder, float> moves, bool isMirrored = false, params (string Name, Picture Picture)[] others)
    {
        var (pixels, foot) = (picture.Size.Y / height, picture.Foot);
        var builder = new SkeletonBuilder(picture.Name)
            .Bone(Body)
            .Slot(Glow, Body)
            .Slot(Body, Body, [Attach(Body, picture), .. others.Select(other => Attach(other.Name, other.Picture))]);
        builder.Data.DefaultSkin.Set(Glow, Attach(Glow, picture.Outline(s_glow, 10 * pixels)));
        var width = picture.Size.X / pixels;
        builder.Data.Bounds = new Rect(-width / 2, 0, width, height);
        UnknownNames.Help(builder.Data);
        moves(builder, height);
        PropMoves.AddTo(builder, height, height * (0.5f - foot));
        return builder.Data;

        // All pictures stand on the same ground, also those that are empty below.
        Attachment Attach(string name, Picture look) => new(name, new Sprite(look) { PixelsPerUnit = pixels })
        {
            Place = new(0, (name == Glow ? height / 2 : look.Size.Y / pixels / 2) - (foot * height), 0, isMirrored ? -1 : 1),
        };
    }
}
