namespace Tovana.Modules.Islands;

/// <summary>A number line of islands.</summary>
public sealed class IslandRow : Component
{
    /// <summary>From one island to the next.</summary>
    public const float Apart = 330;

    private const float Size = 0.72f;
    private const int LookStep = 5;

    private readonly Dictionary<int, Island> _islands = [];

    /// <summary>The island with this number.</summary>
    public Island this[int number] => _islands[number];

    public IEnumerable<Island> Islands => _islands.Values;

    public int First { get; private set; }

    public int Last => First + _islands.Count - 1;

    /// <param name="at">Where the first island lies.</param>
    /// <param name="bare">The islands on which nothing stands, so that there is room for something else.</param>
    public static IslandRow Add(Node parent, int first, int last, Vector2 at, IReadOnlyCollection<int>? bare = null, bool isInSky = false, int order = 10)
    {
        var row = new Node("islands", parent) { LocalPosition = new(at, 0) }.Add<IslandRow>();
        row.First = first;
        for (var number = first; number <= last; number++)
        {
            var look = bare?.Contains(number) == true ? Things.BareIsland : number * LookStep;
            row._islands[number] = row.Node.Island(number, new((number - first) * Apart, 0), look, Size, order, isInSky);
        }
        return row;
    }

    /// <summary>Puts a picture on an island, before whatever hides its number.</summary>
    public Node Put(Picture picture, int number, float height) => this[number].Node.Picture(picture, new(-36, 10 + (height / 2)), height, order: 60).Node;

    /// <summary>Lets somebody hop from island to island, beginning with the first.</summary>
    public HopLine HopsOf(IslandHero hero) => Node.Add<HopLine>(line =>
    {
        line.Hopper = hero.Node;
        line.Places = [.. Islands.Select(island => island.Node.LocalPosition + island.Landing.LocalPosition).Select(static place => new Vector2(place.X, place.Y))];
    });
}
