namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The side of the smallest of the blocks for ones, tens and hundreds.</summary>
    public const float BlockSize = 34;

    /// <summary>From one tally mark to the next, and from one group of five to the next.</summary>
    private const float TallyStep = 30, TallyGroup = 150;

    private static readonly Vector2[][] s_pips =
    [
        [],
        [new(0, 0)],
        [new(-1, 1), new(1, -1)],
        [new(-1, 1), new(0, 0), new(1, -1)],
        [new(-1, 1), new(1, 1), new(-1, -1), new(1, -1)],
        [new(-1, 1), new(1, 1), new(0, 0), new(-1, -1), new(1, -1)],
        [new(-1, 1), new(1, 1), new(-1, 0), new(1, 0), new(-1, -1), new(1, -1)],
        [new(-1, 1), new(1, 1), new(-1, 0), new(0, 0), new(1, 0), new(-1, -1), new(1, -1)],
        [new(-1, 1), new(0, 1), new(1, 1), new(-1, 0), new(1, 0), new(-1, -1), new(0, -1), new(1, -1)],
        [new(-1, 1), new(0, 1), new(1, 1), new(-1, 0), new(0, 0), new(1, 0), new(-1, -1), new(0, -1), new(1, -1)],
    ];

    /// <summary>A side of a die, from 1 to 9.</summary>
    public static Picture Die(int value, Color? color = null, float size = 150)
    {
        var body = color ?? Color.White;
        return Make(size + 8, size + 8, p =>
        {
            p.Solid(Craft.Box(0, 0, size, size, size * 0.22f), body == Color.White ? Color.Rgb(0xFFFBF2) : body, size * 0.07f);
            foreach (var pip in s_pips[value])
                p.Fill(Shape.Circle((pip * size * 0.25f) + new Vector2(0, size * 0.035f), size * 0.093f), body == Color.White ? value == 1 ? Colors.Red : Colors.Ink : Color.White);
        }, $"{value} {body}");
    }

    /// <summary>A block of 1, 10 (a rod that stands), 100 (a square) or a cube of 1000.</summary>
    public static Picture Block(int value, Color? color = null)
    {
        var body = color ?? value switch { 1 => Colors.Yellow, 10 => Colors.Green, 100 => Colors.Blue, _ => Colors.Red };
        var (columns, rows, depth) = value switch { 1 => (1, 1, 0f), 10 => (1, 10, 0f), 100 => (10, 10, 0f), _ => (10, 10, BlockSize * 2.4f) };
        var (width, height) = (columns * BlockSize, rows * BlockSize);
        return Make(width + depth + 8, height + depth + 8, p => p.At(-depth / 2, -depth / 2, p =>
        {
            if (depth > 0)
            {
                p.Board(body.Darker(0.22f), 2, new(width / 2, -height / 2), new((width / 2) + depth, (-height / 2) + depth), new((width / 2) + depth, (height / 2) + depth), new(width / 2, height / 2));
                p.Board(body.Lighter(0.3f), 2, new(-width / 2, height / 2), new(width / 2, height / 2), new((width / 2) + depth, (height / 2) + depth), new((-width / 2) + depth, (height / 2) + depth));
            }
            for (var i = 1; depth > 0 && i < columns; i++)
            {
                var (along, into) = ((i * BlockSize) - (width / 2), i * depth / columns);
                foreach (var (from, to) in new (Vector2, Vector2)[]
                {
                    (new(along, height / 2), new(along + depth, (height / 2) + depth)),
                    (new((-width / 2) + into, (height / 2) + into), new((width / 2) + into, (height / 2) + into)),
                    (new(width / 2, along), new((width / 2) + depth, along + depth)),
                    (new((width / 2) + into, (-height / 2) + into), new((width / 2) + into, (height / 2) + into)),
                })
                    p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), body.Darker(0.3f).WithAlpha(0.45f), 3);
            }
            p.Fill(Craft.Box(0, 0, width, height, 7), body.Darker(0.2f));
            for (var column = 0; column < columns; column++)
                for (var row = 0; row < rows; row++)
                {
                    var (x, y) = ((column + 0.5f) * BlockSize - (width / 2), (row + 0.5f) * BlockSize - (height / 2));
                    p.Fill(Craft.Box(x, y + 1, BlockSize - 3, BlockSize - 4, 6), body);
                    p.Fill(Craft.Box(x, y + 8, BlockSize - 12, 6, 3), Color.White.WithAlpha(0.35f));
                }
        }), $"{value} {body}");
    }

    /// <summary>A ten that lies: ten blocks beside each other.</summary>
    public static Picture Rod(Color? color = null) => Make((BlockSize * 10) + 8, BlockSize + 8, p => p.At(Craft.Turned(0, 0, 90), Block(10, color).Draw), $"{color}");

    /// <summary>A round ball with a number.</summary>
    public static Picture NumberBall(string text, Color? color = null, float size = 160)
    {
        var paint = color ?? Colors.Red;
        return Make(size + 8, size + 8, p =>
        {
            p.Solid(Shape.Circle(size / 2), paint, size * 0.07f);
            p.Fill(Shape.Circle(new(0, size * 0.02f), size * 0.32f), paint.Darker(0.15f));
            p.Fill(Shape.Circle(new(0, size * 0.03f), size * 0.31f), Color.Rgb(0xFFFDF8));
            p.Text(text, Rect.Around(new(0, size * 0.035f), new(size * 0.52f)), Letters(size * 0.46f, Colors.Ink));
            p.At(Craft.Turned(-size * 0.27f, size * 0.3f, 42), p => p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(size * 0.22f, size * 0.1f))), Color.White.WithAlpha(0.6f)));
        }, $"{text} {paint}");
    }

    /// <summary>Tally marks: the fifth lies across the four before it.</summary>
    public static Picture Tally(int count, Color? color = null)
    {
        const float Height = 120;
        var width = (Math.Max(1, (count + 4) / 5) * TallyGroup) - 8;
        return Make(width, Height + 30, p => p.At(-width / 2, 0, p =>
        {
            for (var i = 0; i < count; i++)
            {
                var x = TallyMark(i);
                var mark = i % 5 == 4
                    ? Shape.Draw(o => o.Move(x - 61, -Height * 0.26f).Line(x + 61, Height * 0.28f))
                    : Shape.Draw(o => o.Move(x + (i % 2 * 2), -Height / 2).Line(x, Height / 2));
                p.Stroke(mark, color ?? Colors.Ink, 12);
            }
        }), $"{count} {color}");
    }

    /// <summary>Where one of the <see cref="Tally"/> marks has its middle, seen from the left edge of their picture.</summary>
    public static float TallyMark(int index) => 26 + (index / 5 * TallyGroup) + (index % 5 == 4 ? 1.5f : index % 5) * TallyStep;

    /// <summary>A frame of five by two places, so many of them filled.</summary>
    public static Picture TenFrame(int count, Color? color = null) => Make(440, 190, p =>
    {
        const float Cell = 82;
        p.Solid(Craft.Box(0, 0, 432, 182, 26), Colors.Wood.Sunny(0.2f), 8);
        for (var i = 0; i < 10; i++)
        {
            var at = new Vector2(((i % 5) - 2) * Cell, (i < 5 ? 0.5f : -0.5f) * (Cell - 4) + 4);
            p.Fill(Craft.Box(at.X, at.Y, Cell - 8, Cell - 10, 14), Colors.Cream);
            if (i >= count)
                continue;
            p.Solid(Shape.Circle(at, 29), color ?? Colors.Red, 6);
            p.Fill(Shape.Circle(at + new Vector2(-9, 11), 6), Color.White.WithAlpha(0.5f));
        }
    }, $"{count} {color}");

    /// <summary>A disc cut into equal parts, so many of them coloured.</summary>
    public static Picture Fraction(int filled, int parts, Color? color = null, float size = 220) => Make(size + 8, size + 8, p =>
    {
        var full = color ?? Colors.Orange;
        var radius = size / 2;
        p.Solid(Shape.Circle(radius), full.Darker(0.1f), 8);
        p.Fill(Shape.Circle(new(0, 4), radius - 10), Color.Lerp(full, Color.White, 0.8f));
        for (var i = 0; i < filled; i++)
            p.Fill(parts == 1 ? Shape.Circle(new(0, 4), radius - 10) : Shape.Pie(new(0, 4), radius - 10, 90 - (360f / parts * (i + 1)), 360f / parts), full);
        for (var i = 0; parts > 1 && i < parts; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / parts);
            p.Stroke(Shape.Draw(o => o.Move(0, 4).Line(sin * (radius - 12), 4 + (cos * (radius - 12)))), Color.White, 7);
        }
    }, $"{filled}/{parts} {color}");

    /// <summary>A line with numbers on which one can hop.</summary>
    public static Picture NumberLine(int from, int to, float step = 100, Color? color = null) => Make(((to - from) * step) + 110, 130, p =>
    {
        var ink = color ?? Colors.Ink;
        var half = (to - from) * step / 2;
        p.Stroke(Shape.Draw(o => o.Move(-half - 34, 30).Line(half + 34, 30)), ink, 10);
        for (var i = from; i <= to; i++)
        {
            var x = ((i - from) * step) - half;
            p.Stroke(Shape.Draw(o => o.Move(x, 14).Line(x, 46)), ink, 9);
            p.Text($"{i}", Rect.Around(new(x, -26), new(step - 4, 60)), Letters(50, ink));
        }
    }, $"{from} {to} {color}");
}
