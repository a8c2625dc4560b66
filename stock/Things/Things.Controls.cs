namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The distance from one key of a keypad to the next.</summary>
    public const float KeyStep = 112;

    /// <summary>A round button with a symbol.</summary>
    public static Picture Button(Symbol symbol, Color? color = null, float size = 120)
    {
        var body = color ?? Colors.Blue;
        return Make(size + (2 * ShadowMargin), size + (2 * ShadowMargin), p =>
        {
            Cushion(p, Shape.Circle(size / 2), body, size);
            p.At(Craft.Turned(0, size * 0.035f, 0, size * 0.0078f), p => Symbols.Draw(p, symbol, body == Color.White ? Colors.Ink : Color.White));
        }, $"{symbol} {body}");
    }

    /// <summary>An answer for whoever can't read: a thumb that points up for "yes", or down for "no". The button that leaves a lecture has the cross.</summary>
    public static Picture Thumb(bool isYes, float size = 120) => Make(size + (2 * ShadowMargin), size + (2 * ShadowMargin), p =>
    {
        Cushion(p, Shape.Circle(size / 2), isYes ? Colors.Green : Colors.Red, size);
        p.Draw(isYes ? Pictures.ThumbsUp : Pictures.ThumbsDown, Rect.Around(new(0, size * 0.03f), new(size * 0.66f)));
    }, isYes ? "yes" : "no");

    /// <summary>A wide button with a word; it is as wide as the word needs unless a width is given.</summary>
    public static Picture Button(string text, Color? color = null, float width = 0, float height = 104)
    {
        var body = color ?? Colors.Green;
        var style = new TextStyle { Size = height * 0.46f, Color = body == Color.White ? Colors.Ink : Color.White, Shrinks = true, Wraps = false };
        if (width == 0)
            width = MathF.Max(height * 1.8f, MathF.Ceiling(style.Measure(text).X) + height);
        return Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
        {
            Cushion(p, Craft.Box(0, 0, width, height, height / 2), body, height);
            p.Text(text, Rect.Around(new(0, height * 0.035f), new(width - (height * 0.5f), height)), style);
        }, $"{text} {body}");
    }

    /// <summary>A key of a keypad with a digit or a letter.</summary>
    public static Picture Key(string text, Color? color = null) => Key(color, text, (p, ink) => p.Text(text, Rect.Around(new(0, 5), new(80)), Letters(64, ink)));

    /// <summary>A key of a keypad with a symbol.</summary>
    public static Picture Key(Symbol symbol, Color? color = null) => Key(color, $"{symbol}", (p, ink) => p.At(Craft.Turned(0, 5, 0, 0.72f), p => Symbols.Draw(p, symbol, ink)));

    /// <summary>The board below the keys; its keys stand a <see cref="KeyStep"/> apart.</summary>
    public static Picture Keypad(int columns = 3, int rows = 4, Color? color = null)
    {
        var (width, height) = ((columns * KeyStep) + 40, (rows * KeyStep) + 40);
        return Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
        {
            var board = Craft.Box(0, 0, width, height, 42);
            p.Lift(board, 12);
            p.Solid(board, color ?? Colors.Purple, 12);
        }, $"{color}");
    }

    /// <summary>How far one has come, from 0 to 1.</summary>
    public static Picture ProgressBar(float share, float width = 600, Color? color = null, float height = 44)
    {
        var fill = color ?? Colors.Green;
        return Make(width, height, p =>
        {
            var groove = Craft.Box(0, 0, width, height, height / 2);
            p.Fill(groove, Color.White);
            p.Fill(groove.Cut(groove.Move(0, -5)), Colors.Ink.WithAlpha(0.12f));
            var room = width - 14;
            var done = MathF.Max(height - 14, room * share);
            if (share <= 0)
                return;
            var bar = Shape.Box(new(-room / 2, (-height / 2) + 7, done, height - 14), height);
            p.Solid(bar, fill, 5);
            p.Glint(new((-room / 2) + 14, 3, MathF.Max(0, done - 28), 5), 0.45f);
        }, $"{share} {fill}");
    }

    private static Picture Key(Color? color, string content, Action<Painter, Color> draw) => Make(104, 104, p =>
    {
        var key = color ?? Color.White;
        p.Solid(Craft.Box(0, 0, 98, 98, 26), key == Color.White ? Color.Rgb(0xFFFDF8) : key, 9);
        draw(p, key == Color.White ? Colors.Ink : Color.White);
    }, $"{content} {color}");

    private static void Cushion(Painter p, Shape shape, Color color, float height)
    {
        p.Lift(shape, MathF.Min(height * 0.07f, ShadowMargin / 2));
        p.Solid(shape, color, height * 0.07f);
    }
}
