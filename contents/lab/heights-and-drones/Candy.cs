namespace Tovana.Contents.Exp;

/// <summary>A sweet on the way, which bursts as soon as somebody touches it.</summary>
public sealed class Candy : Component
{
    private const float Size = 96;

    private static readonly Color[] s_colors = [Colors.Blue, Colors.Green, Colors.Orange, Colors.Pink, Colors.Purple, Colors.Red, Colors.Yellow];

    private Color _color;

    /// <param name="parent">The stage.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="kind">Seven colours follow each other.</param>
    /// <param name="order">Of its picture.</param>
    public static Candy Add(Node parent, Vector2 at, int kind, int order)
    {
        var color = s_colors[kind % s_colors.Length];
        var node = parent.Picture(Look(color), at, Size, order).Node;
        node.LocalAngles = new(0, 0, (kind % 3 * 22) - 22);
        return node.Add<Candy>(candy => candy._color = color);
    }

    /// <summary>The same on a thread from a rope.</summary>
    /// <param name="rope">Where the thread begins.</param>
    /// <param name="length">Of the thread.</param>
    public static Candy Hang(Node parent, Vector2 rope, float length, int kind, int order)
    {
        var thread = new Node("thread", parent) { LocalPosition = new(rope, 0) };
        thread.Picture(Thread(length), new(0, -length / 2), order: order - 1);
        return Add(thread, new(0, -length - 20), kind, order);
    }

    /// <summary>It is gone; crumbs of its colour fly.</summary>
    public void Burst()
    {
        if (!Node.IsSwitchedOn)
            return;
        Node.IsSwitchedOn = false;
        Node.Parent!.Effect(Particles.Stars with { Colors = [_color, _color.Lighter(0.4f)], Duration = 0.2f }, order: 60).PlayOnce(Node.Position);
    }

    private static Picture Thread(float length) => Picture.Draw($"thread {length}", 8, length, p => p.Stroke(Shape.Draw(o => o.Move(0, length / 2).Line(0, -length / 2)), Color.White, 4));

    private static Picture Look(Color color) => Picture.Draw($"candy {color}", 150, 96, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Soft(new(side * 34, 0), new(side * 70, 34), new(side * 62, 0), new(side * 70, -34)), color.Lighter(0.25f), 4);
        p.Solid(Shape.Circle(40), color, 8);
        p.Within(Shape.Circle(36), p =>
        {
            for (var i = -1; i < 2; i++)
                p.Stroke(Shape.Draw(o => o.Move(-50, (i * 30) - 12).Curve(0, (i * 30) + 26, 50, (i * 30) - 4)), Color.White.WithAlpha(0.6f), 9);
        });
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, 18), new(20, 12))), Color.White.WithAlpha(0.6f));
    });
}
