namespace Tovana.Modules.Islands;

/// <summary>A number line of islands.</summary>
public sealed class IslandRow : Component
{
    /// <summary>From one island to the next.</summary>
    public const float Apart = 330;

    private const float Size = 0.72f;
    private const int LookStep = 5;

    private readonly List<Island> _islands = [];

    public IReadOnlyList<Island> Islands => _islands;

    public int First { get; private set; }

    /// <summary>How much the numbers grow from island to island.</summary>
    public int Step { get; private set; }

    public int Last => NumberOf(_islands.Count - 1);

    /// <summary>The island with this number.</summary>
    public Island this[int number] => _islands[(number - First) / Step];

    /// <param name="at">Where the first island lies.</param>
    /// <param name="bare">The islands on which nothing stands, so that there is room for something else.</param>
    public static IslandRow Add(Node parent, int first, int last, Vector2 at, IReadOnlyCollection<int>? bare = null, bool isInSky = false) =>
        Add(parent, first, last, step: 1, at, number => (bare?.Contains(number) == true ? Things.BareIsland : number * LookStep) is var look && isInSky ? Things.SkyIsland(look) : Things.Island(look));

    /// <param name="ground">What each number lies on.</param>
    public static IslandRow Add(Node parent, int first, int last, int step, Vector2 at, Func<int, Picture> ground)
    {
        var row = new Node("islands", parent) { LocalPosition = new(at, 0) }.Add<IslandRow>();
        (row.First, row.Step) = (first, step);
        for (var number = first; number <= last; number += step)
            row._islands.Add(row.Node.Island(number, new(row._islands.Count * Apart, 0), ground(number), Size, order: 10));
        return row;
    }

    /// <summary>The number of an island, counted from 0.</summary>
    public int NumberOf(int place) => First + (place * Step);

    /// <summary>Puts a picture on an island, before whatever hides its number.</summary>
    public Node Put(Picture picture, int number, float height) => this[number].Node.Picture(picture, new(-36, 10 + (height / 2)), height, order: 60).Node;

    /// <summary>Lets somebody hop from island to island, beginning with the first.</summary>
    public HopLine HopsOf(IslandHero hero) => Node.Add<HopLine>(line =>
    {
        line.Hopper = hero.Node;
        line.Places = [.. Islands.Select(static island => island.Node.LocalPosition + island.Landing.LocalPosition).Select(static place => new Vector2(place.X, place.Y))];
    });
}
