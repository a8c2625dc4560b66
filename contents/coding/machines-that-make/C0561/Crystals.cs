/*
 * Plants crystals on a stage: AddTree draws the tree, and the public Add creates crystals of one
 * colour and hands them back as targets. Blue ones hang on twigs in the tree, others sit in
 * flowers in the beds. Two shuffled queues hold the free places of this instance, and each new
 * crystal takes one for good. Only the crystal gets a Crystal component; twig, flower and petals
 * are separate pictures on the stage, so they remain when it is fetched.
 */
namespace Tovana.Contents.Coding.C0561;

/// <summary>Crystals grow in flowers, and the blue ones in a tree. What held them stays.</summary>
internal sealed class Crystals(Node stage)
{
    private const float Height = 92, TreeX = -560, TreeFoot = -345, TreeHeight = 720;

    // Seen from the middle of the tree's crown.
    private static readonly Vector2[] s_twigs = [new(-112, 40), new(105, 62), new(-20, 128), new(10, -48)];

    private static readonly Vector2[] s_beds = [new(-330, -318), new(-420, -432), new(-232, -436), new(-70, -424), new(90, -430), new(190, -318)];

    private static readonly Picture s_twig = Picture.Draw("twig", 90, 70, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, -34).Curve(8, 0, -4, 30)), Colors.Wood, 8);
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(14 * side, 14, -38 * side), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(18, 40))), Color.Rgb(0x74B86A)));
    });

    private static readonly Picture s_flower = Picture.Draw("crystal flower", 170, 120, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -48), new(150, 20))), Colors.Shadow);
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(48 * side, -32, -62 * side), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(28, 74))), Color.Rgb(0x63B061)));
        for (var i = -2; i <= 2; i++)
            p.At(Craft.Turned(i * 22, -8, -i * 20), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(42, 96))), Color.Rgb(0xF7B7D3)));
    });

    private static readonly Picture s_petals = Picture.Draw("crystal petals", 150, 62, static p =>
    {
        // The middle petal sits at -8 and its neighbours at -2, so the front rim dips in the
        // middle.
        for (var i = -1; i <= 1; i++)
            p.At(Craft.Turned(i * 34, -2 + (i == 0 ? -6 : 0), -i * 26), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(50, 58))), Color.Rgb(0xFFD3E4)));
    });

    /// <summary>
    /// Four twigs and six beds: a fifth blue crystal, or a seventh of the other colours together,
    /// makes Dequeue throw.
    /// </summary>
    private readonly Queue<Vector2> _twigs = new(Game.Current.Random.Shuffle(s_twigs)), _beds = new(Game.Current.Random.Shuffle(s_beds));

    /// <summary>
    /// Violet reaches the default arm, and so does None.
    /// </summary>
    public static Color ColorOf(EOrbColor color) => color switch
    {
        EOrbColor.Blue => Colors.Blue,
        EOrbColor.Red => Colors.Red,
        EOrbColor.Green => Colors.Green,
        _ => Colors.Purple,
    };

    public static Picture Icon(EOrbColor color) => Pictures.Get("gem-stone").Tint(ColorOf(color));

    public void AddTree()
    {
        var tree = Trees.Magnolia.Picture;
        stage.Picture(tree, new(TreeX, TreeFoot + (TreeHeight / 2)), TreeHeight, order: 3);
    }

    /// <summary>
    /// The spread runs at once, so the places are taken before this returns; a count of 0 gives an
    /// empty list.
    /// </summary>
    public IReadOnlyList<VisualTargetObject> Add(EOrbColor color, int count) => [.. Enumerable.Range(0, count).Select(_ => Add(color))];

    private VisualTargetObject Add(EOrbColor color)
    {
        var hangs = color == EOrbColor.Blue;
        var at = hangs ? new Vector2(TreeX, 95) + _twigs.Dequeue() : _beds.Dequeue();
        // Lower flowers stand nearer and are drawn later: Y -318 gives 12 + 6 = 18, Y -436 gives
        // 12 + 8 = 20. Twigs get 6, above the tree's 3.
        var order = hangs ? 6 : 12 - (int)(at.Y / 50);
        stage.Picture(hangs ? s_twig : s_flower, at + new Vector2(0, hangs ? 52 : -30), hangs ? 70 : 120, order);
        var crystal = stage.Picture(Icon(color), at, Height, order + 1).Node;
        // Drawn over the crystal, so that it seems to sit inside the flower.
        if (!hangs)
            stage.Picture(s_petals, at + new Vector2(0, -40), 62, order + 2);
        crystal.Area(new(124));
        return crystal.Add<Crystal>(one => one.hangs = hangs);
    }
}
