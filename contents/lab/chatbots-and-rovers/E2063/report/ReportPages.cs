namespace Tovana.Contents.Exp.E2063;

/// <summary>Fills the pages of the report: when guests come, on which day, and how many cakes are baked for each.</summary>
internal static class ReportPages
{
    /// <summary>What is written on the bars.</summary>
    public const int OverBars = 60;

    /// <summary>Where films are shown on a page, below its wide graph or beside its tall one, and where these have moved then.</summary>
    public static readonly Rect BelowGraph = Rect.Around(new(0, -191), new(760, 428)), BesideGraph = Rect.Around(new(168, -90), new(784, 441));
    public static readonly Vector2 AboveFilm = new(0, 235), BesideFilm = new(-415, 0);

    private const int ReportOrder = 40, OnPages = 46, Speaker = 80;
    private const float CountSize = 170;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple, Colors.Pink];
    private static readonly string[] s_days = ["M", "T", "W", "T", "F", "S", "S"];

    public static void Fill(E2063_Stage2 stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Cafe.Tables.AddTo(node);
        var report = stage.report = TabReport.Add(node, new(0, -90), ReportOrder, (Pictures.Get("sunrise"), Colors.Orange), (Pictures.Get("calendar"), Colors.Blue), (CafeCakes.Strawberry, Colors.Pink));
        stage.report.tabSound = E2063_SoundKey.c0162_02_maptile_02;
        stage.times = Graph.Add(report.Pages[0], new(20, 36), new(Cell: 108, Lies: true), [new(Pictures.Get("sunrise"), Colors.Orange, 8), new(Pictures.Get("sun"), Colors.Yellow, 5)], OnPages);
        stage.days = Graph.Add(report.Pages[1], new(20, 10), new(Cell: 56), Week(3, 2, 4, 3, 5, 8, 7), OnPages);
        stage.cakes = Graph.Add(report.Pages[2], new(-150, 10), new(Cells: 10, Cell: 46, HasNumbers: true), Week(4, 3, 5, 4, 6, 10, 8), OnPages);
        stage.countClick = [.. new[] { 10, 5, 2 }.Zip(Game.Current.Random.Shuffle(new[] { 205f, 10, -185 }), (count, y) =>
        {
            var card = report.Pages[2].Picture(Things.Card($"{count}", Colors.Purple, CountSize, CountSize), new(310, y), order: OnPages).Node;
            card.Area(new(CountSize));
            return card;
        })];
        stage.window = SpeakerWindow.Add(report.Node, Cafe.Robot, Color.Rgb(0xCDE7F7), new(-620, -330), 200, Speaker);
        stage.talkAnim = stage.window.Find<SkeletonRenderer>()!;
    }

    private static GraphKind[] Week(params IEnumerable<int> counts) => [.. counts.Select(static (count, i) => new GraphKind(Things.Tile(s_days[i], s_colors[i]), s_colors[i], count))];
}
