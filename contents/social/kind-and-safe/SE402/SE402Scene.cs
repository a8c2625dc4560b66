using Tovana.Contents.Social.SE402.Scripts;
using Tovana.Contents.Social.SE604;

namespace Tovana.Contents.Social.SE402;

/// <summary>Six feelings, each with its reason. Among three friends one feels the same.</summary>
public sealed class SE402Scene : FriendQuizScene
{
    private const float Width = 292, Height = 330, Apart = 310, HeadWidth = 236, HeadUp = 26, ThingHeight = 170, LookSeconds = 0.9f, DeedSeconds = 1.4f, Outside = 1200;

    private static readonly Vector2 s_cards = new(258, -50), s_beside = new(150, -20), s_window = new(-560, 170);

    private static Feeling[] Feelings =>
    [
        new(Backdrops.Garden.In(Season.Spring), Guests.Get("girl"), Mood.Glad, "smile", Pictures.Get("wrapped gift"), SE402_SoundKey.narr_0, SE402_SoundKey.narr_1, SE402_SoundKey.narr_3, SE402_SoundKey.narr_4,
            new(Cast.Vezo, Mood.Glad, SE402_SoundKey.is_vezo), new(Cast.Dodu, Mood.Crying, SE402_SoundKey.is_dodu, SE402_SoundKey.glad_sad), new(Cast.Rudov, Mood.Angry, SE402_SoundKey.is_rudov, SE402_SoundKey.glad_angry)) { Deed = OpenPresent },
        new(Backdrops.Park, Cast.Dodu, Mood.Sad, "idle2", Pictures.Get("playground slide"), SE402_SoundKey.narr_5, SE402_SoundKey.narr_2, SE402_SoundKey.narr_7, SE402_SoundKey.narr_6,
            new(Cast.Zerodavi, Mood.Sad, SE402_SoundKey.is_zerodavi), new(Cast.Vovev, Mood.Glad, SE402_SoundKey.is_vovev, SE402_SoundKey.sad_glad), new(Cast.Komi, Mood.Angry, SE402_SoundKey.is_komi, SE402_SoundKey.sad_angry)) { Weather = SE402_SoundKey.rain, Deed = JumpIntoPuddle },
        new(Backdrops.Classroom, Guests.Get("boy"), Mood.Angry, "idle2", SE604Scene.Scribbled, SE402_SoundKey.narr_8, SE402_SoundKey.narr_9, SE402_SoundKey.narr_10, SE402_SoundKey.angry_end,
            new(Cast.Vezez, Mood.Angry, SE402_SoundKey.is_vezez), new(Cast.Dozo, Mood.Glad, SE402_SoundKey.is_dozo, SE402_SoundKey.angry_glad), new(Cast.Vezo, Mood.Surprised, SE402_SoundKey.is_vezo, SE402_SoundKey.angry_wide)),
        new(Backdrops.Room.At(Daytime.Night), Cast.Vezo, Mood.Afraid, "shiver", Pictures.Get("cloud with lightning"), SE402_SoundKey.narr_11, SE402_SoundKey.narr_12, SE402_SoundKey.narr_13, SE402_SoundKey.afraid_end,
            new(Cast.Dodu, Mood.Afraid, SE402_SoundKey.is_dodu), new(Cast.Zerodavi, Mood.Tired, SE402_SoundKey.is_zerodavi, SE402_SoundKey.afraid_tired), new(Cast.Rudov, Mood.Glad, SE402_SoundKey.is_rudov, SE402_SoundKey.afraid_glad)) { Weather = SE402_SoundKey.thunder, Deed = HoldHands },
        new(Backdrops.Stage, Cast.Komi, Mood.Surprised, "idle2", Hat(), SE402_SoundKey.narr_14, SE402_SoundKey.narr_15, SE402_SoundKey.narr_16, SE402_SoundKey.wide_end,
            new(Cast.Vezez, Mood.Surprised, SE402_SoundKey.is_vezez), new(Cast.Vovev, Mood.Tired, SE402_SoundKey.is_vovev, SE402_SoundKey.wide_tired), new(Cast.Dozo, Mood.Angry, SE402_SoundKey.is_dozo, SE402_SoundKey.wide_angry)),
        new(Backdrops.Meadow.At(Daytime.Evening), Cast.Bimo, Mood.Tired, "idle2", Pictures.Get("soccer ball"), SE402_SoundKey.narr_17, SE402_SoundKey.narr_18, SE402_SoundKey.narr_19, SE402_SoundKey.tired_end,
            new(Cast.Komi, Mood.Tired, SE402_SoundKey.is_komi), new(Cast.Vezez, Mood.Glad, SE402_SoundKey.is_vezez, SE402_SoundKey.tired_glad), new(Cast.Dodu, Mood.Afraid, SE402_SoundKey.is_dodu, SE402_SoundKey.tired_afraid)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBDE9E4));
        foreach (var feeling in Feelings)
            scene.Stage<SE402_Stage>(stage =>
            {
                stage.Meet(feeling.Place, feeling.Who, feeling.Reason);
                if (feeling.Weather == SE402_SoundKey.rain)
                    stage.Node.AddRain();
                else if (feeling.Weather == SE402_SoundKey.thunder)
                    stage.Node.Picture(s_storm, s_window, order: 2);
                (stage.mood, stage.rest, stage.weather, stage.deed) = (feeling.Mood, feeling.Rest, feeling.Weather, feeling.Deed);
                (stage.story, stage.question, stage.both, stage.thanks) = (feeling.Story, feeling.Question, feeling.Both, feeling.End);
                stage.Offer(s_cards, Apart, [.. feeling.Faces.Select(static face => (Card(face), face.Told, face.Reply))]);
                stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
            });
        scene.CountsOpening();
    }

    private static async Task OpenPresent(SE402_Stage stage)
    {
        var gift = stage.Node.Picture(Pictures.Get("wrapped gift"), stage.friend.Node.Position.AsVector2() + s_beside + new Vector2(0, ThingHeight / 2), ThingHeight, order: 35).Node;
        gift.PopUp();
        await Wait.Seconds(LookSeconds, stage.Now);
        SoundLoader.PlaySfxFromKey(SE402_SoundKey.paper);
        stage.Node.Effect(Particles.Confetti, order: 36).PlayOnce(gift.Position);
        gift.IsSwitchedOn = false;
        stage.friend.Hold(Pictures.Get("teddy bear"), 120);
        stage.friend.State.PlayOnce("clear");
        await Wait.Seconds(DeedSeconds, stage.Now);
    }

    private static async Task JumpIntoPuddle(SE402_Stage stage)
    {
        var feet = stage.friend.Node.Position.AsVector2();
        stage.Node.Picture(s_puddle, feet, 90, order: 29).Node.PopUp();
        var splash = stage.Node.Effect(Particles.Splash, order: 36);
        for (var i = 0; i < 2; i++)
        {
            stage.friend.State.PlayOnce("jump");
            await Wait.Seconds(LookSeconds, stage.Now);
            SoundLoader.PlaySfxFromKey(SE402_SoundKey.splash);
            splash.PlayOnce(new(feet, 0));
        }
        await Wait.Seconds(LookSeconds, stage.Now);
    }

    /// <summary>Whoever feels the same comes to him.</summary>
    private static async Task HoldHands(SE402_Stage stage)
    {
        stage.quizItemObjList.ForEach(static card => card.ObjActiveOn(false, 0.3f));
        var other = stage.Node.Figure(Cast.Dodu, new(Outside, stage.friend.Node.Position.Y), stage.friend.Node.LocalScale.X, order: 30);
        await other.Hug(stage.friend, stage.Now);
        await Wait.Seconds(DeedSeconds, stage.Now);
    }

    private static readonly Picture s_puddle = Picture.Draw("puddle of rain", 420, 90, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(410, 80))), Color.Rgb(0x7FB9DC));
        p.Fill(Shape.Ellipse(Rect.Around(new(-60, 12), new(150, 20))), Color.White.WithAlpha(0.6f));
    });

    /// <summary>Clouds hide moon and stars, in all that one sees of the sky between bars and curtains.</summary>
    private static readonly Picture s_storm = Picture.Draw("thunderclouds at a window", 304, 294, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            foreach (var pane in new[] { Shape.Polygon(new(side * 8, 146), new(side * 95, 146), new(side * 118, 39), new(side * 131, 8), new(side * 8, 8)), Shape.Polygon(new(side * 8, -8), new(side * 139, -8), new(side * 151, -40), new(side * 8, -40)) })
                p.Within(pane, static p =>
                {
                    p.Fill(Craft.Box(0, 0, 304, 294), Color.Rgb(0x343C55));
                    foreach (var (x, y, size) in new[] { (-110, 128, 62), (-20, 140, 70), (80, 126, 66), (-70, 60, 44), (30, 52, 52), (120, 60, 40) })
                        p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(size * 2.2f, size * 1.3f))), Color.Rgb(y > 100 ? 0x59647Eu : 0x4A546Eu));
                });
    });

    // All alike: only the face tells them apart.
    private static Picture Card(Face face) =>
        new StoryPicture(Colors.Blue, Width, Height).Thing(face.Who.ToPicture(FacePart.Head, face.Mood, HeadWidth), 0, HeadWidth, HeadUp).ToPicture();

    private static Picture Hat() => Picture.Draw("rabbit in a hat", 130, 150, static p =>
    {
        p.Draw(Pictures.Get("rabbit face"), Rect.Around(new(0, 30), new(84)));
        p.At(Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(0, -30), static p => p.Draw(Pictures.Get("top hat"), Rect.Around(default, new(104))));
    });

    /// <param name="Reply">Why this face is another one; none for the same.</param>
    private sealed record Face(SkeletonData Who, Mood Mood, string Told, string Reply = "");

    /// <param name="Reason">Is seen in the bubble.</param>
    private sealed record Feeling(Backdrop Place, SkeletonData Who, Mood Mood, string Rest, Picture Reason, string Story, string Question, string Both, string End, params Face[] Faces)
    {
        public string Weather { get; init; } = "";

        /// <summary>What happens in the end.</summary>
        public Func<SE402_Stage, Task>? Deed { get; init; }
    }
}
