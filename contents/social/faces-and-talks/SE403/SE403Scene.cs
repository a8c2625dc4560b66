namespace Tovana.Contents.Social.SE403;

/// <summary>Six moments in which a few words help: at the fair, at a party, in a meadow, on the ice, in the kitchen and at a door.</summary>
public sealed class SE403Scene : TalkScene
{
    private const float Ground = -215, Outside = 900, Tail = 0.6f;
    private const int Order = 30;

    private static readonly Vector2 s_left = new(-470, Ground), s_right = new(430, Ground), s_bubble = new(300, 440);

    /// <summary>In the meadow they play soccer.</summary>
    private static readonly Gesture s_joinIn = Gesture.JoinIn with { Sign = "soccer ball" };

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<GiftStage>(stage =>
        {
            Backdrops.AmusementPark.AddTo(stage.Node);
            stage.Meet(girl, s_right, Cast.Zerodavi, s_left);
            stage.Tell(SE403_SoundKey.hi_0, SE403_SoundKey.task_0, SE403_SoundKey.reply_0, SE403_SoundKey.recap_0);
            stage.words = Words(stage, girl, Beside(s_right, isAtRight: true), Tail,
                new Saying(SE403_SoundKey.first_0, Gesture.YouFirst, SE403_SoundKey.noFirst_0), new(SE403_SoundKey.thanks_0, Gesture.Thanks), new(SE403_SoundKey.sorry_0, Gesture.Sorry, SE403_SoundKey.noSorry_0));
        });
        scene.Stage<FootStage>(stage =>
        {
            Backdrops.Room.At(Daytime.Evening).AddTo(stage.Node);
            stage.Meet(Cast.Rudov, s_left, Cast.Vezo, s_right);
            stage.ouch = SE403_SoundKey.ouch_1;
            stage.Tell(SE403_SoundKey.hi_1, SE403_SoundKey.task_1, SE403_SoundKey.reply_1, SE403_SoundKey.recap_1);
            stage.words = Words(stage, Cast.Rudov, Beside(s_left), -Tail,
                new Saying(SE403_SoundKey.thanks_1, Gesture.Thanks, SE403_SoundKey.noThanks_1), new(SE403_SoundKey.join_1, s_joinIn, SE403_SoundKey.noJoin_1), new(SE403_SoundKey.sorry_1, Gesture.Sorry));
        });
        scene.Stage<BallStage>(stage =>
        {
            Backdrops.Meadow.In(Season.Autumn).AddTo(stage.Node);
            stage.Meet(Cast.Vezez, s_left with { X = -Outside }, Cast.Dodu, new(160, Ground));
            stage.playmate = stage.Node.Figure(girl, new(610, Ground), order: Order);
            stage.ball = stage.Node.Picture(Pictures.Get("soccer ball"), default, 90, Order + 5).Node;
            (stage.place, stage.pitch) = (s_left, new(-330, Ground));
            stage.Tell(SE403_SoundKey.hi_2, SE403_SoundKey.task_2, SE403_SoundKey.reply_2, SE403_SoundKey.recap_2);
            stage.words = Words(stage, Cast.Vezez, Beside(s_left), -Tail,
                new Saying(SE403_SoundKey.right_2, Gesture.AllRight, SE403_SoundKey.noRight_2), new(SE403_SoundKey.join_2, s_joinIn), new(SE403_SoundKey.thanks_2, Gesture.Thanks, SE403_SoundKey.noThanks_2));
        });
        scene.Stage<FallStage>(stage =>
        {
            Backdrops.SnowField.AddTo(stage.Node);
            stage.slippery = new(260, Ground);
            stage.Node.Picture(Ice, stage.slippery, 80, Order - 5);
            stage.Meet(Guests.InWinter("boy"), s_left, Cast.Vovev, new(680, Ground));
            (stage.ouch, stage.thanks) = (SE403_SoundKey.ouch_3, SE403_SoundKey.thanks_3);
            stage.Tell(SE403_SoundKey.hi_3, SE403_SoundKey.task_3, SE403_SoundKey.reply_3, SE403_SoundKey.recap_3);
            stage.words = Words(stage, Guests.InWinter("boy"), Beside(s_left), -Tail,
                new Saying(SE403_SoundKey.right_3, Gesture.AllRight), new(SE403_SoundKey.first_3, Gesture.YouFirst, SE403_SoundKey.noFirst_3), new(SE403_SoundKey.join_3, s_joinIn, SE403_SoundKey.noJoin_3));
        });
        scene.Stage<JarStage>(stage =>
        {
            Backdrops.Kitchen.AddTo(stage.Node);
            stage.Meet(Cast.Dozo, s_right, Cast.Bimo, s_left);
            stage.Tell(SE403_SoundKey.hi_4, SE403_SoundKey.task_4, SE403_SoundKey.reply_4, SE403_SoundKey.recap_4);
            stage.words = Words(stage, Cast.Dozo, Beside(s_right, isAtRight: true), Tail,
                new Saying(SE403_SoundKey.sorry_4, Gesture.Sorry, SE403_SoundKey.noSorry_4), new(SE403_SoundKey.right_4, Gesture.AllRight, SE403_SoundKey.noRight_4), new(SE403_SoundKey.help_4, Gesture.Help));
        });
        scene.Stage<DoorStage>(stage =>
        {
            Backdrops.Orchard.In(Season.Spring).AddTo(stage.Node);
            stage.Node.AddRain();
            (var house, stage.door) = Cottage.Add(stage.Node, new(360, Ground), order: 5);
            house.LocalScale = new(1.42f);
            stage.Meet(boy, s_left with { X = -Outside }, Guests.Get("grandmother"), s_right with { X = Outside });
            (stage.place, stage.friendsPlace) = (s_left, new(610, Ground));
            stage.Tell(SE403_SoundKey.hi_5, SE403_SoundKey.task_5, SE403_SoundKey.reply_5, SE403_SoundKey.recap_5);
            stage.words = Words(stage, boy, Beside(s_left), -Tail,
                new Saying(SE403_SoundKey.thanks_5, Gesture.Thanks, SE403_SoundKey.noThanks_5), new(SE403_SoundKey.first_5, Gesture.YouFirst), new(SE403_SoundKey.join_5, s_joinIn, SE403_SoundKey.noJoin_5));
        });
    }

    private static Picture Ice => Picture.Draw("ice on the ground", 360, 80, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(350, 70))), Color.Rgb(0xA9DCF3));
        p.Fill(Shape.Ellipse(Rect.Around(new(-50, 12), new(130, 14))), Color.White.WithAlpha(0.8f));
    });

    /// <summary>Words that have to be put right into the bubble.</summary>
    private static WordCards Words(MomentStage stage, SkeletonData speaker, Vector2 bubble, float tail, params IReadOnlyList<Saying> sayings)
    {
        stage.countsSlips = true;
        return WordCards.Add(stage.Node, speaker, bubble, tail, sayings);
    }

    /// <summary>Where somebody's bubble is: towards the middle.</summary>
    private static Vector2 Beside(Vector2 feet, bool isAtRight = false) => feet + (isAtRight ? s_bubble with { X = -s_bubble.X } : s_bubble);
}
