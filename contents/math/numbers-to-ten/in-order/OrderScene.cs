namespace Tovana.Contents.Math.InOrder;

/// <summary>Puts a friend, what it looks for, and the sign with the order into a scene.</summary>
internal static class OrderScene
{
    /// <summary>Where numbers can wait, far enough from each other.</summary>
    private static readonly Vector2[] s_places = [new(-520, 40), new(470, 60), new(-190, 60), new(180, -30), new(-420, -270), new(540, -260), new(60, -330)];

    public static void Fill(OrderStage stage, SkeletonData eater, Vector2 start, float height, IReadOnlyList<int> order, Func<Node, Vector2, Node> holder, Func<Node, int, OrderStop> stop)
    {
        stage.eater = stage.Node.Figure(eater, start, height: height, order: 50);
        stage.piece = stage.eater.Node.Add<LoosePiece>();
        // Neighbours in the order don't lie side by side; where the first one lies is another place in every play.
        var (first, side) = (Game.Current.Random.Range(0, s_places.Length), Game.Current.Random.Chance(0.5f) ? 1 : -1);
        stage.stops = [.. order.Select((number, i) =>
        {
            var one = stop(stage.Node, number);
            one.Node.LocalPosition = new(s_places[(first + (i * 3)) % s_places.Length] * new Vector2(side, 1), 0);
            return one;
        })];
        stage.holders = [.. stage.stops.Select(one => holder(stage.Node, new(one.Node.LocalPosition.X, one.Node.LocalPosition.Y)))];
        stage.lastHolders = [.. OrderStage.LastRow(order.Count).Skip(1).Select(place => holder(stage.Node, place))];
        var card = Things.Card("", Color.White, 70 + (order.Count * 92), 110);
        var board = stage.Node.Picture(card, new(0, 365), order: 30).Node;
        stage.sign = [.. order.Zip(Arrange.Row(order.Count, 92), (number, at) => board.Words($"{number}", at + new Vector2(0, 3), 74, Color.Rgb(0xB9B3C6), order: 31))];
    }

    /// <summary>A stop whose number stands on it.</summary>
    public static OrderStop Stop(Node stage, int number, Picture whole, Picture left, float height, Vector2 rest)
    {
        var node = new Node($"{whole.Name} {number}", stage);
        node.Add<CircleCollider>(area => (area.Radius, area.Offset, area.IsTrigger) = (height * 0.55f, default, true));
        var place = node.Add<DropPlace>(static place => place.Swelling = 1.1f);
        return node.Add<OrderStop>(stop =>
        {
            (stop.number, stop.place, stop.rest) = (number, place, rest);
            stop.halo = node.Picture(s_halo, default, height * 1.6f, order: 19).Node;
            stop.whole = node.Picture(whole, default, height, order: 20).Node;
            stop.left = node.Picture(left, default, height, order: 20).Node;
            stop.digit = node.Words($"{number}", new(0, 2), height * 0.42f, Color.White, order: 22);
        });
    }

    private static readonly Picture s_halo = Picture.Draw("halo of a number", 360, 360, static p =>
        p.Fill(Shape.Circle(170), Paint.Radial(Vector2.Zero, 170, Color.Rgb(0xFFF3A0, 0.95f), Color.Rgb(0xFFF3A0, 0))));
}
