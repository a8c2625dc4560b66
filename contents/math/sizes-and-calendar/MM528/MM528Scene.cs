using Tovana.Contents.Math.MM528.Scripts;

namespace Tovana.Contents.Math.MM528;

/// <summary>A dog that can hardly wait: for the sea, for its birthday, and for Christmas.</summary>
public sealed class MM528Scene : Lecture
{
    private const int Week = 7;

    private static readonly Vector2 s_friend = new(-540, -450), s_page = new(190, -45), s_bubble = new(-530, 185);

    private static readonly Round s_sea = new(Season.Summer, Opens: 3, Asked: 6, "beach with umbrella", [(1, ""), (3, MM528_SoundKey.Tuesday_1), (5, MM528_SoundKey.Thursday_1)],
        new([MM528_SoundKey.narr_0, MM528_SoundKey.narr_1], MM528_SoundKey.narr_2, MM528_SoundKey.narr_3, MM528_SoundKey.OtherWay_1, MM528_SoundKey.narr_37, MM528_SoundKey.narr_16, MM528_SoundKey.narr_17, MM528_SoundKey.Twice_1, MM528_SoundKey.narr_18, MM528_SoundKey.narr_19));

    private static readonly Round s_birthday = new(Season.Spring, Opens: 7, Asked: 4, "birthday cake", [(4, ""), (2, MM528_SoundKey.Wednesday_2), (7, MM528_SoundKey.Monday_2)],
        new([], MM528_SoundKey.narr_20, MM528_SoundKey.narr_21, MM528_SoundKey.OtherWay_2, MM528_SoundKey.narr_40, MM528_SoundKey.narr_22, MM528_SoundKey.narr_23, MM528_SoundKey.Twice_2, MM528_SoundKey.narr_24, MM528_SoundKey.narr_25));

    private static readonly Round s_christmas = new(Season.Winter, Opens: 9, Asked: 11, "wrapped gift", [(25, ""), (6, MM528_SoundKey.Thursday_3), (1, MM528_SoundKey.Saturday_3)],
        new([MM528_SoundKey.narr_26], MM528_SoundKey.narr_27, MM528_SoundKey.narr_28, MM528_SoundKey.OtherWay_3, MM528_SoundKey.narr_43, MM528_SoundKey.narr_29, MM528_SoundKey.narr_30, MM528_SoundKey.Twice_3, MM528_SoundKey.narr_31, MM528_SoundKey.narr_32));

    /// <summary>What hangs on the tree, and where.</summary>
    private static readonly (string Thing, Vector2 At)[] s_ornaments = [("star", new(0, 205)), ("bell", new(-62, 10)), ("red heart", new(70, -40)), ("cookie", new(-50, -135))];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM528_ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Pink);
        var share = scene.Share;
        (share.successParticle, share.stageClearParticle) = (share.Node.Effect(Particles.Stars, order: 90), share.Node.Effect(Particles.Clear, order: 90));
        scene.Stage<MM528_Stage>(static stage => Furnish(stage, s_sea));
        scene.Stage<MM528_Stage>(static stage => Furnish(stage, s_birthday));
        scene.Stage<MM528_TreeStage>(static stage =>
        {
            Furnish(stage, s_christmas);
            AddTree(stage);
        });
    }

    private static void Furnish(MM528_Stage stage, Round round)
    {
        var month = Month.All[round.Asked];
        Backdrops.Kitchen.In(round.Season).AddTo(stage.Node);
        (stage.month, stage.lines) = (round.Asked, round.Lines);
        stage.friend = stage.Node.Figure(Cast.Dodu, s_friend, 1.05f, order: 10);
        stage.speechBubble = stage.Node.Picture(month.Picture.InBubble(0), s_bubble, 300, order: 50).Node;
        stage.calendar = MM528_Calendar.Add(stage.Node, s_page, round.Opens);
        var cell = new Vector2(MonthPage.ColumnWidth - 8, MonthPage.RowHeight(month) - 2);
        var day = Picture.Draw($"day with {round.Thing}", cell.X, cell.Y, p =>
        {
            p.Fill(Craft.Box(0, 0, cell.X, cell.Y, 30), Color.Rgb(0xFFFDF8));
            p.Draw(Pictures.Get(round.Thing), Rect.Around(default, new(78)));
        });
        stage.heads = [.. Weekday.All.Select((day, column) =>
        {
            var head = stage.calendar.Node.Picture(day.Badge, MonthPage.Head(column), Weekday.BadgeSize, order: 60).Node;
            head.Area(new(Weekday.BadgeSize));
            return head;
        })];
        stage.quizItemObjList = [.. round.Dates.Select(date =>
        {
            var spot = DaySpot.Add(stage.calendar.Node, MonthPage.Date(month, InSomeWeek(date.Date)), cell, order: 61);
            spot.Node.Picture(day, default, cell.Y, order: 60);
            return (spot, date.Why);
        })];
    }

    /// <summary>A date of the first week stands for that day of the week, wherever it lies.</summary>
    private static int InSomeWeek(int date) => date > Week ? date : date + (Week * Game.Current.Random.Range(0, 4));

    private static void AddTree(MM528_TreeStage stage)
    {
        const float Size = 110;
        var tree = new Vector2(-190, -10);
        stage.quizPanel = stage.calendar.Node.Picture(s_panel, MonthPage.Dates, order: 65).Node;
        stage.quizPanel.Picture(s_tree, tree, order: 66);
        stage.ornaments = [.. s_ornaments.Select((ornament, i) =>
        {
            var piece = stage.quizPanel.Picture(Pictures.Get(ornament.Thing), new(190 + (i % 2 * 170), 95 - (i / 2 * 190)), Size + 20, order: 70).Node;
            piece.Area(new(Size + 30));
            var place = stage.quizPanel.Picture(Pictures.Get(ornament.Thing), tree + ornament.At, Size, order: 67);
            place.Color = Color.Rgb(0x000000, 0.45f);
            place.Node.Area(new(Size + 10));
            var loose = piece.Add<LoosePiece>();
            // On the tree it is as small as its shadow.
            place.Node.Add<DropPlace>(own => (own.Takes, own.SizeOf) = (dropped => dropped == loose, static _ => Size / (Size + 20)));
            return (loose, place.Node);
        })];
    }

    private static readonly Picture s_panel = Picture.Draw("page with a tree", 980, 555, static p => p.Fill(Craft.Box(0, 0, 980, 555, 40), Color.Rgb(0xDDF1FB)));

    private static readonly Picture s_tree = Picture.Draw("bare tree", 460, 540, static p =>
    {
        p.Solid(Craft.Box(0, -230, 60, 70, 10), Colors.Brown, 10);
        foreach (var (top, bottom, width) in new[] { (-20, -205, 420), (110, -90, 330), (215, 40, 230) })
            p.Solid(Shape.Rounded(24, new(0, top + 40), new(width / 2f, bottom), new(-width / 2f, bottom)), Color.Rgb(0x3FA56B), 14);
    });

    /// <param name="Opens">The month that lies open at first: 0 for January.</param>
    /// <param name="Asked">The month to be found.</param>
    /// <param name="Thing">What the friend waits for.</param>
    /// <param name="Dates">Days to choose from, the right one first, and the keys of what is wrong with the others.</param>
    private sealed record Round(Season Season, int Opens, int Asked, string Thing, (int Date, string Why)[] Dates, MM528_Lines Lines);
}
