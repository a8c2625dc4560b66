using Tovana.Contents.Math.MM526.Scripts;

namespace Tovana.Contents.Math.MM526;

/// <summary>A rabbit with a calendar: when does his grandmother come?</summary>
public sealed class MM526Scene : Lecture
{
    private const int FirstThursday = 4, DaysInWeek = 7;
    private const float SmallPage = 0.34f;

    private static readonly Vector2 s_friend = new(-540, -450), s_page = new(190, -45), s_clock = new(-125, 215), s_smallPage = new(230, 215), s_bubble = new(-530, 190);

    private static readonly Picture[] s_doings = [Pictures.Get("musical notes"), Pictures.Get("artist palette"), Pictures.Get("soccer ball"), Weekday.SwimRing, Pictures.Get("books")];

    /// <summary>October, which begins on a Monday.</summary>
    private static Month Page => Month.All[9];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, DaysInWeek);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM526_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6B26B));
        (scene.Share.successParticle, scene.Share.stageClearParticle) = (scene.Share.Node.Effect(Particles.Stars, order: 80), scene.Share.Node.Effect(Particles.Clear, order: 80));
        scene.Stage<MM526_IntroStage>(static stage =>
        {
            Furnish(stage, Backdrops.Room);
            stage.clock = stage.Node.Picture(Things.Clock(3), s_clock, 250, order: 20).Node;
            stage.calendar = MonthSheet.Add(stage.Node, Page, s_smallPage).Node;
            stage.calendar.LocalScale = new(SmallPage, SmallPage, 1);
            stage.calendarMoveTarget = new(s_page, 0);
            // The large calendar will need that room.
            stage.friend.Node.LocalPosition = new(60, s_friend.Y, 0);
            stage.spineMoveTarget = s_friend.X;
            stage.quizItemObjList = [DaySpot.Add(stage.Node, s_clock, new(270, 270)), DaySpot.Add(stage.Node, s_smallPage, new Vector2(MonthPage.Width + 50, MonthPage.Height + 50) * SmallPage)];
        });
        scene.Stage<MM526_WeekStage>(static stage =>
        {
            Furnish(stage, Backdrops.Room);
            stage.sheet = MonthSheet.Add(stage.Node, Page, s_page);
            stage.page = DaySpot.Add(stage.sheet.Node, default, new(MonthPage.Width, MonthPage.Height));
            stage.quizItemObjList = [.. Enumerable.Range(0, DaysInWeek).Select(day => DaySpot.Add(stage.sheet.Node, MonthPage.Head(day), new(126, 126)))];
            stage.stage2_endBG = Week(stage.sheet.Node);
        });
        scene.Stage<MM526_SwimmingStage>(static stage =>
        {
            Furnish(stage, Backdrops.Bathroom);
            stage.sheet = MonthSheet.Add(stage.Node, Page, s_page);
            stage.quizItemObjList = [.. Enumerable.Range(0, 4).Select(week => Date(stage.sheet, FirstThursday + (week * DaysInWeek)))];
            stage.mark = Weekday.SwimRing;
            stage.speechBubble = stage.Node.Picture(Weekday.SwimRing.InBubble(0), s_bubble, 300, order: 50).Node;
            stage.stage3_effectObj = stage.Node.Picture(s_marker, default, order: 29).Node;
        });
        scene.Stage<MM526_KindergartenStage>(static stage =>
        {
            Furnish(stage, Backdrops.Classroom);
            stage.sheet = MonthSheet.Add(stage.Node, Page, s_page);
            stage.quizItemObjList = [.. Enumerable.Range(1, s_doings.Length).Select(date => Date(stage.sheet, date))];
            stage.doings = s_doings;
            stage.speechBubble = stage.Node.Picture(Pictures.Get("backpack").InBubble(0), s_bubble, 300, order: 50).Node;
        });
    }

    private static void Furnish(MM526_Stage stage, Backdrop place)
    {
        place.In(Season.Autumn).AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Vovev, s_friend, 1.05f, order: 35);
    }

    private static DaySpot Date(MonthSheet sheet, int date) => DaySpot.Add(sheet.Node, MonthPage.Date(Page, date), sheet.Cell);

    /// <summary>Seven days in a ring: after the last one the first comes again.</summary>
    private static Node Week(Node calendar)
    {
        const float Radius = 205, Size = 140;
        var week = calendar.Picture(s_plate, MonthPage.Dates, order: 60).Node;
        foreach (var (i, day) in Weekday.All.Index())
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / DaysInWeek);
            week.Picture(day.Badge, new Vector2(sin, cos) * Radius, Size, order: 61);
        }
        return week;
    }

    private static readonly Picture s_plate = Picture.Draw("plate for a week", 980, 590, static p =>
    {
        p.Fill(Craft.Box(0, 0, 980, 590, 40), Color.Rgb(0xFFF3D6));
        p.Stroke(Shape.Circle(205), Color.Rgb(0xF6C46B), 26);
    });

    private static readonly Picture s_marker = Picture.Draw("marker of a day", 140, 110, static p => p.Fill(Craft.Box(0, 0, 134, 104, 34), Color.Rgb(0xFFD24A)));
}
