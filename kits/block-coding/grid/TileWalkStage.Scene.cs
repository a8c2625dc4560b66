using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <content>What a scene puts into the stage.</content>
public abstract partial class TileWalkStage
{
    // The blocks cover all below, and the answer hangs in the middle above.
    private const float Bottom = -204, Top = 276, TopAtSide = 396, Side = -400, Width = 1400, LargestCell = 180;
    private const float FeetBelow = 0.33f;
    private const int TileOrder = 1, ArrowOrder = 8, GoalOrder = 20, PawnOrder = 30;

    private static readonly Rect s_panel = new(-730, -540, 1460, 340);

    private Roadside _side = null!;

    /// <summary>A block for each of these directions, each in its colour.</summary>
    public static IEnumerable<BlockKind> Arrows(params IReadOnlyList<Direction> directions) =>
        directions.Select(static direction => new BlockKind(direction, Arrow(direction), LookOf(direction).Color));

    /// <summary>What such a block shows.</summary>
    public static Picture Arrow(Direction direction) => Things.Button(LookOf(direction).Symbol, LookOf(direction).Color);

    /// <summary>Lays tiles where the answer leads. Everything else comes after it.</summary>
    /// <param name="look">A tile that goes on to these sides.</param>
    public void AddTiles(Func<Sides, Picture> look, params IReadOnlyList<ScriptStep> answer)
    {
        this.answer = answer;
        _way = DirectionsOf(answer);
        var other = DirectionsOf(otherAnswer);
        // There and back again.
        var way = new RoutineWay([.. _way, .. other.Reverse().Select(static direction => CodingDirectionArrowGuide.MoveDirs.First(move => move.Value == -StepOf(direction)).Key)]);
        var (columns, rows) = (way.Rows[0].Count, way.Rows.Count);
        // High ones that are narrow stand beside the answer.
        var (x, top) = rows > 3 && columns < 3 ? (Side, TopAtSide) : (0, Top);
        var cell = MathF.Min(LargestCell, MathF.Min((top - Bottom) / rows, Width / (columns + 1)));
        tileMap = PlavoTileMap.Add(Node, new(x, (top + Bottom) / 2), cell, way, look, TileOrder);
        PlavoTile[] course = [.. way.Course.Select(place => tileMap.GetTile(place)!)];
        tiles = course[..(_way.Count + 1)];
        _ways = other.Count == 0 ? [(_way, tiles)] : [(_way, tiles), (other, [.. course[_way.Count..].Reverse()])];
        _side = new(Node, [.. course.Select(static tile => tile.Node.Position.AsVector2()).Append(Beside).Select(place => Rect.Around(place + new Vector2(0, 15), new(Cell, Cell + 30))), s_panel]);
    }

    /// <summary>Friends who look on from beside the way, and are happy when somebody arrives.</summary>
    public IReadOnlyList<SkeletonRenderer> Watchers(params IReadOnlyList<SkeletonData> friends)
    {
        foreach (var friend in friends)
            _side.Invite(friend);
        return _side.Watchers;
    }

    /// <summary>Nothing else shall stand there.</summary>
    public void Keep(Rect room) => _side.Keep(room);

    /// <summary>What stands at both sides of the way, wherever there is room.</summary>
    public void Around(params IReadOnlyList<(Picture Picture, float Height)> things) => _side.Fill(things);

    /// <summary>Small things for the gaps that are left then.</summary>
    public void Strew(params IReadOnlyList<(Picture Picture, float Height)> things) => _side.Strew(things);

    /// <summary>Somebody who goes on its own feet.</summary>
    public SkeletonRenderer AddPawn(SkeletonData who)
    {
        stand = new(0, -Cell * FeetBelow);
        var figure = Node.Figure(who, default, order: PawnOrder, height: Cell * 0.95f);
        pawn = figure.Node.Add<MapWalker>();
        return figure;
    }

    /// <summary>Something that was drawn from above, with its nose to the right.</summary>
    /// <param name="vehicle">What it looks like.</param>
    /// <param name="width">Across its way, as a share of a tile.</param>
    public void AddPawn(Picture vehicle, float width = 0.7f) => pawn = Node.Picture(vehicle, default, Cell * width, PawnOrder).Node.Add<MapWalker>();

    /// <summary>What lies on the last tile.</summary>
    public void AddGoal(Picture thing) => goal = Node.Picture(thing, End, Cell * 0.7f, GoalOrder).Node;

    /// <summary>Somebody who waits beside the last tile.</summary>
    public void AddGoal(SkeletonData who)
    {
        var figure = Node.Figure(who, Beside - new Vector2(0, Cell * FeetBelow), order: GoalOrder, height: Cell);
        figure.Skeleton.ScaleX = Beside.X < End.X ? 1 : -1;
        goal = figure.Node;
    }

    private Vector2 End => tiles[^1].Node.Position.AsVector2();

    /// <summary>Behind the last tile: where somebody or something waits.</summary>
    public Vector2 Beside => End + new Vector2(_way[^1] == Direction.Left ? -Cell : Cell, 0);

    private static IReadOnlyList<Direction> DirectionsOf(IReadOnlyList<ScriptStep> script) => [.. script.WriteOut().OfType<Direction>()];

    private static (Symbol Symbol, Color Color) LookOf(Direction direction) => direction switch
    {
        Direction.Left => (Symbol.Left, Colors.Orange),
        Direction.Right => (Symbol.Right, Colors.Green),
        Direction.Up => (Symbol.Up, Colors.Blue),
        _ => (Symbol.Down, Colors.Purple),
    };
}
