namespace Tovana.Contents.Math.MO657.Scripts;

/// <summary>A bin on wheels that eats blocks. Its lid opens while one is held over it, and its belly shows how many it has had.</summary>
public sealed class MO657_Bin : Component
{
    private const float Width = 300, Height = 320, LidAngle = -62, LidSeconds = 0.15f, RollSeconds = 1.2f, Away = 800;
    private const int Order = 20;

    private static readonly Color s_green = Color.Rgb(0x3FAF8B);
    private static readonly Vector2 s_mouth = new(0, Height - 20), s_belly = new(0, 82);

    private static readonly Picture s_body = Picture.Draw("hungry bin", Width + 40, Height + 20, static p => p.At(0, -(Height / 2) - 10, static p =>
    {
        foreach (var x in new[] { -86f, 86 })
        {
            p.Fill(Shape.Circle(new(x, 34), 32), Colors.Ink);
            p.Fill(Shape.Circle(new(x, 34), 13), Colors.Steel);
        }
        var body = Shape.Rounded(26, new(-118, 36), new(118, 36), new(146, Height), new(-146, Height));
        p.Lift(body);
        p.Fill(body, s_green);
        p.Within(body, static p => p.Fill(Craft.Box(0, Height - 8, Width, 44), s_green.Darker(0.4f)));
        foreach (var x in new[] { -52f, 52 })
        {
            p.Fill(Shape.Circle(new(x, 228), 32), Color.White);
            p.Fill(Shape.Circle(new(x + 4, 234), 16), Colors.Ink);
            p.Fill(Shape.Circle(new(x + 10, 241), 6), Color.White);
        }
        p.Stroke(Shape.Draw(static line => line.Move(-46, 176).Curve(0, 136, 46, 176)), Colors.Ink, 10);
        p.Fill(Craft.Box(0, 82, 160, 92, 26), Color.Rgb(0xEFFBF4));
    }));

    private static readonly Picture s_lid = Picture.Draw("lid of the hungry bin", Width + 50, 70, static p =>
    {
        p.Solid(Craft.Box(0, -8, Width + 24, 38, 18), s_green.Darker(0.12f), 8);
        p.Fill(Craft.Box(0, 18, 90, 20, 10), s_green.Darker(0.25f));
    });

    private Node _lid = null!;
    private TextRenderer _count = null!;
    private bool _isOpen;

    /// <summary>Takes the blocks that it still wants.</summary>
    public DropPlace Place { get; private set; } = null!;

    /// <param name="at">Where it will stand when it has rolled in.</param>
    public static MO657_Bin Add(Node parent, Vector2 at)
    {
        var node = new Node("bin", parent) { LocalPosition = new(at.X + Away, at.Y, 0) };
        node.Picture(s_body, new(0, s_body.Size.Y / 2), order: Order);
        var lid = new Node("lid", node) { LocalPosition = new(Width / 2, Height + 4, 0) };
        lid.Picture(s_lid, new(-Width / 2, 20), order: Order + 1);
        node.Area(new(Width + 140, Height + 260), new(0, (Height / 2) + 60));
        var bin = node.Add<MO657_Bin>();
        (bin._lid, bin._count) = (lid, node.Words("", s_belly, 84, Colors.Ink, Order + 1));
        bin.Place = node.Add<DropPlace>(static place => (place.Room, place.Spot) = (int.MaxValue, static _ => s_mouth));
        return bin;
    }

    /// <summary>Comes from the right.</summary>
    public Task RollIn() => Node.MoveBy(new(-Away, 0), RollSeconds).Ease(Ease.OutQuad).Finished(Lifetime.Token);

    public Task RollAway() => Node.MoveBy(new(Away, 0), RollSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);

    /// <summary>Opens while something is held over it.</summary>
    public void Look(bool isOver)
    {
        if (_isOpen == isOver)
            return;
        _isOpen = isOver;
        Game.Tweens.Kill(_lid);
        _lid.TurnLocalTo(isOver ? LidAngle : 0, LidSeconds);
    }

    /// <summary>Swallows a block.</summary>
    /// <param name="total">How many it has had by now.</param>
    public void Eat(Node block, int total)
    {
        block.MoveBy(new(0, -160), 0.25f).Ease(Ease.InQuad);
        block.ScaleTo(0.2f, 0.25f).OnComplete(() =>
        {
            block.Destroy();
            Look(isOver: false);
        });
        _count.Text = $"{total}";
        Node.PunchScale(0.08f);
    }

    public void Refuse()
    {
        Look(isOver: false);
        Node.SayNo();
    }
}
