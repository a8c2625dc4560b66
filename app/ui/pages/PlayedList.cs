using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>What a child has played lately, one lecture a line, as it was: also those that it left.</summary>
internal static class PlayedList
{
    public const int MostRows = 60;

    private const float Top = 330, Bottom = 24, RowHeight = 84, PictureSize = 76, TitleSize = 36, TimeSize = 27, StarSize = 44, RightWidth = 210;

    private static readonly string[] s_weekdays =
    [
        GlobalStringKeyDefine.WeekSunday, GlobalStringKeyDefine.WeekMonday, GlobalStringKeyDefine.WeekTuesday, GlobalStringKeyDefine.WeekWednesday,
        GlobalStringKeyDefine.WeekTursday, GlobalStringKeyDefine.WeekFriday, GlobalStringKeyDefine.WeekSaturday,
    ];

    public static void Build(Image panel, IReadOnlyList<PlayedLecture> plays, float inset)
    {
        var words = panel.Game.Locales;
        if (plays.Count == 0)
        {
            panel.Friend(Cast.Bimo, "curious", new(0.5f, 0), new(0, 130), 0.8f);
            panel.Text(words.Text("FamilyNothingPlayed"), TitleSize, UiNodes.Ink.WithAlpha(0.65f)).Place(new(0.5f, 0), new(0, 84), new(700, 60));
            return;
        }
        var list = panel.Scroll(name: "Plays").Fill(inset, Bottom, inset, Top);
        list.Content.Span(Corner.TopLeft, Corner.TopRight, new(0, -plays.Count * RowHeight));
        for (var i = 0; i < plays.Count; i++)
        {
            var row = list.Content.Box("Play");
            row.Span(new(0, 1), Corner.TopRight, new(0, -(i + 1) * RowHeight), new(0, -i * RowHeight));
            Fill(row, plays[i]);
        }
    }

    private static void Fill(UiRect row, PlayedLecture play)
    {
        var lecture = LectureCatalogue.Find(play.CourseCode);
        var color = lecture is null ? Palette.Violet : Color.Rgb((uint)lecture.Color);
        var ground = row.Panel(color.Lighter(0.45f), 22, "Picture").Place(Corner.Left, new(PictureSize / 2, 0), new(PictureSize));
        ground.Image(new Sprite(lecture?.Picture ?? Pictures.Get("star"))).Place(Corner.Middle, size: new(PictureSize * 0.72f));
        Line(row, lecture is null ? play.CourseCode : lecture.Title, TitleSize, 14, UiNodes.Ink, Fonts.Bold);
        Line(row, TimeOf(play.Time), TimeSize, -24, UiNodes.Ink.WithAlpha(0.6f));

        row.Image(new Sprite(Pictures.Get("star")), "Star").Place(Corner.Right, new(-170, 2), new(StarSize));
        row.Text($"{play.Stars}", TitleSize).Place(Corner.Right, new(-118, 0), new(60, 50)).Style = new() { Font = Fonts.Bold, Size = TitleSize, Color = UiNodes.Ink, Align = Corner.Left };
        if (play.IsCompleted)
            row.Panel(Palette.Green, 26, "Done").Place(Corner.Right, new(-28, 0), new(52)).Image(new Sprite(Icons.Confirm)).Fill();
    }

    private static void Line(UiRect row, string text, float size, float y, Color color, string font = "")
    {
        var line = row.Text(text);
        line.Rect.Span(Corner.Left, Corner.Right, new(PictureSize + 24, y - (size * 0.65f)), new(-RightWidth, y + (size * 0.65f)));
        line.Style = new() { Font = font, Size = size, Color = color, Align = Corner.Left, Shrinks = true, Wraps = false };
    }

    private static string TimeOf(DateTime time)
    {
        var words = Game.Current.Locales;
        var day = (Game.Current.Clock.Shown.Date - time.Date).Days switch
        {
            0 => words.Text("FamilyToday"),
            1 => words.Text("FamilyYesterday"),
            > 1 and < 7 => words.Text(s_weekdays[(int)time.DayOfWeek]),
            _ => DateWords.DayAndMonth(time),
        };
        return $"{day}, {time.ToString("H:mm", CultureInfo.InvariantCulture)}";
    }
}
