namespace Tovana.Contents.Math.Calendar;

/// <summary>A place on a calendar, or a thing beside it, that shines when it wants to be touched.</summary>
public sealed class DaySpot : Component
{
    private const float Room = 40;

    private SpriteRenderer _shine = null!;

    /// <summary>Whether the child shall touch it.</summary>
    public bool Shines { get => _shine.Node.IsSwitchedOn; set => _shine.Node.IsSwitchedOn = value; }

    public static DaySpot Add(Node parent, Vector2 at, Vector2 size, int order = 40)
    {
        var node = new Node("spot", parent) { LocalPosition = new(at, 0) };
        node.Area(size);
        return node.Add<DaySpot>(spot =>
        {
            spot._shine = node.Picture(Ring(size), default, size.Y + Room, order);
            spot._shine.Node.ScaleTo(1 + (14 / size.X), 0.5f).BackAndForth();
            spot.Shines = false;
        });
    }

    /// <summary>A picture pops up there.</summary>
    public Node Put(Picture picture, float height, int order = 45)
    {
        var node = Node.Picture(picture, default, height, order).Node;
        node.PopUp();
        return node;
    }

    private static Picture Ring(Vector2 size) => Picture.Draw($"ring {size}", size.X + Room, size.Y + Room, p =>
    {
        var ring = Shape.Box(Rect.Around(Vector2.Zero, size), 30);
        p.Stroke(ring, Color.Rgb(0xFFE45C, 0.45f), 26);
        p.Stroke(ring, Color.Rgb(0xFF9D1E), 10);
    });
}
