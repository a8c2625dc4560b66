namespace Tovana.Contents.Math.FairShares;

/// <summary>
/// A lecture on sharing: one thing is cut for so many friends, many things are dealt out to them, and groups of as many things are counted.
/// Whoever derives from it says where all that happens, and with whom and what.
/// </summary>
public abstract class FairSharesScene : Lecture
{
    /// <summary>As much as the narrowest screen shows.</summary>
    private const float Width = 1400;

    private const float FriendWidth = 300, TrayY = -385, PlateY = -158, PlateHeight = 150, FeetY = -95, TableRise = 18, QueueY = -205, HeadX = 235;

    /// <summary>Where a queue goes.</summary>
    protected const float DoorX = 550, DoorY = QueueY + 20;

    /// <summary>Where the thing to cut lies: tools stand out above it, and the stars are higher still.</summary>
    private static readonly Vector2 s_whole = new(0, -70);

    /// <summary>Where a friend's face begins, as a part of its height.</summary>
    private const float Chin = 0.43f;

    private const int FriendOrder = 20, PlateOrder = 40, TrayOrder = 60, ThingOrder = 70;

    /// <summary>How many things are in a group, and how many friends there are at the beginning.</summary>
    protected abstract int Size { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10);

    /// <param name="cover">The colour between two stages.</param>
    protected LectureScene<BasicEntry, ShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        return scene;
    }

    /// <summary>Friends side by side, all of the same height.</summary>
    protected static SkeletonRenderer[] Row(StageBase stage, IReadOnlyList<SkeletonData> friends, Vector2 middle, float apart, float height, int order = FriendOrder) =>
        [.. Arrange.Row(friends.Count, apart).Select((at, i) => Friend(stage, friends[i], middle + at, height, order + i))];

    protected static SkeletonRenderer Friend(StageBase stage, SkeletonData friend, Vector2 feet, float height, int order = FriendOrder) =>
        stage.Node.Figure(friend, feet, height: height, order: order);

    /// <summary>Places the thing to cut, and where its pieces lie afterwards.</summary>
    /// <param name="small">How large the pieces are then.</param>
    /// <param name="seats">Where they lie, if not as they were cut.</param>
    protected void Cut(CutStage stage, Cuttable thing, CutPlan plan, Picture tool, float toolSize = 1, float small = 0.5f, Vector2 board = default, Color? wood = null, Vector2[]? seats = null)
    {
        var ground = Board(thing.Outline.Bounds.Size, wood ?? Colors.Wood.Sunny(0.35f));
        // Behind the friends, with its table.
        stage.board = stage.Node.Picture(ground, s_whole, order: FriendOrder - 4).Node;
        if (!stage.friendsCome)
            stage.board.Picture(ServingPlaces.Table(ground.Size.X + 260), new(0, 50 - ((ground.Size.Y + ServingPlaces.TableHeight) / 2)), ServingPlaces.TableHeight, order: FriendOrder - 5);
        stage.whole = CutPicture.Add(stage.Node, thing, plan, s_whole, tool, toolSize, order: 30);
        stage.pieceSize = small;
        stage.homes = seats ?? [.. stage.whole.Parts.Select(part => (new Vector2(part.LocalPosition.X, part.LocalPosition.Y) * small * 1.3f) + board)];
        stage.count = CountCard.Add(stage.Node, thing.Picture, 1, 0, Colors.Yellow);
        Finish(stage);
    }

    /// <summary>Two rows of pieces, with room for a friend at each.</summary>
    protected static Vector2[] Seats(int count) => [.. Arrange.Rows(count, 2, new(270, 280)).Select(static place => place + new Vector2(0, 60))];

    /// <summary>Groups of things for friends who have a plate each.</summary>
    protected void Deal(DealGroupsStage stage, Picture thing, int each, Color tray, Color plate)
    {
        stage.pile = Pile.Add(AddTray(stage, tray), [.. Enumerable.Repeat(thing, each)], Size, ThingOrder);
        Plates(stage, thing, each, stage.pile.Groups[0].Items[0].Get<SpriteRenderer>()!.LocalBounds.Height, plate);
        var all = new Node("all plates", stage.Node) { LocalPosition = new(0, PlateY + 120, 0) };
        all.Area(new(stage.plates[^1].Node.LocalPosition.X - stage.plates[0].Node.LocalPosition.X + MathF.Min(Width / Size, FriendWidth), PlateHeight + 340));
        stage.all = all.Add<DropPlace>(place => (place.Room, place.Spot) = (each, null));
        stage.total = CountCard.Add(stage.Node, thing, Size * each, 0, tray);
        stage.share = Share(stage.Node, thing, each, plate);
        Finish(stage);
    }

    /// <summary>Loose things for friends who have a plate each.</summary>
    protected void Deal(DealOnesStage stage, Picture thing, int each, Color tray, Color plate)
    {
        const int Rows = 2;
        const float Apart = 134, Area = 124;
        AddTray(stage, tray);
        var total = Size * each;
        var apart = MathF.Min(190, Width / (total / Rows));
        var height = MathF.Min(112, (apart - 14) * thing.Size.Y / thing.Size.X);
        stage.things = [.. Arrange.Rows(total, Rows, new(apart, Apart)).Select((at, i) =>
        {
            var node = stage.Node.Picture(thing, at + new Vector2(0, TrayY + 4), height, ThingOrder + i).Node;
            node.Area(new(MathF.Min(Area, apart), Area));
            return node.Add<LoosePiece>();
        })];
        Plates(stage, thing, each, height, plate);
        foreach (var dish in stage.plates)
            dish.Node.Add<DropPlace>(place => (place.Room, place.Spot) = (each, dish.Next));
        stage.total = CountCard.Add(stage.Node, thing, total, 0, tray);
        stage.share = Share(stage.Node, thing, each, plate);
        Finish(stage);
    }

    /// <summary>Groups of things to be taken away and counted.</summary>
    /// <param name="goal">Who is served, for its card.</param>
    protected void Count(GroupsStage stage, Picture thing, int groups, Picture goal, Color tray) => Count(stage, [.. Enumerable.Repeat(thing, groups)], thing, goal, tray);

    /// <param name="things">What each group is of.</param>
    /// <param name="all">Stands for all of them on their card.</param>
    protected void Count(GroupsStage stage, IReadOnlyList<Picture> things, Picture all, Picture goal, Color tray)
    {
        var inHalves = stage is HalvesStage;
        stage.pile = Pile.Add(AddTray(stage, tray), things, Size, ThingOrder, inHalves);
        stage.left = CountCard.Add(stage.Node, all, things.Count * Size, 0, tray);
        stage.served = CountCard.Add(stage.Node, goal, 0, 1, Colors.Yellow);
        Finish(stage);
    }

    /// <summary>What the things lie in until they are shared out.</summary>
    protected virtual Picture Tray(Color color) => ServingPlaces.Tray(color);

    /// <summary>What a friend's things lie on.</summary>
    /// <param name="index">Whose plate it is, from the left.</param>
    protected virtual Picture Plate(Vector2 size, Color color, int index) => ServingPlaces.Plate(size, color);

    /// <summary>What the table of the friends is made of; null where they have none.</summary>
    protected virtual Color? Table => Colors.Wood.Sunny(0.3f);

    /// <summary>Before the friends, or behind them where they stand on it.</summary>
    protected virtual int TableOrder => PlateOrder - 4;

    /// <summary>Whether the child can take the next things while the last ones still come to rest.</summary>
    protected virtual bool GoesOnAtOnce => false;

    /// <summary>Whether things that are dealt out are taken without a sound.</summary>
    protected virtual bool DealsInSilence => false;

    /// <summary>How much room is left between two plates.</summary>
    protected virtual float BetweenPlates => 0;

    private Node AddTray(ShareStage stage, Color color)
    {
        var tray = Tray(color);
        return stage.tray = stage.Node.Picture(tray, new(0, TrayY), order: TrayOrder).Node;
    }

    /// <summary>A plate before each of those who get something. Friends have theirs on a table.</summary>
    private void Plates(DealStage stage, Picture thing, int each, float height, Color color)
    {
        Node[] hosts = stage.hosts.Length > 0 ? stage.hosts : [.. stage.friends.Select(static friend => friend.Node)];
        var width = MathF.Min(Width / hosts.Length, 470) - BetweenPlates;
        stage.isTakenInSilence = DealsInSilence;
        stage.plates = [.. hosts.Select((host, i) =>
            FairShares.Plate.Add(stage.Node, host, each, new(host.LocalPosition.X, PlateY), width, PlateHeight, height, size => Plate(size, color, i), PlateOrder))];
        if (stage.friends.Length == 0 || Table is not { } wood)
            return;
        stage.table = new Node("table", stage.Node) { LocalPosition = new(0, TableRise, 0) };
        stage.table.AddTabletop(wood, TableOrder);
    }

    /// <summary>Friends in a queue before somewhere to go.</summary>
    /// <param name="door">Where they go with what they have got; its lower edge is on the ground.</param>
    /// <param name="side">Where that is: -1 at the left, 1 at the right, for those who always look there.</param>
    protected void Queue(QueueStage stage, IReadOnlyList<SkeletonData> friends, Picture door, float doorHeight, float height = 300, int side = -1)
    {
        stage.Node.Picture(door, new(side * DoorX, DoorY + (doorHeight / 2)), doorHeight, order: 10);
        Queue(stage, friends, height, side);
    }

    /// <summary>Friends in a queue before something that the lecture places itself, with its feet at <see cref="DoorX"/> and <see cref="DoorY"/>.</summary>
    protected void Queue(QueueStage stage, IReadOnlyList<SkeletonData> friends, float height = 300, int side = -1)
    {
        stage.exit = new(side * DoorX, DoorY);
        stage.friends = [.. InQueue(friends.Count, side).Select((at, i) => Friend(stage, friends[i], at, height, FriendOrder + friends.Count - i))];
        stage.chin = height * Chin;
        Serve(stage, side, height, new(0, height * 0.27f));
    }

    /// <summary>Friends who wait in boats or cars, one in each, and go off to the right.</summary>
    /// <param name="vehicle">Draws the one of the first, second, third friend.</param>
    /// <param name="hands">Where a load lies in it.</param>
    protected void Queue(QueueStage stage, IReadOnlyList<SkeletonData> friends, Func<int, OpenVehicle> vehicle, float size, Vector2 hands)
    {
        (stage.exit, stage.headSize) = (new(1700, 0), 1.35f);
        stage.friends = [.. InQueue(friends.Count, 1).Select((at, i) => stage.Node.Ride(vehicle(i), at, size, FriendOrder + friends.Count - i).Seat(friends[i], 0))];
        Serve(stage, 1, 300, hands);
    }

    private static IEnumerable<Vector2> InQueue(int count, int side) =>
        Enumerable.Range(0, count).Select(i => new Vector2(side * (HeadX - (i == 0 ? 0 : 70 + (i * 810 / (count - 1)))), QueueY - (i == 0 ? 10 : 0)));

    private static void Serve(QueueStage stage, int side, float height, Vector2 hands)
    {
        var count = stage.friends.Length;
        stage.hands = hands;
        stage.tableau = [.. Arrange.Row(count, (Width - 60) / count).Select(static at => at + new Vector2(0, QueueY - 210))];
        var place = new Node("first in the queue", stage.Node) { LocalPosition = new(side * HeadX, QueueY + (height / 2), 0) };
        place.Area(new(330, height + 140));
        stage.place = place.Add<DropPlace>();
    }

    /// <summary>Friends behind their plates.</summary>
    /// <param name="sunk">How much of them the table hides.</param>
    protected static SkeletonRenderer[] AtTable(StageBase stage, IReadOnlyList<SkeletonData> friends, float height = 390, float sunk = 70) =>
        Row(stage, friends, new(0, FeetY - sunk), Width / friends.Count, height);

    /// <summary>Houses, boats and the like behind their plates.</summary>
    protected static Node[] AtTable(StageBase stage, Picture host, int count, float height) =>
        [.. Arrange.Row(count, Width / count).Select(at => stage.Node.Picture(host, at + new Vector2(0, FeetY + (height / 2)), height, FriendOrder).Node)];

    /// <summary>Tells what each has got; it is only known in the end.</summary>
    private static CountCard Share(Node stage, Picture thing, int each, Color color)
    {
        var share = CountCard.Add(stage, thing, each, 1, color);
        share.Node.IsSwitchedOn = false;
        return share;
    }

    private void Finish(ShareStage stage)
    {
        stage.clear = stage.Node.Effect(Particles.Clear);
        // A queue has to move up first.
        stage.goesOnAtOnce = stage is CutStage || (GoesOnAtOnce && stage is not QueueStage);
    }

    /// <summary>A board to cut on, a little larger than what lies on it.</summary>
    private static Picture Board(Vector2 thing, Color color) => Picture.Draw($"board for {thing} {color}", thing.X + 160, thing.Y + 160, p =>
    {
        var board = Craft.Box(0, 0, thing.X + 110, thing.Y + 110, 70);
        p.Lift(board, 14);
        p.Solid(board, color, 16);
        p.Within(board, p =>
        {
            for (var y = -thing.Y / 2; y < thing.Y; y += 74)
                p.Fill(Craft.Box(0, y, thing.X + 110, 5), color.Darker(0.08f));
        });
    });
}
