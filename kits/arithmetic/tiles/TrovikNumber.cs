namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A tile with a digit. Ones are blue and tens are orange, wherever the child meets them.</summary>
public sealed class TrovikNumber : Component
{
    public const float Width = 108, Height = 132, Step = Width + 6;

    private SpriteRenderer _face = null!;

    /// <summary>What its digit counts: 1 for ones, 10 for tens.</summary>
    public int digit = 1;

    public string Text { get; private set; } = "";

    public TileLook Look { get; private set; }

    internal static TrovikNumber Make(Node parent, string text, int digit, Vector2 at, int order)
    {
        var number = new Node($"tile {text}", parent) { LocalPosition = new(at, 0) }.Add<TrovikNumber>(own => own.digit = digit);
        number._face = number.Node.Picture(number.Picture(text, default), Vector2.Zero, order: order);
        number.Text = text;
        return number;
    }

    public void Show(string text, TileLook look = TileLook.Plain)
    {
        (Text, Look) = (text, look);
        _face.Sprite = new Sprite(Picture(text, look));
    }

    /// <summary>It is red until another number comes: this one is wrong.</summary>
    public void ShowWrong() => _face.Sprite = new Sprite(Things.NumberTile(Text, Colors.Red, TileLook.Marked));

    private Picture Picture(string text, TileLook look) => Things.NumberTile(text, digit == 1 ? Colors.Blue : Colors.Orange, look);
}
