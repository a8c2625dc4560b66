namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A box for each digit of a number. The one that is filled next has a question mark.</summary>
public sealed class PlavoDigitInputField : Component
{
    private const float BoxHeight = 190, BoxWidth = 150, Apart = 168, DigitSize = 130, UnitSize = 76;

    private static readonly Color s_rim = Color.Rgb(0xE3DCF2);

    private readonly List<(SpriteRenderer Rim, TextRenderer Digit)> _boxes = [];
    private string _digits = "", _unit = "";
    private Node? _sign;

    /// <summary>Told whenever the child has typed something, or taken it back.</summary>
    public event Action? Changed;

    public int LimitDigit => _boxes.Count;

    public int CurrentDigit => _digits.Length;

    /// <summary>The number so far; null for none. A zero at its beginning is a digit like any other.</summary>
    public int? EnteredValue => _digits.Length > 0 ? int.Parse(_digits, System.Globalization.CultureInfo.InvariantCulture) : null;

    internal string Digits => _digits;

    /// <summary>Puts boxes into the scene, held by their middle.</summary>
    /// <param name="unit">What stands behind them, like "cm".</param>
    public static PlavoDigitInputField Add(Node parent, Vector2 at, string unit = "") =>
        new Node("digits", parent) { LocalPosition = new(at, 0) }.Add<PlavoDigitInputField>(field => field._unit = unit);

    /// <summary>Begins anew with so many boxes.</summary>
    public void SetUp(int limitDigit)
    {
        foreach (var (rim, _) in _boxes)
            rim.Node.Destroy();
        _boxes.Clear();
        foreach (var place in Arrange.Row(limitDigit, Apart))
        {
            var rim = Node.Picture(Rounded(24), place, BoxHeight, order: 40);
            rim.Node.Picture(Rounded(12), Vector2.Zero, BoxHeight - 20, order: 41);
            _boxes.Add((rim, rim.Node.Words("", new(0, 4), DigitSize, Colors.Ink, order: 42)));
        }
        _sign?.Destroy();
        if (_unit.Length > 0)
        {
            _sign = Node.Picture(s_sign, new(((limitDigit - 1) * Apart / 2) + (BoxWidth / 2) + 24 + (s_sign.Size.X / 2), 0), order: 40).Node;
            _sign.Words(_unit, new(0, 4), UnitSize, Color.White, order: 42);
        }
        ClearValue();
    }

    /// <summary>False when all boxes are full.</summary>
    public bool TryAppendValue(int digit) => CurrentDigit < LimitDigit && Set(_digits + digit);

    /// <summary>False when there is nothing to take back.</summary>
    public bool TryRemoveLastValue() => CurrentDigit > 0 && Set(_digits[..^1]);

    public void ClearValue() => Set("");

    /// <summary>Shows a number that the child has not typed, pale; or what it has typed again.</summary>
    internal void Preview(string? number)
    {
        if (number is null)
        {
            Set(_digits);
            return;
        }
        for (var i = 0; i < _boxes.Count; i++)
            (_boxes[i].Digit.Text, _boxes[i].Digit.Color) = (number.Length > i ? $"{number[i]}" : "", Colors.Ink.WithAlpha(0.6f));
    }

    private bool Set(string digits)
    {
        _digits = digits;
        for (var i = 0; i < _boxes.Count; i++)
        {
            var (rim, digit) = _boxes[i];
            (digit.Text, digit.Color) = (i < digits.Length ? $"{digits[i]}" : i == digits.Length ? "?" : "", Colors.Ink);
            rim.Color = i == digits.Length ? Colors.Orange : s_rim;
        }
        Changed?.Invoke();
        return true;
    }

    private static readonly Picture s_sign = Picture.Draw("sign of a unit", 140, 120, static p => p.Solid(Craft.Box(0, 0, 136, 116, 30), Colors.Purple, 10));

    private static Picture Rounded(float radius) => Picture.Draw($"box {radius}", BoxWidth, BoxHeight, p => p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(BoxWidth, BoxHeight)), radius), Color.White));
}
