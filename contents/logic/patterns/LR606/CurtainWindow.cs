namespace Tovana.Contents.Logic.LR606;

/// <summary>A window in a wall, with a curtain before what is to be seen in it, and a sill on which something can lie.</summary>
public sealed class CurtainWindow : Component
{
    public const float Width = 400, Height = 360;

    private const float OpenSeconds = 1.33f, Folded = 0.16f, Sill = 36;

    private readonly List<Node> _halves = [];

    /// <summary>Where things stand behind the curtain, and where on the sill before it.</summary>
    public static Vector2 Floor { get; } = new(34, -Height / 2);
    public static Vector2 OnSill { get; } = new(-144, (-Height / 2) - 12);

    public static CurtainWindow Add(Node parent, Vector2 at, Color color)
    {
        var window = new Node("window", parent) { LocalPosition = new(at, 0) }.Add<CurtainWindow>();
        window.Node.Picture(s_room, default, Height, order: 10);
        foreach (var side in new[] { -1, 1 })
        {
            // Each half is gathered towards its outer edge.
            var half = new Node("half", window.Node) { LocalPosition = new(side * Width / 2, 0, 0) };
            half.Picture(Cloth(color), new(-side * Width / 4, 0), Height, order: 30);
            window._halves.Add(half);
        }
        window.Node.Picture(Frame(color), default, Height + 110, order: 31);
        return window;
    }

    public async Task Open() =>
        await Tween.Between(1, Folded, OpenSeconds, share => _halves.ForEach(half => half.LocalScale = new(share, 1, 1))).On(Node).Ease(Ease.InOutQuad).Finished(Lifetime.Token);

    private static readonly Picture s_room = Picture.Draw("room behind the curtain", Width, Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height), Paint.Linear(new(0, Height / 2), new(0, -Height / 2), Color.Rgb(0xFFF1C9), Color.Rgb(0xFFDB9E)));
        p.Fill(Shape.Circle(new(30, 10), 150), Color.White.WithAlpha(0.35f));
        p.Fill(Craft.Box(0, (-Height / 2) + 26, Width, 52), Color.Rgb(0xC98A55));
    });

    private static Picture Cloth(Color color) => Picture.Draw($"half a curtain {color}", Width / 2, Height, p =>
    {
        const int Folds = 6;
        for (var i = 0; i < Folds; i++)
            p.Fill(Craft.Box((-Width / 4) + ((i + 0.5f) * Width / 2 / Folds), 0, (Width / 2 / Folds) + 1, Height), i % 2 == 0 ? color : color.Darker(0.13f));
    });

    private static Picture Frame(Color color) => Picture.Draw($"frame of a window {color}", Width + 90, Height + 110, p =>
    {
        var opening = Craft.Box(0, 0, Width, Height);
        p.Fill(Craft.Box(0, 0, Width + 44, Height + 44, 22).Cut(opening), Colors.Cream.Darker(0.06f));
        p.Stroke(opening, color.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, (-Height / 2) - (Sill / 2), Width + 84, Sill, 14), Colors.Wood, 10);
    });
}
