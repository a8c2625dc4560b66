using Tovana.Contents.Social.SE621.Scripts;

namespace Tovana.Contents.Social.SE621;

/// <summary>A ball, snow, a loud voice and a tugging hand: four times somebody says that it doesn't like that.</summary>
public sealed class SE621Scene : TalkScene
{
    private const float BallSize = 90, Snowball = 60, ThrowSeconds = 0.7f, RollSeconds = 0.9f, RocketSize = 140, SnowmanSize = 330, LookSeconds = 0.6f;

    private static readonly Vector2 s_player = new(110, PairStage.Ground + 25);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6C9B8));
        Ask(scene, Backdrops.Playground, Guests.Get("boy"), Cast.Rudov, (SE621_SoundKey.hi_0, SE621_SoundKey.task_0, SE621_SoundKey.reply_0, SE621_SoundKey.recap_0),
            new(SE621_SoundKey.hurt_0, new(Colors.Orange, Mood.Sad, "talk", 0.3f, "adhesive bandage")), new(SE621_SoundKey.back_0, new(Colors.Blue, Mood.Angry, "kick", 0.4f, "soccer ball"), SE621_SoundKey.noBack_0), static stage =>
            {
                var ball = stage.Node.Picture(Pictures.Get("soccer ball"), PairStage.Right + new Vector2(-110, BallSize / 2), BallSize, PairStage.Order + 5).Node;
                var start = ball.Position.AsVector2();
                stage.things = [ball];
                // They were playing ball, and he only stood there.
                var player = stage.Node.Figure(Cast.Vezo, s_player, order: PairStage.Order - 5);
                stage.comes = async stage =>
                {
                    await Wait.Seconds(LookSeconds, stage.Now);
                    await Pass(player, s_player + new Vector2(90, BallSize / 2));
                    await Pass(stage.friend, start);
                    stage.friend.State.PlayOnce("kick");
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.kick);
                    await ball.JumpTo(PairStage.Left + new Vector2(90, 190), 130, ThrowSeconds).Finished(stage.Now);
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.thud);
                    player.State.PlayOnce("surprise");
                    stage.speaker.State.PlayOnce("stagger");
                    stage.speaker.Feel(Mood.Sad);
                    ball.JumpTo(start, 60, ThrowSeconds);

                    async Task Pass(SkeletonRenderer to, Vector2 at)
                    {
                        (to == player ? stage.friend : player).State.PlayOnce("kick");
                        SoundLoader.PlaySfxFromKey(SE621_SoundKey.kick);
                        await ball.JumpTo(at, 40, ThrowSeconds).Finished(stage.Now);
                    }
                };
                stage.goesOn = async stage =>
                {
                    await stage.Tell(SE621_SoundKey.soft_0);
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.bounce);
                    ball.SpinBy(360, RollSeconds);
                    await ball.MoveTo(PairStage.Left + new Vector2(120, BallSize / 2), RollSeconds).Finished(stage.Now);
                };
            });
        Ask(scene, Backdrops.SnowField, Cast.Komi, Cast.Vezez, (SE621_SoundKey.hi_1, SE621_SoundKey.task_1, SE621_SoundKey.reply_1, SE621_SoundKey.recap_1),
            new(SE621_SoundKey.stop_1, Gesture.Stop), new(SE621_SoundKey.home_1, new(Colors.Purple, Mood.Angry, "walk", 0.3f, "house"), SE621_SoundKey.noHome_1), static stage =>
            {
                stage.comes = static async stage =>
                {
                    for (var i = 0; i < 2; i++)
                    {
                        stage.friend.State.PlayOnce("throw");
                        SoundLoader.PlaySfxFromKey(SE621_SoundKey.whoosh);
                        var ball = stage.Node.Picture(s_snowball, PairStage.Right + new Vector2(-90, 190), Snowball, PairStage.Order + 5).Node;
                        await ball.JumpTo(PairStage.Left + new Vector2(40, 230), 90, ThrowSeconds).Finished(stage.Now);
                        SoundLoader.PlaySfxFromKey(SE621_SoundKey.splat);
                        stage.Node.Effect(Particles.Puff, order: PairStage.Order + 6).PlayOnce(ball.Position);
                        ball.Destroy();
                    }
                    stage.speaker.Feel(Mood.Sad);
                };
                stage.goesOn = static async stage =>
                {
                    await stage.Tell(SE621_SoundKey.build_1);
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.splat);
                    stage.Node.Picture(Pictures.Get("snowman without snow"), new(0, PairStage.Ground + (SnowmanSize / 2)), SnowmanSize, PairStage.Order - 5).Node.PopUp();
                };
            });
        Ask(scene, Backdrops.Park.In(Season.Autumn), Cast.Zerodavi, Cast.Dozo, (SE621_SoundKey.hi_2, SE621_SoundKey.task_2, SE621_SoundKey.reply_2, SE621_SoundKey.recap_2),
            new(SE621_SoundKey.loud_2, new(Colors.Red, Mood.Sad, "refusal", 0.3f, "ear")), new(SE621_SoundKey.more_2, Gesture.Shout, SE621_SoundKey.noMore_2), static stage =>
            {
                stage.comes = static async stage =>
                {
                    var home = stage.friend.Node.Position;
                    await stage.friend.Go(home with { X = PairStage.Left.X + 230 }, Gait.Run, stage.Now);
                    stage.friend.State.PlayOnce("shout");
                    await stage.Tell(SE621_SoundKey.shout_2);
                    stage.speaker.State.PlayOnce("jump");
                    stage.speaker.Feel(Mood.Sad);
                    stage.friend.Go(home, Gait.Walk, stage.Now).Forget();
                };
                stage.goesOn = static async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.whisper);
                    await stage.Tell(SE621_SoundKey.better_2);
                };
            });
        Ask(scene, Backdrops.ToyRoom, Cast.Ziri, Cast.Vuda, (SE621_SoundKey.hi_3, SE621_SoundKey.task_3, SE621_SoundKey.reply_3, SE621_SoundKey.recap_3),
            new(SE621_SoundKey.stop_3, Gesture.Stop), new(SE621_SoundKey.take_3, new(Colors.Green, Mood.Sad, "give", 0.5f, "rocket"), SE621_SoundKey.noTake_3), static stage =>
            {
                var rocket = Pictures.Get("rocket");
                stage.speaker.Hold(rocket, RocketSize);
                stage.comes = static async stage =>
                {
                    var home = stage.friend.Node.Position;
                    await stage.friend.Go(home with { X = PairStage.Left.X + 260 }, Gait.Run, stage.Now);
                    foreach (var one in new[] { stage.friend, stage.speaker })
                        one.State.Set(0, "tug", loop: true);
                    SoundLoader.PlaySfxFromKey(SE621_SoundKey.tug);
                    await stage.Tell(SE621_SoundKey.want_3);
                    stage.speaker.State.Set(0, "idle", loop: true);
                    stage.speaker.Feel(Mood.Sad);
                    stage.friend.Go(home, Gait.Walk, stage.Now).Forget();
                };
                stage.goesOn = async stage =>
                {
                    await stage.Tell(SE621_SoundKey.turn_3);
                    await stage.speaker.Give(stage.friend, rocket, RocketSize, stage.Now);
                };
            });
    }

    private static readonly Picture s_snowball = Picture.Draw("snowball", 80, 80, static p => p.Solid(Shape.Circle(default, 36), Color.White, 6));

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData speaker, SkeletonData friend, (string Hi, string Task, string Reply, string Recap) lines, Saying right, Saying wrong, Action<SE621_Stage> setUp) =>
        scene.Stage<SE621_Stage>(stage =>
        {
            stage.Meet(place, speaker, friend, lines, right, wrong);
            setUp(stage);
        });
}
