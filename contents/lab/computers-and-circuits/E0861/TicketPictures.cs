namespace Tovana.Contents.Exp.E0861;

/// <summary>The ticket machine with its pages, and the ticket.</summary>
internal static class TicketPictures
{
    /// <summary>The age on the first choice.</summary>
    public const int Youngest = 4;

    public const float TicketWidth = 620, TicketHeight = 290;

    public static IReadOnlyList<Color> Colours { get; } = [Colors.Yellow, Colors.Orange, Colors.Green, Colors.Blue, Colors.Purple];

    /// <summary>The keys of what is written for the seats, from the nearest to the highest.</summary>
    public static IReadOnlyList<string> Rows { get; } = [GlobalStringKeyDefine.E0861_3, GlobalStringKeyDefine.E0861_4, GlobalStringKeyDefine.E0861_5];

    /// <summary>The machine: a large screen, and the slot for tickets below it.</summary>
    public static Picture Machine { get; } = Picture.Draw("ticket machine", 1000, 1000, static p =>
    {
        p.Lift(Craft.Box(0, 0, 960, 980, 70), 14);
        p.Solid(Craft.Box(0, 0, 960, 980, 70), Color.Rgb(0xE4566E), 18);
        p.Fill(Craft.Box(0, 76, 880, 700, 40), Color.Rgb(0x7A2B4C));
        p.Fill(Craft.Box(0, 80, 850, 672, 30), Color.Rgb(0xFFF6E6));
        foreach (var x in new[] { -400f, 400 })
            for (var i = 0; i < 3; i++)
                p.Fill(Shape.Circle(new(x, -330 - (i * 44)), 13), i % 2 == 0 ? Colors.Yellow : Color.White);
    });

    /// <summary>Before it lies the ticket, behind it the machine's inside.</summary>
    public static Picture Slot { get; } = Picture.Draw("slot for tickets", 720, 44, static p =>
    {
        p.Fill(Craft.Box(0, 0, 700, 36, 18), Color.Rgb(0x4A1A33));
        p.Fill(Craft.Box(0, -3, 670, 18, 9), Color.Rgb(0x1F0B18));
    });

    /// <summary>A hall seen from the last row: the seats of one row, near the stage, in the middle or high up.</summary>
    public static Picture Seats(int row) => Picture.Draw($"seats of row {row}", 240, 330, p =>
    {
        var color = new[] { Colors.Red, Colors.Blue, Colors.Green }[row];
        p.Solid(Craft.Box(0, 0, 230, 320, 36), Color.Lerp(color, Color.White, 0.72f), 10);
        // The further away, the smaller is the stage.
        var size = 1 - (row * 0.27f);
        p.At(Craft.Turned(0, 62, 0, size), static p =>
        {
            p.Fill(Craft.Box(0, 0, 190, 126, 14), Color.Rgb(0xFFE9A8));
            foreach (var side in new[] { -1, 1 })
                p.Solid(Craft.Box(side * 78, 0, 40, 130, 10), Color.Rgb(0xC63D54), 6);
            p.Fill(Craft.Box(0, -62, 196, 16, 5), Colors.Wood);
            p.Draw(Cast.Vezez.ToPicture("greeting", 0.3f), Rect.Around(new(0, -6), new(92, 110)));
        });
        for (var seat = -1; seat <= 1; seat++)
        {
            p.Solid(Craft.Box(seat * 66, -78, 54, 54, 16), color, 8);
            p.Solid(Craft.Box(seat * 66, -108, 60, 22, 9), color.Darker(0.15f), 5);
        }
        p.Text("ABC"[row].ToString(), Rect.Around(new(0, -138), new(80, 44)), new TextStyle { Size = 44, Color = Colors.Ink });
    });

    /// <summary>A cake with a candle for each year.</summary>
    public static Picture Age(int years) => Picture.Draw($"{years} years", 190, 270, p =>
    {
        p.Draw(Things.Card($"{years}", Colors.Pink, 180, 180), Rect.Around(new(0, -40), new(184)));
        for (var i = 0; i < years; i++)
        {
            var x = (i - ((years - 1) / 2f)) * 22;
            p.Fill(Craft.Box(x, 76, 9, 46, 4), Colors.Eight[i % 8]);
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 112), new(13, 22))), Color.Rgb(0xFFB52E));
        }
    });

    public static Picture Ticket(Color color) => Picture.Draw($"concert ticket {color}", TicketWidth, TicketHeight, p =>
    {
        var paper = Craft.Box(0, 0, TicketWidth - 16, TicketHeight - 16, 30);
        foreach (var y in new[] { -1, 1 })
            paper = paper.Cut(Shape.Circle(new(165, y * (TicketHeight - 16) / 2), 22));
        p.Lift(paper);
        p.Solid(paper, color, 8);
        p.Fill(Craft.Box(-72, 0, 430, TicketHeight - 60, 18), Color.White.WithAlpha(0.82f));
        for (var y = -90; y <= 90; y += 30)
            p.Fill(Shape.Circle(new(165, y), 6), Color.White);
        p.Draw(Pictures.Get("musical notes"), Rect.Around(new(232, 0), new(96)));
    });

    public static Picture Choice(Color color) => Picture.Draw($"colour to choose {color}", 130, 130, p => p.Solid(Shape.Circle(62), color, 10));

    /// <summary>Lies around what is chosen.</summary>
    public static Picture Mark(Vector2 size, float corner) => Picture.Draw($"mark {size} {corner}", size.X + 30, size.Y + 30, p =>
        p.Stroke(Craft.Box(0, 0, size.X + 8, size.Y + 8, corner), Color.Rgb(0xFF8A1E), 14));
}
