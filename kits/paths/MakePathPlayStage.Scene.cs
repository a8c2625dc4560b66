namespace Tovana.Modules.MakePath;

/// <content>Puts the map into the scene, who goes there, and what stands around it.</content>
public partial class MakePathPlayStage
{
    /// <summary>How far below the middle of its cell somebody stands.</summary>
    private const float Feet = 46;

    private static readonly Rect s_tray = new(-660, -540, 1320, 225);

    /// <summary>Puts the map of a way into the stage, and its pieces onto a tray. Pawn and goal come after it.</summary>
    /// <param name="old">The road that is there already: it comes from the left edge of the screen, and goes on to the right one.</param>
    /// <param name="size">How much larger the map is than usual, where the way is short enough. Whoever goes there needs to be larger, too.</param>
    public void Road(Way way, Paving paving, Paving? old = null, float size = 1)
    {
        _map = RoadMap.Add(Node, way, paving, old, size);
        _tray = RoadTray.Add(Node, paving, [.. way.Pieces, .. way.Strays]);
        _map.Pieces = [.. _tray.Node.FindAll<RoadPiece>()];
        _side = new(Node, [.. _map.Room, s_tray]);
    }

    /// <summary>Friends who stand beside the road, and are glad when somebody arrives.</summary>
    public void Watchers(params IReadOnlyList<SkeletonData> friends)
    {
        foreach (var friend in friends)
            _side.Invite(friend);
    }

    /// <summary>What stands in all room that is left: large things first, then small ones for the gaps between.</summary>
    public void Around(params IReadOnlyList<(Picture Picture, float Height)> things) => _side.Fill(things);

    /// <summary>Somebody who goes on its own feet.</summary>
    public void Pawn(SkeletonData who, float height = 150) => Pawn<MakePathBasePawnController>(who, height);

    public void Pawn<T>(SkeletonData who, float height = 150) where T : MakePathBasePawnController, new()
    {
        var figure = Node.Figure(who, default, order: Order, height: height);
        figure.Node.Area(new(130), new(0, height / 2));
        SetPawn<T>(figure.Node, own => (own.figure, own.stand) = (figure, new(0, -Feet * _map.Size)));
    }

    /// <summary>Something that was drawn from above, with its nose to the right.</summary>
    public void Pawn(Picture vehicle, float height = 100) => Pawn<MakePathBasePawnController>(vehicle, height);

    public void Pawn<T>(Picture vehicle, float height = 100) where T : MakePathBasePawnController, new()
    {
        var node = Node.Picture(vehicle, default, height, Order).Node;
        node.Area(new(130));
        SetPawn<T>(node, static _ => { });
    }

    public void Goal(Picture thing, float height = 110) => goal = Node.Picture(thing, new(_map.Goal.X, _map.Goal.Y), height, Order - 5).Node.Add<MakePathBaseGoalObject>();

    /// <summary>Somebody who stays when the other one comes, and is glad.</summary>
    /// <param name="isBeside">Whether it stands beside the road.</param>
    public void Goal(SkeletonData who, float height = 150, bool isBeside = false) => Goal<MakePathBaseGoalObject>(who, height, isBeside);

    public void Goal<T>(SkeletonData who, float height = 150, bool isBeside = false) where T : MakePathBaseGoalObject, new()
    {
        var figure = Node.Figure(who, new(_map.Goal.X, _map.Goal.Y + ((isBeside ? 58 : -Feet) * _map.Size)), order: Order - 5, height: height);
        goal = figure.Node.Add<T>(own => (own.figure, own.stays, own.isBeside) = (figure, true, isBeside));
    }

    /// <summary>Something of a lecture's own that waits at the end, and needs so much room above the middle of its cell.</summary>
    public T Goal<T>(Node thing, Vector2 size) where T : MakePathBaseGoalObject, new()
    {
        thing.Position = _map.Goal;
        Keep(new(_map.Goal.X - (size.X / 2), _map.Goal.Y - (RoadMap.Cell / 2), size.X, size.Y));
        var own = thing.Add<T>();
        goal = own;
        return own;
    }

    /// <summary>Nothing else shall stand there, beside the road.</summary>
    public void Keep(Rect room) => _side.Keep(room);

    /// <summary>The friend who comes up from below when a road is done.</summary>
    public void Guide(SkeletonData friend)
    {
        var figure = Node.Figure(friend, new(-540, -520), 1.2f, order: 600);
        guide = figure.Node.Add<ProgrammingGuide>(own => own.figure = figure);
    }

    private void SetPawn<T>(Node node, Action<T> build) where T : MakePathBasePawnController, new()
    {
        var walker = node.Add<MapWalker>();
        pawn = node.Add<T>(own =>
        {
            own.walker = walker;
            build(own);
        });
    }
}
