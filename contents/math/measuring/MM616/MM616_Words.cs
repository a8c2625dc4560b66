namespace Tovana.Contents.Math.MM616;

/// <summary>The words, each with a picture of something that is like that.</summary>
public static class MM616_Words
{
    public static Word Long { get; } = new("long", MM616_SoundKey.kr_mm616_na_01, static () => Train(3));
    public static Word Short { get; } = new("short", MM616_SoundKey.kr_mm616_na_02, static () => Train(0));
    public static Word High { get; } = new("high", MM616_SoundKey.kr_mm616_na_03, static () => Balloon(34));
    public static Word Low { get; } = new("low", MM616_SoundKey.kr_mm616_na_04, static () => Balloon(-22));
    public static Word Heavy { get; } = new("heavy", MM616_SoundKey.kr_mm616_na_05, static () => Pictures.Get("rock"));
    public static Word Light { get; } = new("light", MM616_SoundKey.kr_mm616_na_06, static () => Pictures.Get("feather"));
    public static Word Full { get; } = new("full", MM616_SoundKey.kr_mm616_na_07, static () => Basket(isFull: true));
    public static Word Empty { get; } = new("empty", MM616_SoundKey.kr_mm616_na_08, static () => Basket(isFull: false));
    public static Word Thick { get; } = new("thick", MM616_SoundKey.kr_mm616_na_09, static () => Book(86));
    public static Word Thin { get; } = new("thin", MM616_SoundKey.kr_mm616_na_10, static () => Book(22));
    public static Word Wide { get; } = new("wide", MM616_SoundKey.kr_mm616_na_11, static () => Street(190));
    public static Word Narrow { get; } = new("narrow", MM616_SoundKey.kr_mm616_na_12, static () => Street(44));
    public static Word Fast { get; } = new("fast", MM616_SoundKey.kr_mm616_na_13, static () => Pictures.Get("racing car"));
    public static Word Slow { get; } = new("slow", MM616_SoundKey.kr_mm616_na_14, static () => Pictures.Get("turtle"));

    private const float Width = 240, Height = 96;

    private static Picture Train(int wagons) => Draw($"train with {wagons} wagons", p =>
    {
        const float Wagon = 50;
        p.Fill(Craft.Box(0, -36, Width, 6, 3), Colors.Steel.Darker(0.2f));
        var front = wagons * Wagon / 2;
        for (var i = 0; i <= wagons; i++)
        {
            var (x, color) = (front - (i * Wagon), new[] { Colors.Red, Colors.Yellow, Colors.Blue, Colors.Green }[i]);
            p.Solid(Craft.Box(x, 0, 44, 42, 7), color, 6);
            p.Fill(Craft.Box(x - (i == 0 ? 8 : 0), 6, 18, 15, 4), Color.White);
            if (i == 0)
                p.Solid(Craft.Box(x + 12, 30, 11, 22, 3), color.Darker(0.2f), 3);
            else
                p.Fill(Craft.Box(x + 25, -14, 10, 6), Colors.Ink);
            foreach (var side in new[] { -12, 12 })
                p.Fill(Shape.Circle(new(x + side, -24), 9), Colors.Ink);
        }
    });

    private static Picture Balloon(float y) => Draw($"balloon at {y}", p =>
    {
        p.Fill(Shape.Ellipse(new(-120, -56, 240, 26)), Color.Rgb(0x7CC25B));
        p.Draw(Pictures.Get("cloud"), Rect.Around(new(-74, 22), new(54)));
        p.Draw(Pictures.Get("cloud"), Rect.Around(new(76, 10), new(46)));
        p.Fill(Shape.Circle(new(0, y + 4), 20), Colors.Red);
        p.Fill(Shape.Ellipse(new(-8, y - 16, 16, 40)), Colors.Yellow);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 13, y - 10).Line(side * 6, y - 24)), Colors.Ink, 2);
        p.Solid(Craft.Box(0, y - 28, 16, 12, 3), Colors.Brown, 3);
    });

    private static Picture Basket(bool isFull) => Draw($"basket {isFull}", p =>
    {
        var area = Rect.Around(default, new(100, 104));
        p.Draw(Things.Basket(depth: Depth.Back), area);
        if (isFull)
            foreach (var x in new[] { -30, 0, 30, -15, 15 })
                p.Draw(Pictures.Get("red apple"), Rect.Around(new(x, x % 30 == 0 ? 2 : 14), new(34)));
        p.Draw(Things.Basket(depth: Depth.Front), area);
    });

    private static Picture Book(float thickness) => Draw($"book {thickness}", p =>
    {
        var y = (thickness / 2) - 46;
        p.Fill(Craft.Box(0, y, 160, thickness, 7), Colors.Blue);
        p.Fill(Craft.Box(8, y, 152, thickness - 12, 2), Color.Rgb(0xF3DDAF));
        for (var line = y - (thickness / 2) + 13; line < y + (thickness / 2) - 10; line += 8)
            p.Fill(Craft.Box(8, line, 152, 2), Color.Rgb(0xD2B27C));
        p.Fill(Craft.Box(-76, y, 12, thickness, 5), Colors.Blue.Darker(0.2f));
    });

    private static Picture Street(float width) => Draw($"street {width}", p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height, 12), Color.Rgb(0x7CC25B));
        p.Fill(Craft.Box(0, 0, width, Height), Color.White);
        p.Fill(Craft.Box(0, 0, width - 8, Height), Color.Rgb(0x6E7687));
        foreach (var y in new[] { -30, 0, 30 })
            for (var x = (-width / 2) + 48; x < (width / 2) - 20; x += 47)
                p.Fill(Craft.Box(x, y, 5, 20, 2), Color.White);
    });

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, draw);

    /// <summary>A word, the key that says it, and what is like that.</summary>
    public sealed record Word(string Text, string Key, Func<Picture> Example)
    {
        public const float CardWidth = 300, CardHeight = 190;

        /// <summary>A card with the picture, and the word below it.</summary>
        public Picture Card() => Picture.Draw($"card {Text}", CardWidth + (2 * Things.ShadowMargin), CardHeight + (2 * Things.ShadowMargin), p =>
        {
            var (card, example) = (Things.Card("", Colors.Purple, CardWidth, CardHeight), Example());
            p.Draw(card, Rect.Around(default, card.Size));
            p.Draw(example, Rect.Around(new(0, 28), example.Size * MathF.Min(Width / example.Size.X, Height / example.Size.Y)));
            p.Text(Text, Rect.Around(new(0, -45), new(220, 50)), new TextStyle { Font = Fonts.Letters, Size = 42, Color = Colors.Ink });
        });
    }
}
