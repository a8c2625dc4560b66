using Tovana.Contents.Social.SE625.Scripts;

namespace Tovana.Contents.Social.SE625;

/// <summary>Six friends hear a no, and find an idea that makes both happy.</summary>
public sealed class SE625Scene : TalkScene
{
    private const float ThingSize = 120, ToySize = 150, BallSize = 90, BallSeconds = 0.9f, BesideFoot = 100, BiteSeconds = 1.2f, SecondsToBite = 0.7f, OthersFadeSeconds = 0.5f;

    protected override void Build()
    {
        var (boy, girl) = (Guests.Get("boy"), Guests.Get("girl"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9C2));
        Ask(scene, Backdrops.Garden, Cast.Vovev, Cast.Dodu, (SE625_SoundKey.hi_0, SE625_SoundKey.no_0, SE625_SoundKey.task_0, SE625_SoundKey.reply_0, ""),
            new(SE625_SoundKey.okay_0, new(Colors.Green, Mood.Calm, "nod", 0.5f, "thumbs up")), new(SE625_SoundKey.must_0, new(Colors.Orange, Mood.Angry, "give", 0.5f, "carrot"), SE625_SoundKey.noMust_0), static stage =>
            {
                stage.speaker.Hold(Pictures.Get("carrot"), ThingSize);
                stage.comes = static async stage =>
                {
                    await Wait.Seconds(SecondsToBite, stage.Now);
                    SoundLoader.PlaySfxFromKey(SE625_SoundKey.eat);
                    stage.speaker.State.PlayOnce("eat");
                    await Wait.Seconds(BiteSeconds, stage.Now);
                };
                stage.goesOn = static async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE625_SoundKey.eat);
                    stage.speaker.State.PlayOnce("eat");
                    await Wait.Seconds(BiteSeconds, stage.Now);
                    stage.speaker.Hold(null);
                };
            });
        Ask(scene, Backdrops.Bedroom, boy, girl, (SE625_SoundKey.hi_1, SE625_SoundKey.no_1, SE625_SoundKey.task_1, SE625_SoundKey.reply_1, ""),
            new(SE625_SoundKey.okay_1, new(Colors.Blue, Mood.Calm, "nod", 0.5f, "hourglass not done")), new(SE625_SoundKey.take_1, new(Colors.Pink, Mood.Angry, "give", 0.5f, "teddy bear"), SE625_SoundKey.noTake_1), static stage =>
            {
                var teddy = Pictures.Get("teddy bear");
                stage.doridori = SE625_SoundKey.girl_doridori;
                stage.friend.Hold(teddy, ToySize);
                stage.goesOn = stage => stage.friend.Give(stage.speaker, teddy, ToySize, stage.Now);
            });
        Ask(scene, Backdrops.Park, Cast.Bimo, Cast.Zerodavi, (SE625_SoundKey.hi_2, SE625_SoundKey.no_2, SE625_SoundKey.task_2, SE625_SoundKey.reply_2, ""),
            new(SE625_SoundKey.okay_2, new(Colors.Yellow, Mood.Calm, "talk", 0.3f, "baby chick")), new(SE625_SoundKey.never_2, new(Colors.Purple, Mood.Angry, "refusal", 0.3f, "soccer ball"), SE625_SoundKey.noNever_2), PlayBall);
        Ask(scene, Backdrops.Street, Cast.Dozo, Cast.Vezez, (SE625_SoundKey.hi_3, SE625_SoundKey.no_3, SE625_SoundKey.task_3, SE625_SoundKey.reply_3, ""),
            new(SE625_SoundKey.okay_3, new(Colors.Pink, Mood.Calm, "greeting", 0.3f, "waving hand")), new(SE625_SoundKey.want_3, new(Colors.Green, Mood.Angry, "give", 0.5f, "hugging face"), SE625_SoundKey.noWant_3), static stage =>
                stage.goesOn = static async stage =>
                {
                    stage.speaker.State.PlayOnce("greeting");
                    stage.friend.State.PlayOnce("greeting");
                    await Wait.Seconds(1.5f, stage.Now);
                });
        Ask(scene, Backdrops.ToyRoom, Cast.Rudov, Cast.Komi, (SE625_SoundKey.hi_4, SE625_SoundKey.no_4, SE625_SoundKey.task_4, SE625_SoundKey.reply_4, ""),
            new(SE625_SoundKey.turns_4, new(Colors.Orange, Mood.Calm, "talk", 0.3f, "counterclockwise arrows button")), new(SE625_SoundKey.mine_4, new(Colors.Blue, Mood.Angry, "refusal", 0.3f, "bust in silhouette"), SE625_SoundKey.noMine_4), static stage =>
            {
                var painter = stage.Node.Figure(Cast.Dodu, new(640, PairStage.Ground), order: PairStage.Order - 1, looksLeft: true);
                painter.Hold(Pictures.Get("paintbrush"), ThingSize);
                stage.alsoNo = SE625_SoundKey.no_4b;
                stage.goesOn = async stage =>
                {
                    foreach (var one in new[] { stage.speaker, stage.friend, painter })
                        one.State.Set(0, "dance", loop: true);
                    await Wait.Seconds(2.5f, stage.Now);
                };
            });
        Ask(scene, Backdrops.Classroom, boy, girl, (SE625_SoundKey.hi_5, SE625_SoundKey.no_5, SE625_SoundKey.task_5, SE625_SoundKey.reply_5, SE625_SoundKey.recap_5),
            new(SE625_SoundKey.okay_5, new(Colors.Purple, Mood.Calm, "nod", 0.5f, "hourglass not done")), new(SE625_SoundKey.look_5, new(Colors.Yellow, Mood.Angry, "curious", 0.5f, "eyes"), SE625_SoundKey.noLook_5), static stage =>
            {
                stage.doridori = SE625_SoundKey.girl_doridori;
                stage.friend.Hold(Drawing(isFinished: false), ToySize);
                stage.goesOn = static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE625_SoundKey.page);
                    return stage.friend.Give(stage.speaker, Drawing(isFinished: true), ToySize, stage.Now);
                };
            });
        scene.CountsOpening();
    }

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData speaker, SkeletonData friend,
        (string Hi, string No, string Task, string Reply, string Recap) lines, Saying right, Saying wrong, Action<SE625_Stage> setUp) => scene.Stage<SE625_Stage>(stage =>
        {
            stage.Meet(place, speaker, friend, (lines.Hi, lines.Task, lines.Reply, lines.Recap), right, wrong);
            stage.no = lines.No;
            stage.words.othersFadeSeconds = OthersFadeSeconds;
            setUp(stage);
        });

    /// <summary>Somebody else comes running, and gets the ball.</summary>
    private static void PlayBall(SE625_Stage stage)
    {
        stage.friend.Hold(Pictures.Get("green book"), ThingSize);
        var ball = stage.Node.Picture(Pictures.Get("soccer ball"), PairStage.Left + new Vector2(BesideFoot, BallSize / 2), BallSize, PairStage.Order + 5).Node;
        var vezo = stage.Node.Figure(Cast.Vezo, new(-1100, PairStage.Ground), order: PairStage.Order - 1, looksLeft: true);
        stage.goesOn = async stage =>
        {
            await vezo.Go(new(90, PairStage.Ground, 0), Gait.Run, stage.Now);
            foreach (var way in new[] { 300f, -300 })
            {
                (way > 0 ? stage.speaker : vezo).State.PlayOnce("kick");
                await Wait.Seconds(0.45f, stage.Now);
                SoundLoader.PlaySfxFromKey(SE625_SoundKey.kick);
                ball.SpinBy(-360 * MathF.Sign(way), BallSeconds);
                await ball.MoveBy(new(way, 0), BallSeconds).Finished(stage.Now);
            }
        };
    }

    /// <summary>Seen from behind it is only paper.</summary>
    private static Picture Drawing(bool isFinished) => Picture.Draw($"drawing {isFinished}", 150, 120, p =>
    {
        p.Solid(Craft.Box(0, 0, 146, 116, 8), Color.White, 5);
        if (isFinished)
            p.Draw(Pictures.Get("red heart"), Rect.Around(default, new(84)));
    });
}
