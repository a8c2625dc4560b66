using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A white disc in a ring that says a number.</summary>
public sealed class NumberSign : Component
{
    private TextRenderer _text = null!;

    public string Text { get => _text.Text; set => _text.Text = value; }

    internal static NumberSign Add(Node parent, string text, Vector2 at, float size, Color ring, int order)
    {
        var node = new Node($"sign {text}", parent) { LocalPosition = new(at, 0) };
        node.Picture(Disc(ring), default, size, order);
        return node.Add<NumberSign>(sign => sign._text = node.Words(text, new(0, size * 0.02f), size * 0.68f, Colors.Ink, order + 1));
    }

    private static Picture Disc(Color ring) => Picture.Draw($"disc of a number {ring}", 200, 200, p =>
    {
        p.Fill(Shape.Circle(98), ring);
        p.Fill(Shape.Circle(84), Color.White);
    });
}
