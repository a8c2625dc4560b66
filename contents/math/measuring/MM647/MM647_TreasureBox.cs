namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>A chest with a cushion for each jewel, closed at first. It stands on its place.</summary>
public sealed class MM647_TreasureBox : Component
{
    private const float Width = 900, Front = 120, Bed = 190, LidSeconds = 0.6f, CushionsApart = 270, Sinking = 13, PressSeconds = 0.2f;

    private static readonly Vector2 s_up = new(0, Bed * 0.6f);

    private static readonly Vector3 s_folded = new(1, 0.2f, 1);

    /// <summary>From the lightest to the heaviest.</summary>
    public DropPlace[] cushions = [];

    /// <summary>What stands at its ends: something light, and something heavy.</summary>
    public Node light = null!, heavy = null!;

    private Node _lid = null!;

    public static MM647_TreasureBox Add(Node parent, Vector2 at, int order)
    {
        var box = new Node("treasure chest", parent) { LocalPosition = new(at, 0) }.Add<MM647_TreasureBox>();
        box.Node.Picture(s_bed, new(0, Front + (Bed / 2)), order: order);
        box.Node.Picture(s_front, new(0, Front / 2), order: order + 30);
        box.cushions = [.. Arrange.Row(3, CushionsApart).Select(at =>
        {
            var cushion = new Node("cushion", box.Node) { LocalPosition = new(at.X, Front + 20, 0) };
            cushion.Picture(s_cushion, new(0, 14), order: order + 1);
            cushion.Area(new(CushionsApart - 10, 260), new(0, 50));
            var place = cushion.Add<DropPlace>(static place => (place.Exchanges, place.Swelling, place.Spot) = (true, 1.15f, static _ => new(0, 26)));
            place.Changed += () => Flatten(place, 0);
            return place;
        })];
        box.light = box.Node.Picture(Pictures.Get("feather"), new((-Width / 2) - 85, 80), 140, order + 2).Node;
        box.heavy = box.Node.Picture(Pictures.Get("rock"), new((Width / 2) + 85, 66), 130, order + 2).Node;
        box._lid = box.Node.Picture(s_lid, new(0, Front + (Bed / 2) + 6), order: order + 60).Node;
        return box;
    }

    /// <summary>A jewel sinks into its cushion, the deeper the heavier it is.</summary>
    /// <param name="rank">1 for the lightest.</param>
    public static void Press(LoosePiece jewel, int rank)
    {
        if (jewel.Place is not { } cushion)
            return;
        Flatten(cushion, rank);
        jewel.Node.MoveBy(new(0, -rank * Sinking), PressSeconds);
    }

    /// <summary>The lid goes up and out of sight.</summary>
    public async Task Open(CancellationToken token)
    {
        _lid.ScaleTo(s_folded, LidSeconds);
        await _lid.MoveBy(s_up, LidSeconds).Finished(token);
        _lid.IsSwitchedOn = false;
    }

    /// <summary>The lid comes down over the jewels.</summary>
    public Task Close(CancellationToken token)
    {
        _lid.IsSwitchedOn = true;
        _lid.ScaleTo(Vector3.One, LidSeconds);
        return _lid.MoveBy(-s_up, LidSeconds).Ease(Ease.OutBounce).Finished(token);
    }

    private static void Flatten(DropPlace cushion, int rank) =>
        cushion.Node.Find<SpriteRenderer>()!.Node.ScaleTo(new Vector3(1 + (rank * 0.03f), 1 - (rank * 0.2f), 1), PressSeconds);

    private static readonly Color s_wood = Color.Rgb(0xB4713D), s_gold = Color.Rgb(0xFFC53D);

    private static readonly Picture s_bed = Picture.Draw("inside of a treasure chest", Width, Bed, static p =>
    {
        p.Fill(Craft.Box(0, 0, Width - 10, Bed, 26), s_wood.Darker(0.25f));
        p.Fill(Craft.Box(0, -6, Width - 60, Bed - 34, 18), Color.Rgb(0x6B2346));
    });

    private static readonly Picture s_front = Picture.Draw("front of a treasure chest", Width + 20, Front + 10, static p =>
    {
        p.Solid(Craft.Box(0, 0, Width, Front, 18), s_wood, 12);
        p.Fill(Craft.Box(0, 4, Width - 40, 5, 2), s_wood.Darker(0.2f));
        foreach (var x in new[] { -360, 360 })
            p.Solid(Craft.Box(x, 0, 44, Front, 6), s_gold, 10);
        p.Solid(Craft.Box(0, 22, 90, 80, 14), s_gold, 10);
        p.Fill(Shape.Circle(new(0, 26), 11), Colors.Ink);
        p.Fill(Craft.Box(0, 10, 9, 26, 4), Colors.Ink);
    });

    private static readonly Picture s_lid = Picture.Draw("lid of a treasure chest", Width + 20, Bed + 60, static p =>
    {
        p.Solid(Craft.Box(0, 0, Width + 10, Bed + 50, 60), s_wood.Sunny(0.14f), 14);
        foreach (var x in new[] { -360, 360 })
            p.Solid(Craft.Box(x, 0, 44, Bed + 50, 6), s_gold, 10);
        foreach (var y in new[] { -40, 40 })
            p.Fill(Craft.Box(0, y, Width - 90, 5, 2), s_wood.Darker(0.15f));
    });

    private static readonly Picture s_cushion = Picture.Draw("cushion", 220, 80, static p => p.Solid(Shape.Ellipse(new(-108, -38, 216, 76)), Color.Rgb(0xD9487E), 12));
}
