namespace Tovana.Contents.Math.Calendar;

/// <summary>A page of the large calendar whose days move by themselves.</summary>
public sealed class MonthSheet : Component
{
    private SpriteRenderer _light = null!;

    /// <summary>The pictures of the seven days, above the dates.</summary>
    public Node[] Heads { get; private set; } = [];

    /// <summary>The numbers, from the first of the month on.</summary>
    public Node[] Dates { get; private set; } = [];

    /// <summary>How much room there is to touch a date.</summary>
    public Vector2 Cell { get; private set; }

    public static MonthSheet Add(Node stage, Month month, Vector2 at)
    {
        var node = new Node("calendar", stage) { LocalPosition = new(at, 0) };
        node.Picture(MonthPage.Blank(month), default, order: 20);
        return node.Add<MonthSheet>(sheet =>
        {
            sheet.Cell = new(MonthPage.ColumnWidth - 10, MonthPage.RowHeight(month) - 10);
            sheet._light = node.Picture(s_column, new(0, MonthPage.Dates.Y + 70), order: 21);
            sheet._light.Enabled = false;
            sheet.Heads = [.. Weekday.All.Select((day, column) => node.Picture(day.Badge, MonthPage.Head(column), Weekday.BadgeSize, order: 30).Node)];
            sheet.Dates = [.. Enumerable.Range(1, month.Days).Select(date =>
                node.Words(MonthPage.Number(date), MonthPage.Date(month, date), MonthPage.NumberSize, Colors.Ink, order: 30).Node)];
        });
    }

    /// <summary>Lets the column of a day of the week shine, or none.</summary>
    public void Light(int? column)
    {
        _light.Enabled = column is not null;
        if (column is { } lit)
            (_light.Color, _light.Node.LocalPosition) = (Weekday.All[lit].Color.Lighter(0.35f), new(MonthPage.Head(lit).X, _light.Node.LocalPosition.Y, 0));
    }

    private static readonly Picture s_column = Picture.Draw("column of days", 138, 720, static p => p.Fill(Craft.Box(0, 0, 138, 720, 34), Color.White));
}
