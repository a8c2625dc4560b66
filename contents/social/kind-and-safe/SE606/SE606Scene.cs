using Tovana.Contents.Social.SE606.Scripts;

namespace Tovana.Contents.Social.SE606;

/// <summary>A splash, something white in the dark, a bang and applause: what does it feel like inside?</summary>
public sealed class SE606Scene : TalkScene
{
    private const float Ground = -215, HeroAt = -430, Tail = -0.6f, Road = -430, Outside = 1500;
    private const int Order = 30;

    private static readonly Vector2 s_bubble = new(-110, 225);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC7D8F5));
        scene.Stage<CarStage>(static stage =>
        {
            Meet(stage, Backdrops.Street.WithRoad, Cast.Dodu, Mood.Angry, SE606_SoundKey.narr_0, SE606_SoundKey.narr_1_1,
                new(SE606_SoundKey.narr_7, new(Colors.Red, Mood.Angry, "jump", 0.2f, "fire")), new(SE606_SoundKey.narr_8, new(Colors.Yellow, Mood.Glad, "dance", 0.3f, "sun"), SE606_SoundKey.no_8), new(SE606_SoundKey.narr_9, new(Colors.Purple, Mood.Tired, "idle", 0, "zzz"), SE606_SoundKey.no_9));
            for (var i = 0; i < 7; i++)
                stage.Node.Picture(s_slat, new(HeroAt - 190 + (i * 64), Ground + 60), 150, Order + 2);
            stage.puddle = stage.Node.Picture(s_puddle, new(-200, Road - 20), 70, Order + 3).Node;
            stage.car = stage.Node.Figure(Vehicles.Get("car"), new(Outside, Road), order: Order + 5, looksLeft: true);
            stage.spots = [.. new Vector2[] { new(-50, 210), new(38, 260), new(10, 160), new(-24, 320) }.Select(at => stage.hero.Node.Picture(s_mud, at, 44, Order + 1).Node)];
        });
        scene.Stage<GhostStage>(static stage =>
        {
            Meet(stage, Backdrops.Garden, Cast.Vezo, Mood.Afraid, SE606_SoundKey.task_2, SE606_SoundKey.narr_3,
                new(SE606_SoundKey.narr_10, new(Colors.Blue, Mood.Afraid, "shiver", 0.2f, "beating heart")), new(SE606_SoundKey.narr_11, new(Colors.Orange, Mood.Proud, "hands_on_hips", 0, "trophy"), SE606_SoundKey.no_11), new(SE606_SoundKey.narr_12, new(Colors.Yellow, Mood.Glad, "idle", 0, "sun"), SE606_SoundKey.no_12));
            stage.garden = stage.Node.Find<Panorama>()!.FadesInto(Daytime.Night);
            var (left, right, top) = (70f, 690f, 190f);
            foreach (var x in new[] { left, right })
                stage.Node.Picture(s_post, new(x, (Ground + top) / 2), top - Ground, Order - 6);
            stage.Node.Picture(s_line, new((left + right) / 2, top - 10), 26, Order - 6);
            var sheet = stage.Node.Picture(s_sheet, new(250, top - 130), 260, Order - 5).Node;
            sheet.Add<PabboSwing>(static swing => swing.fAngle = 4);
            foreach (var x in new[] { 430, 480, 585, 615 })
                stage.Node.Picture(s_peg, new(x, top - 10), 30, Order - 4);
            stage.washing = [.. new[] { ("t-shirt", new Vector2(455, top - 44)), ("socks", new(600, top - 66)) }.Select(thing => stage.Node.Picture(Pictures.Get(thing.Item1), thing.Item2, 140, Order - 5))];
        });
        scene.Stage<BalloonStage>(static stage =>
        {
            Meet(stage, Backdrops.AmusementPark, Cast.Rudov, Mood.Surprised, SE606_SoundKey.task_3, SE606_SoundKey.bang,
                new(SE606_SoundKey.narr_13, new(Colors.Pink, Mood.Surprised, "surprise", 0.4f, "red exclamation mark")), new(SE606_SoundKey.narr_14, new(Colors.Purple, Mood.Tired, "idle", 0, "zzz"), SE606_SoundKey.no_14), new(SE606_SoundKey.narr_15, new(Colors.Orange, Mood.Proud, "hands_on_hips", 0, "trophy"), SE606_SoundKey.no_15));
            stage.balloon = stage.Node.Picture(Pictures.Get("balloon"), new(HeroAt + 150, Ground + 400), 230, Order + 1).Node;
        });
        scene.Stage<ApplauseStage>(static stage =>
            Meet(stage, Backdrops.Stage, Cast.Ziri, Mood.Proud, SE606_SoundKey.task_4, SE606_SoundKey.narr_6,
                new(SE606_SoundKey.narr_16, new(Colors.Orange, Mood.Proud, "hands_on_hips", 0, "trophy")), new(SE606_SoundKey.narr_17, new(Colors.Blue, Mood.Afraid, "shiver", 0.2f, "bed"), SE606_SoundKey.no_17), new(SE606_SoundKey.narr_18, new(Colors.Green, Mood.Crying, "idle", 0, "droplet"), SE606_SoundKey.no_18)));
        scene.CountsOpening();
    }

    /// <summary>Boards of a stage begin lower than a lawn.</summary>
    private static void Meet(SE606_Stage stage, Backdrop place, SkeletonData who, Mood mood, string task, string recap, params Saying[] sayings)
    {
        place.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(who, new(HeroAt, place == Backdrops.Stage ? Ground - 45 : Ground), order: Order);
        (stage.mood, stage.task, stage.recap) = (mood, task, recap);
        stage.words = WordCards.Add(stage.Node, who, s_bubble, Tail, sayings);
        stage.words.othersFadeSeconds = 0.5f;
    }

    private static readonly Picture
        s_slat = Picture.Draw("slat", 56, 150, static p => p.Solid(Shape.Rounded(8, new(-24, -74), new(-24, 50), new(0, 74), new(24, 50), new(24, -74)), Colors.Wood, 6)),
        s_puddle = Picture.Draw("muddy puddle", 330, 70, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(320, 64))), Color.Rgb(0x8A6B4F))),
        s_mud = Picture.Draw("mud", 60, 60, static p =>
        {
            p.Fill(Shape.Circle(new(-4, 2), 20), Color.Rgb(0x8A6B4F));
            p.Fill(Shape.Circle(new(18, -14), 10), Color.Rgb(0x8A6B4F));
        }),
        s_post = Picture.Draw("post of a line", 26, 410, static p => p.Solid(Craft.Box(0, 0, 22, 404, 8), Colors.Wood, 5)),
        s_line = Picture.Draw("washing line", 640, 26, static p => p.Stroke(Shape.Draw(static o => o.Move(-310, 8).Line(-100, -4).Line(100, -4).Line(310, 8)), Color.White, 5)),
        s_peg = Picture.Draw("clothes peg", 14, 30, static p => p.Fill(Craft.Box(0, 0, 14, 30, 4), Colors.Wood)),
        s_sheet = Picture.Draw("white sheet", 240, 270, static p =>
        {
            p.Solid(Shape.Rounded(18, new(-104, 124), new(104, 124), new(112, -110), new(70, -128), new(34, -104), new(0, -130), new(-36, -104), new(-72, -128), new(-112, -110)), Color.White, 6);
            foreach (var x in new[] { -70, 70 })
                p.Fill(Craft.Box(x, 120, 14, 30, 4), Colors.Wood);
        });
}
