namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A number made of tiles. What isn't known yet is covered.</summary>
public abstract class NumberBox : Askable
{
    private const float PaleAlpha = 0.4f, FadeSeconds = 0.3f, Swelling = 1.12f;

    private readonly List<TrovikNumber> _numbers = [];
    private SpriteRenderer _cover = null!;
    private int _order;

    /// <summary>Said when the number is found.</summary>
    public string completeNarration = "";

    /// <summary>Its tiles, from the left.</summary>
    public IReadOnlyList<TrovikNumber> Numbers => _numbers;

    /// <summary>What its last tile counts: ones or tens.</summary>
    public int Digit => _numbers[^1].digit;

    public string Text { get; private set; } = "";

    public TileLook Look { get; private set; }

    /// <param name="digit">What the last tile counts.</param>
    public static T Make<T>(Node parent, string text, Vector2 at, int digit = 1, int order = 20) where T : NumberBox, new()
    {
        var box = new Node(text, parent) { LocalPosition = new(at, 0) }.Add<T>();
        box._order = order;
        var cover = Things.NumberTile("", Colors.Yellow, TileLook.Empty, WidthOf(text));
        box._cover = box.Node.Picture(cover, Vector2.Zero, order: order);
        box.Outline(new(WidthOf(text), TrovikNumber.Height), order - 1);
        box.Write(text, digit);
        return box;
    }

    /// <summary>How wide a number is.</summary>
    public static float WidthOf(string text) => (text.Length * TrovikNumber.Step) - (TrovikNumber.Step - TrovikNumber.Width);

    public void Show(TileLook look)
    {
        Look = look;
        var isKnown = look is TileLook.Plain or TileLook.Marked;
        _cover.Node.IsSwitchedOn = !isKnown;
        if (!isKnown)
            _cover.Sprite = new Sprite(Things.NumberTile("", Colors.Yellow, look, WidthOf(Text)));
        foreach (var number in _numbers)
        {
            number.Node.IsSwitchedOn = isKnown;
            if (isKnown)
                number.Show(number.Text, look);
        }
    }

    /// <summary>Shows another number in its place.</summary>
    public void Write(string text, int digit = 1)
    {
        _numbers.ForEach(static number => number.Node.Destroy());
        _numbers.Clear();
        Text = text;
        for (var (i, value) = (text.Length - 1, digit); i >= 0; i--, value *= 10)
            _numbers.Insert(0, TrovikNumber.Make(Node, text[i..(i + 1)], value, new((i - ((text.Length - 1) / 2f)) * TrovikNumber.Step, 0), _order));
        Show(Look);
    }

    /// <summary>It is found: with a sound it turns up, and is said.</summary>
    public virtual Task Complete()
    {
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.d0262_04_smalldown);
        Show(TileLook.Marked);
        Node.Pulse(Swelling);
        return TrovikSoundUtility.PlayAsync(completeNarration, Node);
    }

    /// <summary>Others are meant now.</summary>
    public void SetPale(bool isPale) => Node.ExFadeTo(isPale ? PaleAlpha : 1, FadeSeconds);
}
