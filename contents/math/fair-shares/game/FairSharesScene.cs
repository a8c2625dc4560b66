using Tovana.Modules.Cutting;

namespace Tovana.Contents.Math.FairShares;

/// <summary>
/// A lecture on sharing: one thing is cut for so many friends, many things are dealt out to them, and groups of as many things are counted.
/// Whoever derives from it says where all that happens, and with whom and what.
/// </summary>
public abstract class FairSharesScene : Lecture
{
    /// <summary>As much as the narrowest screen shows.</summary>
    private const float Width = 1400;

    private const float PlateY = -158, PlateHeight = 150, FeetY = -95;

    private const int FriendOrder = 20, PlateOrder = 40, TrayOrder = 60;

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
        stage.Node.Figure(friend, feet, height / friend.Bounds.Height, order);

    /// <summary>Places the thing to cut, and where its pieces lie afterwards.</summary>
    /// <param name="small">How large the pieces are then.</param>
    protected void Cut(CutStage stage, Cuttable thing, CutPlan plan, Picture tool, float toolSize = 1, float small = 0.5f, Vector2 board = default)
    {
        var ground = Board(thing.Outline.Bounds.Size);
        stage.board = stage.Node.Picture(ground, new(0, -10), ground.Size.Y, order: 25).Node;
        stage.whole = CutPicture.Add(stage.Node, thing, plan, new(0, -10), tool, toolSize, order: 30);
        stage.pieceSize = small;
        stage.homes = [.. stage.whole.Parts.Select(part => (new Vector2(part.LocalPosition.X, part.LocalPosition.Y) * small * 1.3f) + board)];
        stage.count = CountCard.Add(stage.Node, thing.Picture, 1, 0, Colors.Yellow);
        foreach (var part in stage.whole.Parts)
            part.Area(part.Get<SpriteRenderer>()!.LocalBounds.Size);
        Finish(stage);
    }

    /// <summary>Groups of things for friends who have a plate each.</summary>
    protected void Deal(DealGroupsStage stage, Picture thing, int each, Color tray, Color plate)
    {
        stage.pile = Pile.Add(stage.Node, thing, Size, each, tray, TrayOrder);
        Plates(stage, thing, each, stage.pile.Groups[0].Items[0].Get<SpriteRenderer>()!.LocalBounds.Height, plate);
        var table = new Node("table", stage.Node) { LocalPosition = new(0, PlateY + 120, 0) };
        table.Area(new(Width, PlateHeight + 340));
        stage.table = table.Add<DropPlace>(place => (place.Room, place.Spot) = (each, null));
        stage.total = CountCard.Add(stage.Node, thing, Size * each, 0, tray);
        Finish(stage);
    }

    /// <summary>Groups of things to be taken away and counted.</summary>
    /// <param name="goal">Who is served, for its card.</param>
    protected void Count(GroupsStage stage, Picture thing, int groups, Picture goal, Color tray, bool inHalves = false)
    {
        stage.pile = Pile.Add(stage.Node, thing, Size, groups, tray, TrayOrder, inHalves);
        stage.left = CountCard.Add(stage.Node, thing, groups * Size, 0, tray);
        stage.served = CountCard.Add(stage.Node, goal, 0, 1, Colors.Yellow);
        Finish(stage);
    }

    /// <summary>A plate before each friend.</summary>
    protected static void Plates(DealStage stage, Picture thing, int each, float height, Color color)
    {
        var width = Width / stage.friends.Length;
        stage.plates = [.. stage.friends.Select((friend, i) =>
            Plate.Add(stage.Node, friend, each, new(friend.Node.LocalPosition.X, PlateY), width, PlateHeight, height, color, PlateOrder))];
    }

    /// <summary>Friends in a queue before somewhere to go. The first one is at the left.</summary>
    /// <param name="door">Where they go with what they have got; its lower edge is on the ground.</param>
    protected void Queue(QueueStage stage, IReadOnlyList<SkeletonData> friends, Picture door, float doorHeight, float height = 300)
    {
        const float Ground = -205, DoorX = -550, HeadX = -235, Apart = 810;
        stage.Node.Picture(door, new(DoorX, Ground + 20 + (doorHeight / 2)), doorHeight, order: 10);
        stage.friends = [.. friends.Select((friend, i) => Friend(stage, friend, new(HeadX + (i == 0 ? 0 : 70) + (i * Apart / (friends.Count - 1)), Ground + (i == 0 ? -10 : 0)), height, FriendOrder + friends.Count - i))];
        (stage.exit, stage.hands) = (new(DoorX, Ground + 20), new(0, height * 0.36f));
        stage.tableau = [.. Arrange.Row(friends.Count, (Width - 60) / friends.Count).Select(static at => at + new Vector2(0, Ground - 210))];
        var place = new Node("first in the queue", stage.Node) { LocalPosition = new(HeadX, Ground + (height / 2), 0) };
        place.Area(new(330, height + 140));
        stage.place = place.Add<DropPlace>();
    }

    /// <summary>Friends behind their plates.</summary>
    protected static SkeletonRenderer[] AtTable(StageBase stage, IReadOnlyList<SkeletonData> friends, float height = 390) =>
        Row(stage, friends, new(0, FeetY), Width / friends.Count, height);

    private static void Finish(ShareStage stage) => stage.clear = stage.Node.Effect(Particles.Clear);

    /// <summary>A board of light wood, a little larger than what lies on it.</summary>
    private static Picture Board(Vector2 thing) => Picture.Draw($"board for {thing}", thing.X + 160, thing.Y + 160, p =>
    {
        var board = Craft.Box(0, 0, thing.X + 110, thing.Y + 110, 70);
        p.Lift(board, 14);
        p.Solid(board, Colors.Wood.Sunny(0.35f), 16);
        p.Within(board, p =>
        {
            for (var y = -thing.Y / 2; y < thing.Y; y += 74)
                p.Fill(Craft.Box(0, y, thing.X + 110, 5), Colors.Wood.Sunny(0.15f));
        });
    });
}
