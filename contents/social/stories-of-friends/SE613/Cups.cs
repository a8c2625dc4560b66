namespace Tovana.Contents.Social.SE613;

/// <summary>The cups of the carousel, as tickets and bubbles show them.</summary>
internal static class Cups
{
    public const float TicketWidth = 250, TicketHeight = 150;

    private const float Width = 110, Height = 90, Apart = 120;

    public static Picture Ticket(Color color) => Picture.Draw($"ticket {color}", TicketWidth + 20, TicketHeight + 20, p =>
    {
        var paper = Craft.Box(0, 0, TicketWidth, TicketHeight, 18).Cut(Shape.Circle(new(-TicketWidth / 2, 0), 20)).Cut(Shape.Circle(new(TicketWidth / 2, 0), 20));
        p.Lift(paper);
        p.Solid(paper, Color.Lerp(color, Color.White, 0.72f), 8);
        p.Stroke(Craft.Box(0, 3, TicketWidth - 70, TicketHeight - 30, 12), color, 6);
        p.Draw(Cup(color), Rect.Around(new(0, 2), new(Width, Height)));
    });

    /// <summary>Puts the cups that somebody likes side by side into a bubble of this height.</summary>
    public static Node[] AddTo(SpriteRenderer bubble, IReadOnlyList<Color> colors, float height)
    {
        var size = height / Bubble(colors.Count).Size.Y;
        return [.. colors.Zip(Arrange.Row(colors.Count, Apart), (color, spot) => bubble.Node.Picture(Cup(color), spot * size, Height * size, bubble.SortingOrder + 1).Node)];
    }

    /// <summary>Has room for so many cups.</summary>
    public static Picture Bubble(int cups) => Things.SpeechBubble((cups * Apart) + 90, Height + 90, tail: 0);

    private static Picture Cup(Color color) => Picture.Draw($"cup {color}", Width, Height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -34), new(100, 18))), Color.White);
        p.Stroke(Shape.Circle(new(38, 4), 14), color.Darker(0.12f), 8);
        p.Solid(Shape.Draw(static o => o.Move(-44, 34).Line(40, 34).Curve(40, -36, 20, -36).Line(-24, -36).Curve(-44, -36, -44, 34).Close()), color, 7);
        p.Fill(Shape.Ellipse(Rect.Around(new(-2, 34), new(84, 16))), color.Darker(0.35f));
    });
}
