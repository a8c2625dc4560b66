namespace Tovana.Contents.Social.SE602;

/// <summary>Five moments of a summer's day by the water. In each somebody needs words.</summary>
public sealed class SE602Scene : TalkScene
{
    private const float Ground = -215, Outside = -900, Tail = -0.6f, HopHeight = 250, HopSeconds = 0.5f, OthersFadeSeconds = 0.3f;
    private const int Order = 30;

    private static readonly Vector2 s_left = new(-470, Ground), s_right = new(400, Ground), s_bubble = new(300, 440);

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FD6F5));
        scene.Stage<JoinStage>(stage =>
        {
            Backdrops.Lido.AddTo(stage.Node);
            stage.pool = SE602_Pool.Add(stage.Node, new(s_right.X - 40, Ground), 640, Colors.Pink, Order);
            Watch(stage, 610);
            stage.Meet(girl, s_left with { X = Outside }, Cast.Dodu, stage.pool.Seat(0.55f));
            stage.playmate = stage.Node.Figure(Cast.Vovev, stage.pool.Seat(-0.55f), order: Order);
            stage.ball = stage.Node.Picture(Pictures.Get("volleyball"), default, 90, Order + 20).Node;
            stage.place = s_left;
            stage.how = SE602_SoundKey.how_0;
            stage.Tell(SE602_SoundKey.hi_0, SE602_SoundKey.task_0, SE602_SoundKey.reply_0, SE602_SoundKey.recap_0);
            stage.words = Words(stage, girl, s_left,
                new Saying(SE602_SoundKey.night_0, Gesture.GoodNight, SE602_SoundKey.noNight_0), new(SE602_SoundKey.join_0, Gesture.JoinIn), new(SE602_SoundKey.sorry_0, Gesture.Sorry, SE602_SoundKey.noSorry_0));
        });
        scene.Stage<GiftStage>(stage =>
        {
            Backdrops.Garden.AddTo(stage.Node);
            stage.pool = SE602_Pool.Add(stage.Node, new(510, Ground), 460, Colors.Yellow, Order);
            Watch(stage, 620);
            stage.Meet(boy, s_left, Cast.Bimo, new(150, Ground));
            stage.gift = SE602_SoundKey.gift_1;
            stage.how = SE602_SoundKey.how_1;
            stage.Tell(SE602_SoundKey.hi_1, SE602_SoundKey.task_1, SE602_SoundKey.reply_1, SE602_SoundKey.recap_1);
            stage.words = Words(stage, boy, s_left,
                new Saying(SE602_SoundKey.thanks_1, Gesture.Thanks), new(SE602_SoundKey.cake_1, Gesture.Birthday, SE602_SoundKey.noCake_1), new(SE602_SoundKey.night_1, Gesture.GoodNight, SE602_SoundKey.noNight_1));
        });
        scene.Stage<SorryStage>(stage =>
        {
            Backdrops.Beach.AddTo(stage.Node);
            stage.Meet(Cast.Vezez, s_left with { X = Outside }, girl, new(285, Ground));
            stage.castle = stage.Node.Picture(Things.SandCastle(), new(60, Ground + 120), 240, Order + 5);
            stage.ball = stage.Node.Picture(Pictures.Get("volleyball"), default, 90, Order - 5).Node;
            (stage.hit, stage.place, stage.oh) = (new(-110, Ground), new(-400, Ground), SE602_SoundKey.oh_2);
            stage.Tell(SE602_SoundKey.hi_2, SE602_SoundKey.task_2, SE602_SoundKey.reply_2, SE602_SoundKey.recap_2);
            stage.words = Words(stage, Cast.Vezez, stage.place,
                new Saying(SE602_SoundKey.thanks_2, Gesture.Thanks, SE602_SoundKey.noThanks_2), new(SE602_SoundKey.yummy_2, Gesture.Yummy, SE602_SoundKey.noYummy_2), new(SE602_SoundKey.sorry_2, Gesture.Sorry));
        });
        scene.Stage<FallStage>(stage =>
        {
            Backdrops.Lido.At(Daytime.Evening).AddTo(stage.Node);
            stage.slippery = new(260, Ground);
            stage.Node.Picture(Puddle, stage.slippery, 70, Order - 5);
            stage.Meet(girl, s_left, Cast.Dozo, new(680, Ground));
            (stage.ouch, stage.thanks) = (SE602_SoundKey.ouch_3, SE602_SoundKey.thanks_3);
            stage.Tell(SE602_SoundKey.hi_3, SE602_SoundKey.task_3, SE602_SoundKey.reply_3, SE602_SoundKey.recap_3);
            stage.words = Words(stage, girl, s_left,
                new Saying(SE602_SoundKey.bye_3, Gesture.Goodbye, SE602_SoundKey.noBye_3), new(SE602_SoundKey.right_3, Gesture.AllRight), new(SE602_SoundKey.cake_3, Gesture.Birthday, SE602_SoundKey.noCake_3));
        });
        scene.Stage<PlayStage>(stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            stage.Meet(boy, s_left, Cast.Vezo, s_right);
            stage.Tell(SE602_SoundKey.hi_4, SE602_SoundKey.task_4, SE602_SoundKey.reply_4, SE602_SoundKey.recap_4);
            stage.words = Words(stage, boy, s_left,
                new Saying(SE602_SoundKey.play_4, Gesture.Together), new(SE602_SoundKey.night_4, Gesture.GoodNight, SE602_SoundKey.noNight_4), new(SE602_SoundKey.cake_4, Gesture.Birthday, SE602_SoundKey.noCake_4));
        });
    }

    /// <summary>Words for somebody who stands there. Those that don't fit jump back.</summary>
    private static WordCards Words(MomentStage stage, SkeletonData speaker, Vector2 at, params IReadOnlyList<Saying> sayings)
    {
        var words = WordCards.Add(stage.Node, speaker, at + s_bubble, Tail, sayings);
        words.othersFadeSeconds = OthersFadeSeconds;
        (stage.opensAtOnce, stage.secondsClosed) = (true, 0);
        foreach (var card in words.Cards)
        {
            card.Dropped += drop =>
            {
                if (!drop.IsRight)
                    card.Node.PunchPlace(new(0, HopHeight), HopSeconds, swings: 1, elasticity: 0);
            };
            card.Slipped += static _ => SoundLoader.PlaySfxFromKey(Talk_SoundKey.wrong);
        }
        return words;
    }

    /// <summary>Where children are in the water, a grown-up stands beside it.</summary>
    private static void Watch(MomentStage stage, float x) => stage.Node.Figure(Guests.Get("mother"), new(x, Ground + 90), order: Order - 10);

    private static Picture Puddle => Picture.Draw("puddle", 330, 70, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(20, 0), new(280, 60))).Add(Shape.Ellipse(Rect.Around(new(-90, -8), new(130, 40)))), Color.Rgb(0x7FC9F0));
        p.Fill(Shape.Ellipse(Rect.Around(new(50, 10), new(110, 14))), Color.White.WithAlpha(0.6f));
    });
}
