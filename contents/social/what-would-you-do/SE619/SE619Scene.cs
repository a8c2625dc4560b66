using Tovana.Contents.Social.SE619.Scripts;

namespace Tovana.Contents.Social.SE619;

/// <summary>One book for two, a tower that falls, a lost teddy and an empty seat on the seesaw: four times somebody finds words that help.</summary>
public sealed class SE619Scene : TalkScene
{
    private const float BookSize = 130, BlockSize = 84, TeddySize = 130, ChestSize = 230, FallSeconds = 0.6f, BuildSeconds = 0.35f, Lean = 9, Rides = 3, Inwards = 70;

    private static readonly Vector2 s_tower = new(120, PairStage.Ground), s_seesaw = new(195, PairStage.Ground - 20);

    private static readonly Color[] s_blocks = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Green];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDE4F4));
        Ask(scene, Backdrops.Garden.In(Season.Summer), Cast.Vovev, Cast.Dozo, (SE619_SoundKey.hi_0, SE619_SoundKey.task_0, SE619_SoundKey.reply_0, SE619_SoundKey.recap_0),
            new(SE619_SoundKey.look_0, new(Colors.Green, Mood.Calm, "greeting", 0.3f, "open book")), new(SE619_SoundKey.mine_0, new(Colors.Pink, Mood.Angry, "refusal", 0.3f, "blue book"), SE619_SoundKey.noMine_0), static stage =>
            {
                stage.speaker.Hold(Pictures.Get("open book"), BookSize);
                stage.goesOn = static async stage =>
                {
                    await stage.friend.Go(new(PairStage.Left + new Vector2(215, 0), 0), Gait.Run, stage.Now);
                    SoundLoader.PlaySfxFromKey(SE619_SoundKey.page);
                    await stage.Tell(SE619_SoundKey.end_0);
                };
            });
        Ask(scene, Backdrops.ToyRoom, Guests.Get("girl"), Guests.Get("boy"), (SE619_SoundKey.hi_1, SE619_SoundKey.task_1, SE619_SoundKey.reply_1, SE619_SoundKey.recap_1),
            new(SE619_SoundKey.sorry_1, Gesture.Sorry), new(SE619_SoundKey.notMe_1, new(Colors.Orange, Mood.Angry, "refusal", 0.3f, "index pointing up"), SE619_SoundKey.noNotMe_1), SetUpTower);
        Ask(scene, Backdrops.Nursery, Cast.Bimo, Cast.Vezez, (SE619_SoundKey.hi_2, SE619_SoundKey.task_2, SE619_SoundKey.reply_2, SE619_SoundKey.recap_2),
            new(SE619_SoundKey.look_2, new(Colors.Blue, Mood.Calm, "curious", 0.5f, "magnifying glass")), new(SE619_SoundKey.only_2, new(Colors.Yellow, Mood.Angry, "refusal", 0.3f, "teddy bear"), SE619_SoundKey.noOnly_2), static stage =>
            {
                var teddy = Pictures.Get("teddy bear");
                var hidden = stage.Node.Picture(teddy, new(30, PairStage.Ground + 190), TeddySize, PairStage.Order - 7).Node;
                stage.things = [stage.Node.Picture(Things.Chest(), new(60, PairStage.Ground + (ChestSize / 2)), ChestSize, PairStage.Order - 6).Node];
                hidden.LocalPosition -= new Vector3(0, 60, 0);
                stage.friend.Feel(Mood.Crying);
                stage.comes = static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE619_SoundKey.sob);
                    return Task.CompletedTask;
                };
                stage.goesOn = async stage =>
                {
                    await stage.speaker.Go(new(PairStage.Left + new Vector2(300, 0), 0), Gait.Run, stage.Now);
                    await hidden.MoveBy(new(0, 110), FallSeconds).Finished(stage.Now);
                    await stage.Tell(SE619_SoundKey.end_2);
                    hidden.IsSwitchedOn = false;
                    await stage.speaker.Give(stage.friend, teddy, TeddySize, stage.Now);
                    stage.friend.Feel(Mood.Glad);
                };
            });
        Ask(scene, Backdrops.Playground.In(Season.Spring), Cast.Komi, Cast.Zerodavi, (SE619_SoundKey.hi_3, SE619_SoundKey.task_3, SE619_SoundKey.reply_3, SE619_SoundKey.recap_3),
            new(SE619_SoundKey.ride_3, Gesture.Together), new(SE619_SoundKey.else_3, new(Colors.Purple, Mood.Angry, "refusal", 0.3f, "soccer ball"), SE619_SoundKey.noElse_3), static stage =>
            {
                var seesaw = stage.Node.Seesaw(s_seesaw);
                Sit(stage.friend, seesaw.Right, -Inwards);
                stage.friend.Feel(Mood.Sad);
                seesaw.Lean(-Lean).Forget();
                stage.goesOn = async stage =>
                {
                    await stage.speaker.Go(new(s_seesaw.X - 400, PairStage.Ground, 0), Gait.Run, stage.Now);
                    Sit(stage.speaker, seesaw.Left, Inwards);
                    stage.friend.Feel(Mood.Glad);
                    stage.Tell(SE619_SoundKey.end_3).Forget();
                    for (var i = 0; i < Rides; i++)
                    {
                        SoundLoader.PlaySfxFromKey(SE619_SoundKey.creak);
                        await seesaw.Lean(i % 2 == 0 ? Lean : -Lean);
                    }
                };
            });
    }

    /// <summary>She runs past, and the tower falls down.</summary>
    private static void SetUpTower(SE619_Stage stage)
    {
        Node[] blocks = [.. s_blocks.Select((color, i) => stage.Node.Picture(Things.Piece(Form.Square, color), Place(i), BlockSize, PairStage.Order - 5 + i).Node)];
        foreach (var block in blocks)
            block.Area(new(BlockSize * 1.2f));
        stage.things = blocks;
        stage.speaker.Node.LocalPosition = new(-1150, PairStage.Ground, 0);
        stage.comes = async stage =>
        {
            var said = stage.Tell(SE619_SoundKey.run_1);
            await stage.speaker.Go(new(s_tower - new Vector2(130, 0), 0), Gait.Run, stage.Now);
            SoundLoader.PlaySfxFromKey(SE619_SoundKey.clatter);
            foreach (var (i, block) in blocks.Index())
            {
                block.JumpTo(s_tower + new Vector2((i * 105) - 190, (BlockSize / 2) - 30), 60, FallSeconds);
                block.TurnLocalTo((i * 37) - 50, FallSeconds);
            }
            stage.friend.Feel(Mood.Sad);
            await stage.speaker.Go(new(PairStage.Left, 0), Gait.Walk, stage.Now);
            await said;
        };
        stage.goesOn = async stage =>
        {
            await stage.speaker.Go(new(s_tower - new Vector2(200, 0), 0), Gait.Run, stage.Now);
            foreach (var (i, block) in blocks.Index())
            {
                (i % 2 == 0 ? stage.speaker : stage.friend).State.PlayOnce("push");
                block.TurnLocalTo(0, BuildSeconds);
                await block.JumpTo(Place(i), 120, BuildSeconds).Finished(stage.Now);
                SoundLoader.PlaySfxFromKey(SE619_SoundKey.click);
            }
            await stage.Tell(SE619_SoundKey.end_1);
        };
    }

    private static Vector2 Place(int block) => s_tower + new Vector2(0, BlockSize * (block + 0.5f));

    private static void Sit(SkeletonRenderer friend, Node seat, float inwards)
    {
        friend.Node.SetParent(seat);
        friend.Node.LocalPosition = new(inwards, 0, 0);
        friend.State.Set(0, "sit", loop: true);
    }

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData speaker, SkeletonData friend, (string Hi, string Task, string Reply, string Recap) lines, Saying right, Saying wrong, Action<SE619_Stage> setUp) =>
        scene.Stage<SE619_Stage>(stage =>
        {
            stage.Meet(place, speaker, friend, lines, right, wrong);
            stage.friendSpeaks = true;
            setUp(stage);
        });
}
