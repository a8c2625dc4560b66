namespace Tovana.Modules.Islands;

/// <summary>A number line of islands.</summary>
public sealed class IslandRow : Component
{
    /// <summary>From one island to the next.</summary>
    public const float Apart = 330;

    private const int LookStep = 5;

    private readonly List<Island> _islands = [];
    private Color? _hops;

    public IReadOnlyList<Island> Islands => _islands;

    public int First { get; private set; }

    /// <summary>How much the numbers grow from island to island.</summary>
    public int Step { get; private set; }

    public int Last => NumberOf(_islands.Count - 1);

    /// <summary>The island with this number.</summary>
    public Island this[int number] => _islands[PlaceOf(number)];

    /// <param name="at">Where the first island lies.</param>
    /// <param name="bare">The islands on which nothing stands, so that there is room for something else.</param>
    public static IslandRow Add(Node parent, int first, int last, Vector2 at, IReadOnlyCollection<int>? bare = null, bool isInSky = false) =>
        Add(parent, first, last, new(number => (bare?.Contains(number) == true ? Things.BareIsland : number * LookStep) is var look && isInSky ? Things.SkyIsland(look) : Things.Island(look)), at);

    /// <param name="at">Where the first number lies.</param>
    public static IslandRow Add(Node parent, int first, int last, RowLook look, Vector2 at, int step = 1)
    {
        var row = new Node("islands", parent) { LocalPosition = new(at, 0) }.Add<IslandRow>();
        (row.First, row.Step, row._hops) = (first, step, look.Hops);
        for (var number = first; number <= last; number += step)
        {
            var island = row.Node.Island(number, new(row._islands.Count * look.Apart, 0), look.Ground(number), look.Size, order: 10);
            if (look.Landing is { } landing)
                island.Landing.LocalPosition = new(landing, 0);
            row._islands.Add(island);
        }
        return row;
    }

    /// <summary>The number of an island, counted from 0.</summary>
    public int NumberOf(int place) => First + (place * Step);

    /// <summary>Which island has a number, counted from 0.</summary>
    public int PlaceOf(int number) => (number - First) / Step;

    /// <summary>Puts a picture on an island, before whatever hides its number.</summary>
    public Node Put(Picture picture, int number, float height) => this[number].Node.Picture(picture, new(-36, 10 + (height / 2)), height, order: 60).Node;

    /// <summary>Takes all numbers away but these.</summary>
    public void ShowOnly(params IReadOnlyCollection<int> numbers)
    {
        foreach (var (place, island) in _islands.Index())
            island.Number.Show(numbers.Contains(NumberOf(place)) ? $"{NumberOf(place)}" : "");
    }

    /// <summary>Lets somebody hop from island to island, beginning with the first.</summary>
    public HopLine HopsOf(IslandHero hero) => Node.Add<HopLine>(line =>
    {
        (line.Hopper, line.Color) = (hero.Node, _hops ?? line.Color);
        line.Places = [.. Islands.Select(static island => island.Node.LocalPosition + island.Landing.LocalPosition).Select(static place => new Vector2(place.X, place.Y))];
    });
}
