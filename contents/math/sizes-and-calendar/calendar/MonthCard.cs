namespace Tovana.Contents.Math.Calendar;

/// <summary>A month on one sheet: its number on its colour, and its picture.</summary>
public static class MonthCard
{
    public const float Width = 480, Height = 580;

    /// <summary>How far its picture reaches beyond it.</summary>
    public const float Margin = 24;

    private const float HeadHeight = 130;

    /// <summary>Where its number is, seen from the middle.</summary>
    public static Vector2 Title { get; } = new(0, (Height - HeadHeight) / 2);

    private static readonly Color s_cover = Color.Rgb(0xF26D6D);

    /// <summary>All pictures of the year.</summary>
    public static Picture Cover { get; } = Sheet("cover of a calendar", s_cover, static p =>
    {
        foreach (var (i, month) in Month.All.Index())
            p.Draw(month.Picture, Rect.Around(new(((i % 3) - 1) * 140, 140 - (i / 3 * 118)), new(104)));
    });

    /// <param name="isKnown">Whether its picture is seen; else one is asked for it.</param>
    public static Picture Make(Month month, bool isKnown = true) => Sheet($"card of month {month.Number} {isKnown}", month.Color, p =>
    {
        var style = new TextStyle { Font = Fonts.Letters, Size = 120, Color = Colors.Ink, Align = new(0.5f) };
        p.Fill(Craft.Box(0, (Height - HeadHeight) / 2, 190, 116, 58), Color.White);
        p.Text(MonthPage.Number(month.Number), Rect.Around(new(0, (Height - HeadHeight) / 2), new(190, 120)), style);
        if (isKnown)
            p.Draw(month.Picture, Rect.Around(new(0, -HeadHeight / 2), new(360)));
        else
            p.Text("?", Rect.Around(new(0, -HeadHeight / 2), new(360)), style with { Size = 330, Color = month.Color.Darker(0.25f) });
    });

    private static Picture Sheet(string name, Color color, Action<Painter> draw) => Picture.Draw(name, Width + (2 * Margin), Height + (2 * Margin), p =>
    {
        var sheet = Craft.Box(0, 0, Width, Height, 40);
        p.Lift(sheet, 10);
        p.Solid(sheet, Color.Lerp(color, Color.White, 0.8f), 14);
        p.Within(sheet, p => p.Fill(Craft.Box(0, (Height - HeadHeight) / 2, Width, HeadHeight), color));
        p.Stroke(sheet, color, 10);
        draw(p);
    });
}
