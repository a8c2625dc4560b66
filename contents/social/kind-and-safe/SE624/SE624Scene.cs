using Tovana.Contents.Social.SE624.Scripts;

namespace Tovana.Contents.Social.SE624;

/// <summary>A boy learns to say no, kindly: to more cake, to a game of tag, and to somebody who wants his robot.</summary>
public sealed class SE624Scene : TalkScene
{
    private const float Outside = 950, CakeSize = 130, RobotSize = 150, BlockSize = 92, TowerAt = 130, HopSeconds = 0.6f, Below = -1080, TellerSize = 1.2f, OthersFadeSeconds = 0.5f;

    private static readonly Color[] s_blocks = [Colors.Red, Colors.Blue, Colors.Yellow];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE8C4));
        scene.Stage<SE624_Intro>(static stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            (stage.boySpine, stage.dozoSpine) = (stage.Node.Figure(Guests.Get("boy"), PairStage.Left with { X = -240 }, order: PairStage.Order), stage.Node.Figure(Cast.Dozo, PairStage.Right with { X = 240 }, order: PairStage.Order, looksLeft: true));
            stage.bubbleImage = stage.Node.Picture(Pictures.Get("cross mark").On(Things.SpeechBubble(230, 180, -0.6f), new(100)), new(-20, 330), order: PairStage.Order + 1).Node;
        });
        Ask(scene, Backdrops.Kitchen, Guests.Get("grandmother"), (SE624_SoundKey.hi_0, SE624_SoundKey.task_0, SE624_SoundKey.reply_0, SE624_SoundKey.recap_0),
            new(SE624_SoundKey.no_0, Gesture.NoThanks), new(SE624_SoundKey.yes_0, Gesture.Okay, SE624_SoundKey.noYes_0), static stage =>
            {
                stage.friend.Hold(Pictures.Get("shortcake"), CakeSize);
                stage.goesOn = static stage =>
                {
                    stage.friend.Hold(null);
                    return Task.CompletedTask;
                };
            });
        Ask(scene, Backdrops.Garden.In(Season.Summer), Cast.Vovev, (SE624_SoundKey.hi_1, SE624_SoundKey.task_1, SE624_SoundKey.reply_1, SE624_SoundKey.recap_1),
            new(SE624_SoundKey.no_1, Gesture.Later), new(SE624_SoundKey.shout_1, Gesture.Shout, SE624_SoundKey.noShout_1), static stage =>
            {
                var tower = s_blocks.Select((color, i) => stage.Node.Picture(Things.Piece(Form.Square, color), new(TowerAt, PairStage.Ground + (BlockSize * (i + 0.5f))), BlockSize, PairStage.Order - 5 + i).Node).ToArray();
                stage.friend.Node.LocalPosition = new(Outside, PairStage.Ground, 0);
                stage.comes = static stage => stage.friend.Go(new(PairStage.Right, 0), Gait.Run, stage.Now);
                stage.goesOn = async stage =>
                {
                    var last = stage.Node.Picture(Things.Piece(Form.Square, Colors.Green), PairStage.Right + new Vector2(-90, BlockSize / 2), BlockSize, PairStage.Order + 5).Node;
                    SoundLoader.PlaySfxFromKey(SE624_SoundKey.hop);
                    await last.JumpTo(tower[^1].Position + new Vector3(0, BlockSize, 0), 160, HopSeconds).Finished(stage.Now);
                    SoundLoader.PlaySfxFromKey(SE624_SoundKey.put);
                };
            });
        Ask(scene, Backdrops.ToyRoom, Cast.Dozo, (SE624_SoundKey.hi_2, SE624_SoundKey.task_2, SE624_SoundKey.reply_2, SE624_SoundKey.recap_2),
            new(SE624_SoundKey.no_2, Gesture.NoThanks), new(SE624_SoundKey.yes_2, Gesture.Okay, SE624_SoundKey.noYes_2), static stage =>
            {
                var robot = Pictures.Get("robot");
                stage.speaker.Hold(robot, RobotSize);
                stage.friend.Node.LocalPosition = new(Outside, PairStage.Ground, 0);
                stage.comes = static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE624_SoundKey.robot_appear);
                    return stage.friend.Go(new(PairStage.Right, 0), Gait.Run, stage.Now);
                };
                stage.goesOn = async stage =>
                {
                    await stage.Tell(SE624_SoundKey.turn_2);
                    await stage.speaker.Give(stage.friend, robot, RobotSize, stage.Now);
                };
            });
    }

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData friend, (string Hi, string Task, string Reply, string Explains) lines, Saying right, Saying wrong, Action<SE624_Stage> setUp) =>
        scene.Stage<SE624_Stage>(stage =>
        {
            stage.Meet(place, Guests.Get("boy"), friend, (lines.Hi, lines.Task, lines.Reply, ""), right, wrong);
            (stage.teller, stage.explains) = (stage.Node.Figure(Cast.Bimo, new(0, Below), TellerSize, PairStage.Order + 40), lines.Explains);
            stage.words.othersFadeSeconds = OthersFadeSeconds;
            setUp(stage);
        });
}
