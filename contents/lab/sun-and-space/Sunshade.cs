namespace Tovana.Contents.Exp;

/// <summary>
/// A large sunshade on a mast, which stands on its place and is a leaf at first. It folds in five steps, and the wind shakes it, the less the more it is
/// folded. Its shadow goes with it.
/// </summary>
internal static class Sunshade
{
    public const int Steps = 5;

    /// <summary>How high the middle of its roof is, and how far the roof reaches to each side.</summary>
    public const float Height = 530, Reach = 410;

    /// <summary>Where the crank belongs, seen from the foot of the mast.</summary>
    public static readonly Vector2 CrankAt = new(6, 190);

    /// <summary>From one step to the next.</summary>
    public const float FoldSeconds = 0.7f;

    private const float MostTurn = 76, SwaySeconds = 1.6f;
    private const string Mast = "mast", Roof = "roof", Left = "left", Right = "right", Shadow = "shadow", Vane = "vane";

    public static SkeletonData Figure => field ??= Make(isClever: false);

    /// <summary>One with a machine. Its "battery", "thermometer", "motor" and "vane" can be taken off.</summary>
    public static SkeletonData Clever => field ??= Make(isClever: true);

    /// <summary>The roof alone, as it lies on a table.</summary>
    public static Picture RoofOf(ShadeShape shape) => Picture.Draw($"roof of a sunshade {shape}", 2 * Reach, 380, p => ShadeRoofs.Draw(p, shape));

    /// <summary>The mast with its foot, to be put up.</summary>
    public static Picture MastAlone { get; } = Picture.Draw("mast of a sunshade", 150, Height + 30, static p => p.At(0, -(Height + 30) / 2, DrawMast));

    /// <summary>The small crank on the mast: a drum with a rope, and an arm to turn it by.</summary>
    public static Picture Crank { get; } = Picture.Draw("crank", 130, 130, static p =>
    {
        p.Solid(Shape.Circle(38), Color.Rgb(0x9AA3B5), 8);
        p.Stroke(Shape.Circle(27), Color.Rgb(0xE8C27A), 9);
        p.Solid(Craft.Box(0, 26, 16, 52, 8), Color.Rgb(0x6F7B92), 4);
        p.Solid(Shape.Circle(new(0, 52), 12.8f), Colors.Orange, 4);
    });

    /// <summary>Puts the crank on the mast, where it is turned by hand.</summary>
    public static Node PutCrankOn(SkeletonRenderer shade) => shade.Bone(Mast).Picture(Crank, CrankAt, Crank.Size.Y, shade.SortingOrder + 1).Node;

    /// <summary>Lets it change its roof.</summary>
    public static void Turn(this ISkeletonView shade, ShadeShape shape) => shade.Skeleton.Turn(shape);

    /// <summary>The same for one that is only drawn.</summary>
    public static void Turn(this Skeleton shade, ShadeShape shape) => shade.Overlay = shade.Data.Skins.Find(skin => skin.Name == $"{shape}");

    /// <summary>Folds it as far as this step, or opens it again.</summary>
    /// <param name="isWindy">Whether it is shaken.</param>
    public static void Fold(this ISkeletonView shade, int step, bool isWindy) =>
        shade.State.Set(0, $"{(isWindy ? "sway" : "still")}{step}", loop: true).MixDuration = FoldSeconds;

    /// <summary>In the evening the sun stands too low for a shadow below the roof.</summary>
    public static void HasNoShadow(this ISkeletonView shade) => shade.Skeleton.SetAttachment(Shadow, null);

