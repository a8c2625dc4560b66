namespace Tovana.Modules.Common.Sequences;

/// <summary>Two halves of a large gate before the whole picture. Shut, they hide how one stage gives way to the next.</summary>
public sealed class SlidingDoor : Component
{
    private const float Width = 1210, Height = 1090, Seconds = 1, Window = 130;
    private const int Order = 900;

    private readonly List<Node> _halves = [];

    public static SlidingDoor Add(Node parent, Color color)
    {
        var door = new Node("sliding door", parent).Add<SlidingDoor>();
        foreach (var side in new[] { -1, 1 })
            door._halves.Add(door.Node.Picture(Draw(color, side), new(side * Width / 2, 0), Height, Order).Node);
        return door;
    }

    public Task Open() => Slide(1.5f);

    public Task Close() => Slide(0.5f);

    private Task Slide(float share)
    {
        _halves[0].MoveXTo(-Width * share, Seconds).Ease(Ease.InOutQuad);
        return _halves[1].MoveXTo(Width * share, Seconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
    }

    private static Picture Draw(Color color, int side) => Picture.Draw($"half of a gate {color} {side}", Width, Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height), color);
        for (var y = -420; y <= 420; y += 140)
            p.Fill(Craft.Box(0, y, Width, 10), color.Darker(0.12f));
        p.Fill(Craft.Box(-side * ((Width / 2) - 16), 0, 32, Height), color.Darker(0.28f));
        foreach (var x in new[] { -250, 0, 250 })
        {
            p.Fill(Shape.Circle(new(x, 210), (Window / 2) + 14), color.Darker(0.28f));
            p.Fill(Shape.Circle(new(x, 210), Window / 2), Color.Rgb(0xC4E9FA));
        }
        p.Fill(Craft.Box(-side * ((Width / 2) - 90), -60, 26, 190, 13), Color.Rgb(0xFFD25E));
    });
}
