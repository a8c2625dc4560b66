namespace Tovana.Contents.Math.MN649;

/// <summary>Three screens one above the other: the number where the child is, and between question marks what is less and what is more.</summary>
public sealed class MN649_UIController : Component
{
    private const float ScreenSize = 156, ScreensApart = 172, NumberHeight = 66, BesideGoal = -185, MoveSeconds = 1;

    private readonly List<Numeral> _numbers = [];

    /// <summary>From less to more.</summary>
    public IReadOnlyList<Node> Screens { get; private set; } = [];

    /// <summary>Those with a question mark.</summary>
    public IReadOnlyList<Node> Questions => [Screens[0], Screens[2]];

    public static MN649_UIController Add(Node stage)
    {
        var panel = new Node("panel", stage).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(130, -70))).Node;
        panel.Picture(s_panel, default, order: 32);
        var controller = panel.Add<MN649_UIController>();
        controller.Screens = [.. new[] { ("less", 1), ("here", 0), ("more", -1) }.Select(screen => controller.AddScreen(screen.Item1, screen.Item2))];
        return controller;
    }

    /// <summary>Shows where the child is, and asks for the neighbours.</summary>
    public void Show(int here)
    {
        _numbers[0].Ask();
        _numbers[1].Show(here);
        _numbers[2].Ask();
    }

    /// <summary>The question marks are answered, and the panel comes beside the goal.</summary>
    public void ShowNeighbours(int less, int more)
    {
        _numbers[0].Show(less);
        _numbers[2].Show(more);
        var edge = Node.Get<AtEdge>()!;
        var halfWidth = Backdrop.Height * Game.Screen.MainCamera!.Aspect / 2;
        Tween.Value(() => edge.Distance.X, x => edge.Distance = edge.Distance with { X = x }, halfWidth + BesideGoal, MoveSeconds).Ease(Ease.InOutQuad).On(edge);
    }

    /// <summary>Shows a number above (-1), in the middle (0) or below (1).</summary>
    public void Show(int number, int way)
    {
        _numbers[way + 1].Show(number);
        Screens[way + 1].Pulse(1.2f);
    }

    /// <summary>Whoever taps the planet where it is sees that the question marks are what counts.</summary>
    public void PointOut()
    {
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_click);
        foreach (var screen in Questions)
            screen.Pulse(1.15f);
    }

    private Node AddScreen(string name, int place)
    {
        var screen = new Node(name, Node) { LocalPosition = new(0, place * ScreensApart, 0) };
        screen.Picture(place == 0 ? s_here : s_asked, default, ScreenSize, order: 33);
        screen.Area(new(ScreenSize));
        _numbers.Add(screen.Numeral("?", default, NumberHeight, Colors.Ink, order: 34));
        return screen;
    }

    private static readonly Picture s_here = Screen(Colors.Yellow), s_asked = Screen(Color.Rgb(0x9FE3F5));

    private static Picture Screen(Color color) => Picture.Draw($"screen in {color}", ScreenSize, ScreenSize, p =>
    {
        p.Fill(Shape.Circle(76), color.Darker(0.25f));
        p.Fill(Shape.Circle(66), color.Lighter(0.35f));
    });

    private static readonly Picture s_panel = Picture.Draw("panel of a rocket", 200, 560, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(196, 552)), 90), Color.Rgb(0x6A61B8));
        p.Fill(Shape.Box(Rect.Around(default, new(176, 532)), 80), Color.Rgb(0x8C84DA));
    });
}
