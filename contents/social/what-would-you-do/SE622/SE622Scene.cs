using Tovana.Contents.Social.SE622.Scripts;

namespace Tovana.Contents.Social.SE622;

/// <summary>A crooked star, spilt juice, a fart and the last place in a race: four times kind words help.</summary>
public sealed class SE622Scene : TalkScene
{
    private const float StarSize = 150, GlassSize = 130, TableTop = 205, SpillSeconds = 0.4f, WipeSeconds = 0.8f, Outside = 1200, CutSeconds = 0.5f;
    private const int Cuts = 7;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7E3A6));
        Ask(scene, Backdrops.Classroom, Cast.Vovev, Cast.Dodu, (SE622_SoundKey.hi_0, SE622_SoundKey.task_0, SE622_SoundKey.reply_0),
            new(SE622_SoundKey.nice_0, new(Colors.Yellow, Mood.Calm, "give", 0.5f, "star")), new(SE622_SoundKey.potato_0, new(Colors.Blue, Mood.Calm, "laugh", 0.3f, "potato"), SE622_SoundKey.noPotato_0), static stage =>
            {
                stage.friend.Hold(s_crookedStar, StarSize);
                stage.comes = static async stage =>
                {
                    for (var i = 0; i < Cuts; i++)
                    {
                        SoundLoader.PlaySfxFromKey(SE622_SoundKey.cutting);
                        await Wait.Seconds(CutSeconds, stage.Now);
                    }
                    stage.friend.Feel(Mood.Sad);
                };
                stage.goesOn = static async stage =>
                {
                    await stage.speaker.Go(new(PairStage.Right - new Vector2(250, 0), 0), Gait.Walk, stage.Now);
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.cutting);
                    await Wait.Seconds(0.8f, stage.Now);
                    stage.friend.Hold(Pictures.Get("star"), StarSize);
                    await stage.Tell(SE622_SoundKey.two_0);
                };
            });
        Ask(scene, Backdrops.Kitchen, Cast.Bimo, Cast.Vezo, (SE622_SoundKey.hi_1, SE622_SoundKey.task_1, SE622_SoundKey.reply_1),
            new(SE622_SoundKey.happens_1, new(Colors.Green, Mood.Calm, "talk", 0.3f, "beverage box")), new(SE622_SoundKey.always_1, new(Colors.Pink, Mood.Angry, "refusal", 0.3f, "sweat droplets"), SE622_SoundKey.noAlways_1), static stage =>
            {
                var table = Things.Table(Colors.Blue);
                stage.Node.Picture(table, new(90, PairStage.Ground + (table.Size.Y / 2) - 10), order: PairStage.Order - 6);
                var top = PairStage.Ground + TableTop;
                var glass = stage.Node.Picture(Things.Glass(0.8f, Colors.Orange), new(170, top + (GlassSize / 2)), GlassSize, PairStage.Order - 4).Node;
                var puddle = stage.Node.Picture(s_juice, new(60, top), 46, PairStage.Order - 5).Node;
                puddle.IsSwitchedOn = false;
                stage.things = [glass];
                stage.comes = async stage =>
                {
                    glass.MoveBy(new(-40, -34), SpillSeconds);
                    await glass.TurnLocalTo(96, SpillSeconds).Finished(stage.Now);
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.spill);
                    puddle.PopUp();
                    stage.friend.State.PlayOnce("surprise");
                    stage.friend.Feel(Mood.Sad);
                };
                stage.goesOn = async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.wipe);
                    foreach (var one in new[] { stage.speaker, stage.friend })
                        one.State.PlayOnce("push");
                    puddle.ExFadeActive(false, WipeSeconds);
                    glass.MoveBy(new(40, 34), WipeSeconds);
                    await glass.TurnLocalTo(0, WipeSeconds).Finished(stage.Now);
                    await stage.Tell(SE622_SoundKey.clean_1);
                };
            });
        Ask(scene, Backdrops.Park, Guests.Get("girl"), Cast.Rudov, (SE622_SoundKey.hi_2, SE622_SoundKey.task_2, SE622_SoundKey.reply_2),
            new(SE622_SoundKey.all_2, new(Colors.Orange, Mood.Calm, "talk", 0.3f, "dashing away")), new(SE622_SoundKey.stinks_2, new(Colors.Purple, Mood.Disgusted, "refusal", 0.3f, "nose"), SE622_SoundKey.noStinks_2), static stage =>
            {
                stage.comes = static async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.fart01);
                    stage.friend.State.PlayOnce("jump");
                    stage.friend.Feel(Mood.Shy);
                    await Wait.Seconds(0.7f, stage.Now);
                };
                stage.goesOn = static async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.laugh);
                    await stage.Tell(SE622_SoundKey.hee_2);
                };
            });
        Ask(scene, Backdrops.SportsGround, Cast.Zoder, Cast.Ziri, (SE622_SoundKey.hi_3, SE622_SoundKey.task_3, SE622_SoundKey.reply_3),
            new(SE622_SoundKey.again_3, new(Colors.Blue, Mood.Calm, "talk", 0.3f, "running shoe")), new(SE622_SoundKey.first_3, new(Colors.Yellow, Mood.Proud, "hands_on_hips", 0, "trophy"), SE622_SoundKey.noFirst_3), static stage =>
            {
                stage.friend.Node.LocalPosition = new(Outside, PairStage.Ground, 0);
                stage.comes = static async stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.whistle);
                    await stage.friend.Go(new(PairStage.Right, 0), Gait.Run, stage.Now);
                    stage.friend.Feel(Mood.Sad);
                };
                stage.goesOn = static async stage =>
                {
                    await stage.Tell(SE622_SoundKey.go_3);
                    SoundLoader.PlaySfxFromKey(SE622_SoundKey.whistle);
                    await Task.WhenAll(stage.speaker.GoBy(330, Gait.Run, stage.Now), stage.friend.GoBy(240, Gait.Run, stage.Now));
                };
            });
    }

    private static readonly Picture
        s_crookedStar = Picture.Draw("crooked star", 150, 150, static p => p.Solid(Shape.Rounded(6, new(-34, 72), new(-2, 30), new(30, 40), new(24, 6), new(72, -30), new(14, -28), new(4, -50), new(-22, -30), new(-70, -66), new(-42, -4), new(-62, 14), new(-32, 24)), Colors.Yellow, 6)),
        s_juice = Picture.Draw("spilt juice", 260, 46, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(250, 40))), Colors.Orange));

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData speaker, SkeletonData friend, (string Hi, string Task, string Reply) lines, Saying right, Saying wrong, Action<SE622_Stage> setUp) =>
        scene.Stage<SE622_Stage>(stage =>
        {
            stage.Meet(place, speaker, friend, (lines.Hi, lines.Task, lines.Reply, ""), right, wrong);
            stage.friendSpeaks = true;
            setUp(stage);
        });
}
