namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>How far pictures of cards and buttons reach beyond the thing itself, for its shadow.</summary>
    public const float ShadowMargin = 16;

    private const float CardWidth = 220, CardHeight = 280;

    /// <summary>A card with a number, a letter or a word, or an empty one with a coloured edge.</summary>
    public static Picture Card(string text = "", Color? color = null, float width = CardWidth, float height = CardHeight)
    {
        var edge = color ?? Colors.Blue;
        return Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
        {
            var radius = MathF.Min(width, height) * 0.15f;
            var card = Craft.Box(0, 0, width, height, radius);
            p.Lift(card);
            p.Solid(card, edge, 7);
            p.Fill(Craft.Box(0, 3, width - 26, height - 32, radius * 0.68f), Color.Lerp(edge, Color.White, 0.88f));
            if (text.Length > 0)
                p.Text(text, Rect.Around(Vector2.Zero, new(width * 0.76f, height * 0.7f)), Letters(height * 0.62f, edge.Darker(0.12f)));
        }, $"{text} {edge}");
    }

    /// <summary>A picture on a card.</summary>
    public static Picture OnCard(this Picture picture, Color? color = null, float width = CardWidth, float height = CardHeight) =>
        picture.On(Card("", color, width, height), new(width * 0.72f, height * 0.72f));

    /// <summary>A picture in a bubble of speech.</summary>
    public static Picture InBubble(this Picture picture, float tail = -0.5f)
    {
        const float Room = 90;
        return picture.On(SpeechBubble(picture.Size.X + Room, picture.Size.Y + Room, tail), picture.Size);
    }

    /// <summary>A square wooden tile with a number or a letter.</summary>
    public static Picture Tile(string text, Color? color = null, float size = 130) => Make(size + 8, size + 8, p =>
    {
        p.Solid(Craft.Box(0, 0, size, size, size * 0.2f), Color.Rgb(0xF3CE93), size * 0.09f);
        p.Fill(Craft.Box(0, size * 0.045f, size * 0.84f, size * 0.8f, size * 0.14f), Color.Rgb(0xFBE3B8));
        p.Text(text, Rect.Around(new(0, size * 0.045f), new(size * 0.8f)), Letters(size * 0.9f, color ?? Colors.Ink));
    }, $"{text} {color}");

    /// <summary>An empty place that waits for a card or a thing.</summary>
    public static Picture Slot(float width = CardWidth, float height = CardHeight, float radius = 28) => Make(width, height, p =>
    {
        var hole = Craft.Box(0, 0, width, height, radius);
        p.Fill(hole, Colors.Ink.WithAlpha(0.13f));
        p.Fill(hole.Cut(hole.Move(0, -8)), Colors.Ink.WithAlpha(0.12f));
        p.Fill(hole.Cut(hole.Move(0, 4)), Color.White.WithAlpha(0.5f));
    }, $"{radius}");

    /// <summary>A frame for a photo or a picture, which shows through it.</summary>
    public static Picture Frame(float width = 400, float height = 320, Color? color = null)
    {
        var wood = color ?? Colors.Wood;
        return Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
        {
            var hole = Craft.Box(0, 0, width - 88, height - 88, 6);
            var inner = Craft.Box(0, 0, width - 56, height - 56, 10);
            var frame = Craft.Box(0, 0, width, height, 22);
            p.Within(Craft.Box(0, 0, width + (2 * ShadowMargin), height + (2 * ShadowMargin)).Cut(hole), p => p.Lift(frame));
            p.Fill(inner.Cut(hole), Colors.Cream);
            p.Fill(hole.Common(inner).Cut(hole.Move(0, -6)), Color.Black.WithAlpha(0.12f));
            p.Solid(frame.Cut(inner), wood, 8);
        }, $"{wood}");
    }

    /// <summary>A bubble with what somebody says; its tail hangs below, from -1 at the left to 1 at the right.</summary>
    public static Picture SpeechBubble(float width = 420, float height = 260, float tail = -0.5f, Color? color = null) =>
        Bubble(width, height, color, $"{tail}", p =>
        {
            var x = tail * ((width / 2) - 70);
            var lean = tail == 0 ? 0 : MathF.Sign(tail) * 34;
            return Shape.Draw(o => o.Move(x - 32, -height * 0.4f).Curve(x - 12 + (lean * 0.2f), -(height / 2) - 20, x + lean, -(height / 2) - 44).Curve(x + 26 + (lean * 0.6f), -(height / 2) - 14, x + 32, -height * 0.4f).Close());
        });

    /// <summary>A bubble with what somebody thinks.</summary>
    public static Picture ThoughtBubble(float width = 420, float height = 260, float tail = -0.5f, Color? color = null) =>
        Bubble(width, height, color, $"{tail}", p =>
        {
            var x = tail * ((width / 2) - 70);
            var lean = tail == 0 ? 12 : MathF.Sign(tail) * 26;
            return Shape.Circle(new(x, -(height / 2) - 10), 17).Add(Shape.Circle(new(x + lean, -(height / 2) - 36), 10));
        });

    /// <summary>A wooden sign on a post.</summary>
    public static Picture Sign(string text, float width = 260, Color? color = null)
    {
        var wood = color ?? Colors.Wood;
        return Make(width + 20, 300, p =>
        {
            p.Solid(Craft.Box(0, -40, 30, 216, 10), wood.Darker(0.25f), 8);
            p.Solid(Craft.Box(0, 68, width, 130, 24), wood, 12);
            p.Fill(Craft.Box(0, 74, width - 32, 92, 16), wood.Sunny(0.3f));
            p.Text(text, Rect.Around(new(0, 74), new(width - 50, 84)), Letters(76, Color.Rgb(0x6B4226)));
        }, $"{text} {wood}");
    }

    /// <summary>Puts a picture into the middle of another one, as large as it fits into this room.</summary>
    public static Picture On(this Picture picture, Picture ground, Vector2 room) => picture.Once($"on {ground}", name => Picture.Draw(name, ground.Size.X, ground.Size.Y, p =>
    {
        ground.Draw(p);
        p.Draw(picture, Fit(picture, room));
    }));

    private static Picture Bubble(float width, float height, Color? color, string details, Func<Painter, Shape> tail, [System.Runtime.CompilerServices.CallerMemberName] string name = "") =>
        // The tail needs the same room above, so that the bubble's middle is the picture's.
        Make(width + (2 * ShadowMargin), height + 110, p =>
        {
            var bubble = Craft.Box(0, 0, width, height, MathF.Min(width, height) * 0.3f).Add(tail(p));
            p.Lift(bubble);
            p.Fill(bubble, color ?? Color.White);
        }, $"{color} {details}", name);
}
