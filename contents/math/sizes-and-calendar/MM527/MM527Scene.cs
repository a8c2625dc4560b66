using Tovana.Contents.Math.MM527.Scripts;

namespace Tovana.Contents.Math.MM527;

/// <summary>A calendar on the wall: its twelve pages, four of them at a time, three that are missing, and the last one.</summary>
public sealed class MM527Scene : Lecture
{
    private const float Ground = -450, FriendsAt = 550;
    private const int Missing = 3, InRow = 6;

    private static readonly Vector2 s_calendar = new(0, 20), s_raised = new(0, 100), s_tray = new(0, -390), s_year = new(-110, 155);

    /// <summary>The first month of each stage, the month whose picture fits nowhere there, and the words at the end.</summary>
    private static readonly (int First, int Stray, string Ending)[] s_rounds =
    [
        (1, 7, MM527_SoundKey.narr_35), (5, 12, MM527_SoundKey.narr_44), (9, 3, MM527_SoundKey.narr_53),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM527_ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Yellow);
        (scene.Share.successParticle, scene.Share.stageClearParticle) = (scene.Share.Node.Effect(Particles.Stars, order: 90), scene.Share.Node.Effect(Particles.Clear, order: 90));
        scene.Stage<MM527_Intro>(static stage => Furnish(stage, Season.Winter, s_calendar));
        foreach (var round in s_rounds)
            scene.Stage<MM527_StageClick>(stage =>
            {
                stage.room = Furnish(stage, Month.All[round.First - 1].Season, s_raised, round.First > 1 ? Month.All[round.First - 2] : null);
                (stage.months, stage.stray, stage.ending, stage.frame) = ([.. Month.All.Skip(round.First - 1).Take(4)], Month.All[round.Stray - 1], round.Ending, s_panel);
                BrightEdge.Add(stage.calendar.Node).IsForParts = true;
                Tray(stage.Node, 940);
                var order = Game.Current.Random.Shuffle(Enumerable.Range(0, 5)).ToArray();
                stage.speechBubbleNumberObjList = [.. stage.months.Select(month => Think(stage.Node, month))];
                if (round.First < 9)
                    stage.guest = stage.Node.Figure(Cast.Vezo, new(0, Ground - 60), height: 270, order: 100);
                stage.quizItemObjList = [.. stage.months.Append(stage.stray).Select((month, i) => Sticker(stage.Node, month, (order[i] - 2) * 180))];
            });
        scene.Stage<MM527_StageDrag>(BuildYear);
        scene.Stage<MM527_Outro>(static stage =>
        {
            Furnish(stage, Season.Winter, s_calendar);
            stage.vezezBubble = stage.Node.Picture(Things.Calendar("", "?").InBubble(0.5f), new(FriendsAt - 60, 250), 280, order: 50).Node;
            stage.vezezBubbleCheckImage = stage.vezezBubble.Picture(Pictures.Get("red heart"), new(45, -10), 90, order: 51).Node;
            stage.bimoBubble = stage.Node.Picture(Things.SpeechBubble(430, 190), new(60 - FriendsAt, 250), 250, order: 50).Node;
            stage.bimoBubbleObjList = [.. new[] { "wrapped gift", "cookie", "candle" }.Select((thing, i) => stage.bimoBubble.Picture(Pictures.Get(thing), new((i - 1) * 120, 15), 105, order: 51).Node)];
            (stage.xmas, stage.panel) = (Pictures.Get("wrapped gift"), s_panel);
        });
    }

    private static Panorama Furnish(MM527_Stage stage, Season season, Vector2 calendar, Month? page = null)
    {
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-FriendsAt, Ground), 0.9f, order: 10);
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(FriendsAt, Ground), 0.9f, order: 10);
        stage.calendar = FlipCalendar.Add(stage.Node, calendar, page);
        return Backdrops.ToyRoom.In(season).AddTo(stage.Node);
    }

    /// <summary>The whole year in two rows, and below it what is missing.</summary>
    private static void BuildYear(MM527_StageDrag stage)
    {
        const float CardHeight = 240, Apart = 190, RowApart = 250;
        Backdrops.Classroom.AddTo(stage.Node);
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(-560, Ground - 30), 0.62f, order: 45);
        stage.Node.Picture(s_board, s_year, order: 10);
        Tray(stage.Node, 760);
        Month[] missing = [.. Game.Current.Random.Shuffle(Month.All).Take(Missing)];
        foreach (var (i, month) in Month.All.Index())
        {
            var at = s_year + new Vector2(((i % InRow) - ((InRow - 1) / 2f)) * Apart, (i < InRow ? 0.5f : -0.5f) * RowApart);
            var place = stage.Node.Picture(MonthCard.Make(month, !missing.Contains(month)), at, CardHeight, order: 20).Node;
            place.Area(new(Apart, RowApart));
            stage.year.Add(place.Add<DropPlace>(own => (own.Takes, own.IsForOneKind) = (piece => stage.quizDragItemList.Exists(item => item.Card == piece && item.Month == month), true)));
        }
        foreach (var (i, month) in missing.Index())
        {
            var card = stage.Node.Picture(MonthCard.Make(month), s_tray + new Vector2((i - 1) * 230, 0), CardHeight, order: 40).Node;
            card.Area(new(200, CardHeight));
            stage.quizDragItemList.Add((card.Add<LoosePiece>(), month));
        }
    }

    /// <summary>A bubble above whoever tells about the month: Vezez and Bimo in turn.</summary>
    private static Node Think(Node stage, Month month)
    {
        var side = month.Number % 2 == 0 ? -1 : 1;
        return stage.Picture(Things.Numeral($"{month.Number}", month.Color.Darker(0.3f)).InBubble(side * 0.5f), new(side * (FriendsAt - 20), 70), 230, order: 50).Node;
    }

    private static Node Sticker(Node stage, Month month, float x)
    {
        var sticker = new Node($"picture of month {month.Number}", stage) { LocalPosition = new(s_tray + new Vector2(x, 0), 0) };
        sticker.Picture(s_sticker, default, order: 40);
        sticker.Picture(month.Picture, default, 124, order: 41);
        sticker.Area(new(170, 170));
        return sticker;
    }

    private static void Tray(Node stage, float width)
    {
        const float Height = 220;
        var tray = Picture.Draw($"tray {width}", width + 40, Height + 40, p =>
        {
            var board = Craft.Box(0, 0, width, Height, 60);
            p.Lift(board, 10);
            p.Solid(board, Colors.Wood.Sunny(0.25f), 14);
        });
        stage.Picture(tray, s_tray, order: 30);
    }

    private static readonly Picture s_panel = Picture.Draw("frame on a page", 230, 150, static p => p.Stroke(Craft.Box(0, 0, 212, 134, 50), Colors.Orange, 12));

    private static readonly Picture s_sticker = Picture.Draw("sticker", 176, 176, static p => p.Solid(Shape.Circle(82), Color.Rgb(0xFFFDF8), 10));

    private static readonly Picture s_board = Picture.Draw("board for a year", 1230, 590, static p =>
    {
        var board = Craft.Box(0, 0, 1190, 550, 50);
        p.Lift(board, 12);
        p.Solid(board, Color.Rgb(0xFFF3D6), 14);
    });
}
