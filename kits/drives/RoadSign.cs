namespace Tovana.Modules.Drives;

/// <summary>A large number beside the road. Its tens and its ones can stand out by themselves.</summary>
public sealed class RoadSign : Component
{
    private const float Width = 400, BoardHeight = 290, PoleHeight = 470, DigitSize = 250, DigitsApart = 142;
    private const int Ten = 10;

    private Node _board = null!;
    private Node[] _digits = [];
    private Node? _question;

    public int Number { get; private set; }

    public bool IsHidden => _question is not null;

    /// <param name="parent">What it stands in.</param>
    /// <param name="number">Its number.</param>
    /// <param name="at">Its foot.</param>
    /// <param name="color">Of its frame.</param>
    /// <param name="showsPlaces">Whether tens and ones have colours of their own.</param>
    public static RoadSign Add(Node parent, int number, Vector2 at, Color color, bool showsPlaces = false)
    {
        var node = new Node($"sign {number}", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_poles, new(0, PoleHeight / 2), PoleHeight);
        var board = node.Picture(Board(color), new(0, PoleHeight - (BoardHeight / 2) + 50), BoardHeight, order: 1).Node;
        var digits = $"{number}";
        return node.Add<RoadSign>(sign => (sign.Number, sign._board, sign._digits) = (number, board,
            [.. digits.Select((digit, i) => board.Words($"{digit}", new((i - ((digits.Length - 1) / 2f)) * DigitsApart, 4), DigitSize,
                showsPlaces ? i == digits.Length - 1 ? Colors.Blue : Colors.Orange : Colors.Ink, order: 2).Node)]));
    }

    /// <summary>Shows a question mark until the number is revealed.</summary>
    public void Hide()
    {
        _question = _board.Words("?", new(0, 4), DigitSize, Colors.Purple, order: 2).Node;
        foreach (var digit in _digits)
            digit.IsSwitchedOn = false;
    }

    public void Reveal()
    {
        if (_question is null)
            return;
        _question.Destroy();
        _question = null;
        foreach (var digit in _digits)
            digit.PopUp();
    }

    public void Pulse() => _board.Pulse(1.25f, 0.9f);

    /// <summary>Lets the digit swell that stands for this part of the number: 40 in 47 is the first. Twelve and forty are said in one word, and swell as a whole.</summary>
    public void Pulse(int part)
    {
        foreach (var digit in part == Number ? _digits : [_digits[part < Ten ? ^1 : 0]])
            digit.Pulse(1.35f, 0.7f);
    }

    private static readonly Picture s_poles = Picture.Draw("poles", 260, PoleHeight, static p =>
    {
        foreach (var x in new[] { -100, 100 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 8 - (PoleHeight / 2)), new(56, 14))), Color.Black.WithAlpha(0.15f));
            p.Fill(Shape.Box(new(x - 10, 6 - (PoleHeight / 2), 20, PoleHeight - 10), 8), Color.Rgb(0x8F98AC));
        }
    });

    private static Picture Board(Color color) => Picture.Draw($"board {color}", Width, BoardHeight, p =>
    {
        var half = new Vector2(Width, BoardHeight) / 2;
        p.Fill(Shape.Box(Rect.FromEdges(-half.X, -half.Y, half.X, half.Y), 46), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.FromEdges(-half.X, 10 - half.Y, half.X, half.Y), 46), color);
        p.Fill(Shape.Box(Rect.FromEdges(22 - half.X, 32 - half.Y, half.X - 22, half.Y - 22), 30), Color.White);
    });
}
