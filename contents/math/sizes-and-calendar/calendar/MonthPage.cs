using System.Globalization;

namespace Tovana.Contents.Math.Calendar;

/// <summary>How a page of the large calendar looks, and what is where on it, seen from its middle.</summary>
public static class MonthPage
{
    public const float Width = 1040, Height = 850, ColumnWidth = 142, NumberSize = 64;

    private const float Margin = 40, TitleHeight = 130, HeadY = 222, DatesTop = 150, DatesBottom = -410;

    private static readonly Color s_paper = Color.Rgb(0xFFFDF8);

    public static Vector2 Title { get; } = new(0, (Height - TitleHeight) / 2);

    /// <summary>The middle of all dates.</summary>
    public static Vector2 Dates { get; } = new(0, (DatesTop + DatesBottom) / 2);

    /// <summary>Where the picture of a day of the week stands, from 0 for Sunday.</summary>
    public static Vector2 Head(int column) => new((column - 3) * ColumnWidth, HeadY);

    public static Vector2 Date(Month month, int date)
    {
        var place = month.FirstColumn + date - 1;
        return new(((place % 7) - 3) * ColumnWidth, DatesTop - (((place / 7) + 0.5f) * RowHeight(month)));
    }

    public static float RowHeight(Month month) => (DatesTop - DatesBottom) / ((month.FirstColumn + month.Days + 6) / 7);

    /// <summary>A page without days, for those that move by themselves.</summary>
    public static Picture Blank(Month month) => Make($"blank page {month.Number}", p => DrawPaper(p, month));

    public static Picture Full(Month month) => Make($"page {month.Number}", p =>
    {
        DrawPaper(p, month);
        for (var column = 0; column < 7; column++)
            p.Draw(Weekday.All[column].Badge, Rect.Around(Head(column), new(Weekday.BadgeSize)));
        var style = new TextStyle { Font = Fonts.Letters, Size = NumberSize, Color = Colors.Ink, Align = new(0.5f) };
        for (var date = 1; date <= month.Days; date++)
            p.Text(Number(date), Rect.Around(Date(month, date), new(ColumnWidth, NumberSize)), style);
    });

    /// <summary>The round picture of a month at the top of its page.</summary>
    public static Picture Badge(Month month) => Picture.Draw($"badge of month {month.Number}", 124, 124, p => DrawBadge(p, month, default));

    internal static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static Picture Make(string name, Action<Painter> draw) => Picture.Draw(name, Width + (2 * Margin), Height + (2 * Margin), draw);

    private static void DrawPaper(Painter p, Month month)
    {
        var page = Craft.Box(0, 0, Width, Height, 44);
        p.Lift(page, 12);
        p.Solid(page, s_paper, 14);
        p.Within(page, p => p.Fill(Shape.Box(Rect.Around(Title, new(Width, TitleHeight))), month.Color));
        DrawBadge(p, month, Title);
        foreach (var x in new[] { -400, -125, 125, 400 })
        {
            p.Fill(Shape.Circle(new(x, Title.Y + 14), 16), month.Color.Darker(0.3f));
            p.Fill(Craft.Box(x, Title.Y + 52, 20, 86, 10), Colors.Steel.Darker(0.12f));
        }
    }

    private static void DrawBadge(Painter p, Month month, Vector2 at)
    {
        p.Fill(Shape.Circle(at, 60), s_paper);
        p.Draw(month.Picture, Rect.Around(at, new(94)));
    }
}