    private static SkeletonData Make(bool isClever)
    {
        var builder = new SkeletonBuilder(isClever ? "clever sunshade" : "sunshade")
            .Bone(Shadow)
            .Bone(Mast)
            .Bone(Roof, Mast, 0, Height)
            .Bone(Left, Roof)
            .Bone(Right, Roof)
            .Slot(Shadow, Shadow, Part("shadow of a sunshade", Shadow, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(2 * Reach, 92))), Color.Rgb(0x23304A, 0.26f))))
            .Slot(Mast, Mast, Part("standing mast", Mast, DrawMast));
        if (isClever)
            foreach (var (part, look, y) in new[] { ("battery", ShadeMachine.Battery, 98f), ("thermometer", ShadeMachine.Thermometer, 206), ("motor", ShadeMachine.Motor, 318) })
                builder.Bone(part, Mast, 0, y).Slot(part, part, new Attachment(part, new Sprite(look)));
        builder
            .Slot(Left, Left, Half(ShadeShape.Leaf, Left))
            .Slot(Right, Right, Half(ShadeShape.Leaf, Right))
            .Slot("knob", Roof, Part("knob of a sunshade", "knob", static p => p.Solid(Shape.Circle(new(0, 12), 19), Colors.Orange, 6)));
        if (isClever)
            builder.Bone(Vane, Roof, 0, 122).Slot(Vane, Vane, new Attachment(Vane, new Sprite(ShadeMachine.Vane)));
        foreach (var shape in Enum.GetValues<ShadeShape>())
            builder.Data.Skins.Add(new Skin($"{shape}").Set(Left, Half(shape, Left)).Set(Right, Half(shape, Right)));
        builder.Animation("idle", 1, static m => Pose(m, 0, 0));
        for (var step = 0; step <= Steps; step++)
        {
            var share = (float)step / Steps;
            builder.Animation($"still{step}", 1, m => Pose(m, share, 0)).Animation($"sway{step}", SwaySeconds, m => Pose(m, share, 1 - (share * 0.9f)));
        }
        builder.Data.Bounds = new(-Reach, 0, 2 * Reach, Height + 150);
        return builder.Data;
    }

    /// <summary>Both halves of the roof sink towards the mast, and get narrower.</summary>
    private static void Pose(MovementBuilder m, float folded, float wind)
    {
        var (turn, half, end) = (MostTurn * folded, m.Length / 2, m.Length);
        m.Turn(Left, (0, turn - (7 * wind)), (half, turn + (5 * wind)), (end, turn - (7 * wind)))
            .Turn(Right, (0, -turn - (9 * wind)), (half, -turn + (4 * wind)), (end, -turn - (9 * wind)))
            .Turn(Roof, (0, -6 * wind), (half, 7 * wind), (end, -6 * wind))
            .Turn(Mast, (0, -1.6f * wind), (half, 1.2f * wind), (end, -1.6f * wind));
        foreach (var side in new[] { Left, Right })
            m.ScaleX(side, (0, 1 - (0.2f * folded)), (end, 1 - (0.2f * folded))).ScaleY(side, (0, 1 - (0.66f * folded)), (end, 1 - (0.66f * folded)));
        // The arrow looks into the wind, which comes from the right.
        if (wind > 0 && m.HasBone(Vane))
            m.ScaleX(Vane, (0, -1), (half, -0.84f), (end, -1));
        var shadow = float.Lerp(1, 0.2f, folded);
        m.ScaleX(Shadow, (0, shadow), (end, shadow));
    }

    private static void DrawMast(Painter p)
    {
        p.Solid(Craft.Box(0, Height / 2, 24, Height, 12), Color.Rgb(0xF6F1E4), 4);
        for (var y = 70; y < Height - 30; y += 84)
            p.Fill(Shape.Polygon(new(-12, y), new(12, y + 22), new(12, y + 52), new(-12, y + 30)), Colors.Orange);
        p.Solid(Shape.Draw(static o => o.Move(-68, 2).Curve(-62, 52, 0, 54).Curve(62, 52, 68, 2).Curve(0, -12, -68, 2).Close()), Color.Rgb(0x9AA3B5), 12);
    }

    private static Attachment Half(ShadeShape shape, string side) => Part($"{side} half of a sunshade {shape}", side, p =>
        p.Within(Craft.Box(side == Left ? -Reach : Reach, 0, 2 * Reach, 800), p => ShadeRoofs.Draw(p, shape)));

    /// <summary>Drawn around its bone, with room on all sides.</summary>
    private static Attachment Part(string picture, string name, Action<Painter> draw) => new(name, new Sprite(Picture.Draw(picture, (2 * Reach) + 40, 2 * Height + 80, draw)));
}
