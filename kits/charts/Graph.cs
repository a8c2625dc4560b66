namespace Tovana.Modules.Charts;

/// <summary>A board on which things are counted: a bar for each kind, and a cell for each thing.</summary>
public sealed class Graph : Component
{
    private const float Margin = 26, LineWidth = 6;

    /// <summary>In the order of their kinds: from the left, or from above.</summary>
    public IReadOnlyList<GraphBar> Bars { get; private set; } = [];

    /// <summary>The bar of which there are most.</summary>
    public GraphBar Longest => Bars.MaxBy(static bar => bar.Kind.Room)!;

    /// <summary>The bar of which there are fewest.</summary>
    public GraphBar Shortest => Bars.MinBy(static bar => bar.Kind.Room)!;

    /// <summary>Adds an empty graph, held by its middle.</summary>
    public static Graph Add(Node parent, Vector2 at, GraphLook look, IReadOnlyList<GraphKind> kinds, int order = 10)
    {
        var longest = Math.Max(look.Cells, kinds.Max(static kind => kind.Room));
        var size = SizeOf(look, kinds.Count, longest);
        var board = parent.Picture(Board(size), at, size.Y, order);
        var graph = board.Node;
        // The foot of the middle bar; numbers stand to the left of the bars, or below them.
        var length = longest * look.Cell;
        var foot = (look.Along * (look.Icon - length - look.LastNumber) / 2) - (look.Across * (look.Lies ? look.Scale : -look.Scale) / 2);
        // The icons are no part of what is counted.
        var line = look.Size(LineWidth, kinds.Count * look.Pitch);
        graph.Picture(Line(line), foot - (look.Along * LineWidth / 2), line.Y, order + 1);
        // A bar ends at its number.
        for (var i = 0; look.HasNumbers && i <= longest; i++)
        {
            var beside = look.Across * (look.Lies ? 1 : -1) * ((kinds.Count * look.Pitch) + look.Scale) / 2;
            graph.Words($"{i}", foot + (look.Along * i * look.Cell) + beside, look.Cell * 0.62f, Colors.Ink, order + 1);
        }
        return graph.Add<Graph>(own => own.Bars =
        [
            .. kinds.Select((kind, i) => GraphBar.Add(graph, kind, look, look.Cells > 0 ? longest : kind.Room,
                foot + (look.Across * (i - ((kinds.Count - 1) / 2f)) * look.Pitch), order + 1)),
        ]);
    }

    /// <summary>How large the board of such a graph is.</summary>
    public static Vector2 SizeOf(GraphLook look, int kinds, int cells) =>
        look.Size((cells * look.Cell) + look.Icon + look.LastNumber, (kinds * look.Pitch) + look.Scale) + new Vector2(2 * Margin);

    /// <summary>All bars rise together.</summary>
    public Task Rise(float seconds = 2) => Task.WhenAll(Bars.Select(bar => bar.Rise(seconds)));

    /// <summary>The same with all that belongs in them.</summary>
    public Task Grow(float seconds)
    {
        foreach (var bar in Bars)
            bar.FillAll();
        return Rise(seconds);
    }

    /// <summary>Somebody talks about it again.</summary>
    public void Swell()
    {
        foreach (var bar in Bars)
            bar.Node.Pulse();
    }

    private static Picture Line(Vector2 size) => Picture.Draw($"line {size}", size.X, size.Y, p => p.Fill(Craft.Box(0, 0, size.X, size.Y, LineWidth / 2), Colors.Wood));

    private static Picture Board(Vector2 size) => Picture.Draw($"graph {size}", size.X, size.Y, p =>
    {
        p.Solid(Craft.Box(0, 0, size.X, size.Y, 34), Colors.Wood.Sunny(0.25f), 10);
        p.Fill(Craft.Box(0, 2, size.X - 28, size.Y - 30, 22), Color.Rgb(0xFFFDF6));
    });
}
