namespace Tovana.Contents.Math.Jumps;

/// <summary>A stone in the long row, with a number that may still have to be found.</summary>
public sealed class JumpPoint : Component
{
    private const float Thickness = 66, Slant = 54, Headroom = 330, NumberSize = 58, FoundSize = 80;

    public int number;
    public DropPlace place = null!;

    private TextRenderer _words = null!;
    private SpriteRenderer _ground = null!;

    /// <summary>Where somebody stands who lands on it.</summary>
    public Vector3 Landing => Node.Position + new Vector3(0, Slant * 0.4f, 0);

    public static JumpPoint Add(Node parent, int number, Vector2 at, float width, Color color)
    {
        var node = new Node($"{number}", parent) { LocalPosition = new(at, 0) };
        // Up to the head of whoever stands on it.
        node.Area(new(width, Headroom), new(0, (Headroom / 2) - Thickness - Slant));
        return node.Add<JumpPoint>(point =>
        {
            (point.number, point.place) = (number, node.Add<DropPlace>(place => (place.Takes, place.Spot) = (static _ => false, static _ => new(0, Slant * 0.4f))));
            point._ground = node.Picture(Ground(width * 0.92f, color), default, Thickness + (Slant * 2), order: 10);
            point._words = node.Words($"{number}", new(0, -34), NumberSize, Color.White, order: 12);
        });
    }

    /// <summary>Takes the number away.</summary>
    public void Hide() => _words.Text = "";

    /// <summary>Shows the number again, small as before.</summary>
    public void Pass() => _words.Text = $"{number}";

    /// <summary>The child has to find the number now.</summary>
    public void Ask()
    {
        _words.Text = "?";
        _words.Node.Pulse(1.6f, 0.6f, 2);
    }

    public void Reach()
    {
        _words.Text = $"{number}";
        _words.Style = _words.Style with { Size = FoundSize };
        _words.Node.Pulse(1.5f, 0.6f);
    }

    public void Shake()
    {
        _ground.Node.ShakePlace(new(18, 10));
        _words.Node.ShakePlace(new(18, 10));
    }

    private static Picture Ground(float width, Color color) => Picture.Draw($"stone {width} {color}", width, Thickness + (Slant * 2), p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -Thickness + 4), new(width, Slant))), Color.Rgb(0x1F2A44, 0.2f));
        var edge = (width / 2) - 4;
        p.Fill(Shape.Draw(o => o.Move(-edge, 24).Line(-edge, -Thickness + 18).Curve(-edge, -Thickness - 16, 0, -Thickness - 16).Curve(edge, -Thickness - 16, edge, -Thickness + 18).Line(edge, 24).Close()), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 24), new(edge * 2, Slant))), color.Sunny(0.34f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 26), new(edge * 1.66f, Slant * 0.72f))), color.Sunny(0.5f));
    });
}
