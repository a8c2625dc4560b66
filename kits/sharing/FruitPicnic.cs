namespace Tovana.Modules.Sharing;

/// <summary>Fruit on a cloth between two friends. The box of each says how many it wants.</summary>
public sealed record FruitPicnic(Backdrop Where, string Fruit, Color Box, (SkeletonData Friend, int Count) Left, (SkeletonData Friend, int Count) Right)
{
    private const float BoxX = 285, BoxY = -190, BoxSize = 1.5f, FruitHeight = 122, FruitApart = 138, FruitY = -425;

    private static readonly Vector2 s_inBox = new(0, 105), s_apartInBox = new(108, 82);

    private static readonly Picture s_blanket = Picture.Draw("blanket for fruit", 800, 190, static p =>
    {
        var cloth = Shape.Polygon(new(-320, 85), new(320, 85), new(390, -85), new(-390, -85));
        p.Fill(cloth, Color.White);
        p.Within(cloth, static p =>
        {
            for (var x = -390; x < 390; x += 100)
                p.Fill(Shape.Box(new(x, -95, 50, 190)), Color.Rgb(0xF58C7E, 0.55f));
            for (var y = -85; y < 95; y += 68)
                p.Fill(Shape.Box(new(-400, y, 800, 34)), Color.Rgb(0xF58C7E, 0.45f));
        });
    });

    public void AddTo(FruitStage stage)
    {
        Where.AddTo(stage.Node);
        stage.shares = [AddBox(stage.Node, Left.Friend, Left.Count, -BoxX), AddBox(stage.Node, Right.Friend, Right.Count, BoxX)];
        stage.Node.Picture(s_blanket, new(0, FruitY - 30), order: 5);
        stage.pieces = [.. Arrange.Row(Left.Count + Right.Count, FruitApart).Select((at, i) => AddFruit(stage.Node, i, at + new Vector2(0, FruitY)))];
        stage.total = stage.Node.NumberSign(stage.pieces.Length, new(0, 190), 190).Node;
    }

    private Share AddBox(Node stage, SkeletonData friend, int count, float x)
    {
        var box = new Node($"box of {friend.Name}", stage) { LocalPosition = new(x, BoxY, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 30) })
        {
            var part = Things.Box(Box, isOpen: true, depth);
            box.Picture(part, default, part.Size.Y * BoxSize, order);
        }
        box.Area(new(380, 440), new(0, 40));
        return box.Add<Share>(share =>
        {
            share.friend = stage.Figure(friend, new(x, BoxY + 10), 1.1f, order: 10);
            share.number = box.NumberSign(count, new(0, -78), order: 31);
            var spots = Arrange.Rows(count, count > 3 ? 2 : 1, s_apartInBox);
            share.place = box.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[Math.Min(i, count - 1)] + s_inBox));
        });
    }

    private LoosePiece AddFruit(Node stage, int index, Vector2 at)
    {
        var fruit = stage.Picture(Pictures.Get(Fruit), at, FruitHeight, order: 25).Node;
        fruit.Name = $"{Fruit} {index + 1}";
        BrightEdge.Add(fruit, isSeenInHand: false);
        return fruit.Add<LoosePiece>();
    }
}
