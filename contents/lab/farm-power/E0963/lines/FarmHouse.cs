namespace Tovana.Contents.Exp.E0963;

/// <summary>A dark house. When it gets electricity its window shines, and one sees who lives there.</summary>
public sealed class FarmHouse : Component
{
    private const float Width = 300, Height = 290, PopSeconds = 0.35f;

    private static readonly Vector2 s_window = new(0, -30);

    private Node _dark = null!, _light = null!;
    private SkeletonRenderer _owner = null!;

    /// <param name="at">Its middle.</param>
    public static FarmHouse Add(Node parent, Vector2 at, Color wall, Color roof, SkeletonData owner, int order)
    {
        var node = new Node("house", parent) { LocalPosition = new(at, 0) };
        node.Picture(House(wall, roof), default, order: order);
        var inside = new Node("room", node) { LocalPosition = new(s_window, 0) };
        inside.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order + 1));
        var (lit, dark) = (Pane(Color.Rgb(0xFFE68A)), Pane(Color.Rgb(0x3F4A6B)));
        inside.Picture(lit, default);
        inside.Add<SpriteMask>(mask => mask.Sprite = new Sprite(lit));
        return node.Add<FarmHouse>(house =>
        {
            house._owner = inside.Figure(owner, new(0, -150), order: 1, height: 200);
            house._owner.Masking = Masking.Inside;
            house._dark = inside.Picture(dark, default, order: 5).Node;
            house._light = node.Picture(Glow, s_window, order: order - 1).Node;
        });
    }

    public void LightUp()
    {
        _dark.IsSwitchedOn = false;
        _light.IsSwitchedOn = true;
        _light.PopUp(PopSeconds);
        Node.PunchScale(new Vector2(0.06f, 0.1f));
        _owner.State.Set(0, "cheer", loop: true);
    }

    protected override void OnCreate() => _light.IsSwitchedOn = false;

    private static Picture Glow { get; } = Picture.Draw("light around a house", 620, 620, static p =>
        p.Fill(Shape.Circle(310), Paint.Radial(default, 310, Color.Rgb(0xFFE68A, 0.75f), Color.Rgb(0xFFE68A, 0.25f), Color.Rgb(0xFFE68A, 0))));

    private static Picture Pane(Color color) => Picture.Draw($"window {color}", 130, 110, p => p.Fill(Craft.Box(0, 0, 130, 110, 16), color));

    private static Picture House(Color wall, Color roof) => Picture.Draw($"farm house {roof}", Width, Height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -128), new(290, 30))), Color.Rgb(0x14213A).WithAlpha(0.35f));
        p.Solid(Craft.Box(82, 96, 36, 70, 6), roof.Darker(0.2f), 0);
        p.Solid(Craft.Box(0, -46, 220, 168, 10), wall, 12);
        p.Solid(Shape.Rounded(10, new(-138, 30), new(-78, 112), new(78, 112), new(138, 30)), roof, 12);
        p.Fill(Craft.Box(s_window.X, s_window.Y, 150, 130, 22), Color.White);
        p.Solid(Craft.Box(s_window.X, s_window.Y - 72, 170, 18, 8), roof.Lighter(0.2f), 5);
    });
}
