namespace Tovana.Contents.Math.MM644;

/// <summary>The box of parts: a tab for each animal, and behind it all of its parts, which stay where they are.</summary>
public sealed class MM644_TabTotal : Component
{
    private const float Step = 155, TabX = 320, Pulled = 22;

    /// <summary>The first tab lies below the button in the corner of the screen.</summary>
    private const float TabStep = 164, FirstTab = 290;
    private const int Order = 30;

    /// <summary>The largest parts come first, and the numbers lie as they do on a telephone.</summary>
    private static readonly ClockPart?[] s_cells =
        [ClockPart.Frame, ClockPart.Face, ClockPart.Strap, ClockPart.HourHand, null, ClockPart.MinuteHand, .. Enumerable.Range(0, 12).Select(static i => (ClockPart?)(ClockPart.One + i))];

    private readonly List<Node> _pages = [];

    /// <summary>The tabs, in the order of the animals.</summary>
    public IReadOnlyList<Node> Tabs { get; private set; } = [];

    public IReadOnlyList<MM644_Object> Parts { get; private set; } = [];

    public static MM644_TabTotal Add(Node parent, Vector2 at)
    {
        var node = new Node("box of parts", parent) { LocalPosition = new(at, 0) };
        var box = node.Add<MM644_TabTotal>();
        var animals = Enum.GetValues<ClockAnimal>();
        box.Tabs = [.. animals.Select((animal, i) =>
        {
            var tab = new Node($"tab {animal}", node) { LocalPosition = new(TabX, FirstTab - (i * TabStep), 0) };
            tab.Picture(Tab(animal), default, TabStep, Order);
            tab.Area(new(140, TabStep - 10));
            return tab;
        })];
        box.Parts = [.. animals.SelectMany(animal =>
        {
            var page = new Node($"parts of the {animal}", node);
            box._pages.Add(page);
            page.Picture(Page(animal), default, order: Order + 1);
            return Arrange.Rows(s_cells.Length, s_cells.Length / 3, new(Step)).Zip(s_cells)
                .Where(static cell => cell.Second is not null)
                .Select(cell => MM644_Object.Add(page, cell.First, cell.Second!.Value, animal, Order + 2));
        })];
        box.ChangeTab(ClockAnimal.Cat);
        return box;
    }

    /// <summary>Shows the parts of another animal.</summary>
    public void ChangeTab(ClockAnimal animal)
    {
        foreach (var (i, page) in _pages.Index())
        {
            page.IsSwitchedOn = i == (int)animal;
            Tabs[i].LocalPosition = new(TabX + (page.IsSwitchedOn ? Pulled : 0), Tabs[i].LocalPosition.Y, 0);
        }
    }

    private static Picture Page(ClockAnimal animal) => Picture.Draw($"page of the {animal}", 500, 960, p =>
    {
        var (style, sheet) = (ClockStyle.Of(animal), Craft.Box(0, 0, 480, 940, 40));
        p.Lift(sheet);
        p.Solid(sheet, style.FurColor, 12);
        p.Fill(Craft.Box(0, 4, 452, 908, 28), Color.Lerp(style.PaleColor, Color.White, 0.4f));
    });

    /// <summary>The animal looks out of its tab.</summary>
    private static Picture Tab(ClockAnimal animal) => Picture.Draw($"tab of the {animal}", 190, 190, p =>
    {
        p.Solid(Craft.Box(0, 0, 176, 174, 34), ClockStyle.Of(animal).FurColor, 10);
        p.Fill(Craft.Box(0, 4, 150, 144, 24), Color.White.WithAlpha(0.85f));
        foreach (var part in new[] { ClockPictures.Of(ClockPart.Face, animal), ClockPictures.Of(ClockPart.Frame, animal), ClockPictures.CapOf(animal) })
            p.Draw(part, Rect.Around(new(0, 0), part.Size * 0.152f));
    });
}
