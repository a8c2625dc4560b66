namespace Tovana.Contents.Math.MN604.Scripts;

/// <summary>The jewel box. One looks into it from above, and its lid opens away from the child.</summary>
public sealed class MN604_Box : Component
{
    public const float Width = 560, Height = 372;

    private const float LidHeight = 150, TurnSeconds = 0.3f;
    private const int GroundOrder = 10, LidOrder = 26;

    private static readonly Color s_wood = Color.Rgb(0xC9698F), s_velvet = Color.Rgb(0x5B2A5E), s_gold = Color.Rgb(0xFFC93C);

    /// <summary>The lid as it lies on the box, and its inside as it stands open. Both turn around their hinge.</summary>
    private Node _closed = null!, _open = null!;

    public static MN604_Box Add(Node parent, Vector2 at)
    {
        var node = new Node("jewel box", parent) { LocalPosition = new(at, 0) };
        node.Picture(Shadow, new(0, (-Height / 2) - 4), 56, GroundOrder - 2);
        node.Picture(Board("jewel box ground", Height, s_wood, s_velvet), Vector2.Zero, Height, GroundOrder);
        return node.Add<MN604_Box>(box =>
        {
            (box._closed, box._open) = (Hinge("lid"), Hinge("open lid"));
            box._closed.Picture(Lid, new(0, -Height / 2), Height, LidOrder);
            box._open.Picture(Board("inside of the lid", LidHeight, s_wood.Darker(0.1f), s_velvet.Lighter(0.25f)), new(0, LidHeight / 2), LidHeight, GroundOrder - 1);
        });

        Node Hinge(string name) => new(name, node) { LocalPosition = new(0, Height / 2, 0) };
    }

    public void PlayOpen() => Turn(_closed, _open);

    public void PlayClose() => Turn(_open, _closed);

    protected override void OnCreate() => _open.LocalScale = new(1, 0, 1);

    private static void Turn(Node from, Node to) =>
        from.ScaleTo(new Vector3(1, 0, 1), TurnSeconds).Ease(Ease.InQuad).OnComplete(() => to.ScaleTo(Vector3.One, TurnSeconds).Ease(Ease.OutBack));

    private static Picture Board(string name, float height, Color wood, Color velvet) => Picture.Draw(name, Width, height, p =>
    {
        p.Fill(Craft.Box(0, 0, Width, height, 34), wood);
        p.Fill(Craft.Box(0, 0, Width - 44, height - 44, 20), velvet);
        p.Fill(Craft.Box(0, (height / 2) - 27, Width - 60, 10, 5), Color.Black.WithAlpha(0.2f));
    });

    private static Picture Shadow { get; } = Picture.Draw("shadow of the jewel box", Width + 60, 56, static p => p.Fill(Shape.Ellipse(new(-(Width / 2) - 30, -28, Width + 60, 56)), Colors.Ink.WithAlpha(0.25f)));

    private static Picture Lid { get; } = Picture.Draw("lid of the jewel box", Width, Height, static p =>
    {
        p.Solid(Craft.Box(0, 0, Width, Height, 34), s_wood, 16);
        p.Stroke(Craft.Box(0, 8, Width - 70, Height - 86, 22), s_gold, 9);
        p.Draw(Pictures.Get("crown"), Rect.Around(new(0, 12), new(150)));
        p.Solid(Craft.Box(0, (-Height / 2) + 26, 90, 52, 16), s_gold, 8);
    });
}
