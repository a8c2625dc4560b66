namespace Tovana.Contents.Exp.E0762;

/// <summary>A ring in the air, to fly through: one half of it is before the drone, the other one behind.</summary>
public sealed class E0762_3_Ring : Component
{
    public const int DronOrder = 50;

    private const float GoSeconds = 0.3f;

    /// <summary>Whether it is there, and nobody has flown through it yet.</summary>
    public bool IsOpen { get; private set; }

    /// <param name="size">Flat for somebody who comes from above or below, narrow for somebody from the side.</param>
    public static E0762_3_Ring Add(Node parent, Vector2 at, Vector2 size, Color color)
    {
        var node = new Node("ring", parent, active: false) { LocalPosition = new(at, 0) };
        node.Picture(Half(size, color.Darker(0.18f), 1), default, order: DronOrder - 5);
        node.Picture(Half(size, color, -1), default, order: DronOrder + 5);
        return node.Add<E0762_3_Ring>();
    }

    public void Appear()
    {
        IsOpen = Node.IsSwitchedOn = true;
        Node.PopUp();
    }

    public void Pass()
    {
        IsOpen = false;
        Node.ScaleTo(1.5f, GoSeconds);
        Node.ExFadeActive(false, GoSeconds);
    }

    /// <param name="side">1 for the far half: above, or on the right of a narrow ring.</param>
    private static Picture Half(Vector2 size, Color color, int side) => Picture.Draw($"half of a flying ring {size} {color} {side}", size.X + 60, size.Y + 60, p =>
    {
        const float Width = 26;
        var (ring, isFlat) = (Shape.Ellipse(Rect.Around(default, size)), size.X >= size.Y);
        var half = isFlat ? Rect.Around(new(0, side * 200), new(800, 400)) : Rect.Around(new(side * 200, 0), new(400, 800));
        p.Within(Shape.Box(half), p =>
        {
            p.Stroke(ring, Color.White, Width + 10);
            p.Stroke(ring, color, Width);
            p.Stroke(ring.Move(0, 4), color.Lighter(0.45f), 6);
        });
    });
}
