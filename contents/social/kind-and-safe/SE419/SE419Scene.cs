using Tovana.Contents.Social.SE419.Scripts;

namespace Tovana.Contents.Social.SE419;

/// <summary>One pair of scissors, one sheet of paper, one slide and one toy car: each time two want the same, and a kind word helps.</summary>
public sealed class SE419Scene : TalkScene
{
    private const float ThingSize = 120, SignSize = 150, AboveHead = 430, EaselSize = 300, StarSize = 150, Outside = 1100;

    private static readonly Picture s_cutting = Picture.Draw("scissors at a star", 190, 150, static p =>
    {
        p.Draw(Pictures.Get("star"), Rect.Around(new(36, 14), new(116)));
        p.Draw(Pictures.Get("scissors"), Rect.Around(new(-36, -18), new(110)));
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC6E7F5));
        Ask(scene, Backdrops.Classroom, Cast.Vovev, Cast.Komi, (SE419_SoundKey.hi_0, SE419_SoundKey.no_0, SE419_SoundKey.task_0, SE419_SoundKey.reply_0, SE419_SoundKey.stageClear),
            new(SE419_SoundKey.after_0, new(Colors.Blue, Mood.Calm, "nod", 0.5f, "hourglass not done")), new(SE419_SoundKey.give_0, new(Colors.Orange, Mood.Angry, "give", 0.5f, "scissors"), SE419_SoundKey.noGive_0), static stage =>
            {
                var scissors = Pictures.Get("scissors");
                stage.friend.Hold(s_cutting, StarSize);
                stage.comes = static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE419_SoundKey.scissor);
                    return Wait.Seconds(1, stage.Now);
                };
                stage.goesOn = async stage =>
                {
                    await stage.friend.Give(stage.speaker, scissors, ThingSize, stage.Now);
                    stage.friend.Hold(Pictures.Get("star"), ThingSize);
                };
            });
        Ask(scene, Backdrops.Garden.In(Season.Spring), Cast.Dodu, Cast.Zerodavi, (SE419_SoundKey.hi_1, SE419_SoundKey.no_1, SE419_SoundKey.task_1, SE419_SoundKey.reply_1, SE419_SoundKey.stageClear),
            new(SE419_SoundKey.together_1, new(Colors.Green, Mood.Calm, "talk", 0.3f, "handshake")), new(SE419_SoundKey.mine_1, new(Colors.Purple, Mood.Angry, "refusal", 0.3f, "artist palette"), SE419_SoundKey.noMine_1), Paint);
        Ask(scene, Backdrops.Playground, Guests.Get("boy"), Guests.Get("girl"), (SE419_SoundKey.hi_2, SE419_SoundKey.no_2, SE419_SoundKey.task_2, SE419_SoundKey.reply_2, SE419_SoundKey.stageClear),
            new(SE419_SoundKey.game_2, new(Colors.Yellow, Mood.Calm, "talk", 0.3f, "victory hand")), new(SE419_SoundKey.push_2, new(Colors.Green, Mood.Angry, "give", 0.5f, "playground slide"), SE419_SoundKey.noPush_2), static stage =>
            {
                ComeFromBothSides(stage);
                stage.goesOn = static async stage =>
                {
                    Sign(stage, "victory hand", PairStage.Left.X);
                    Sign(stage, "raised fist", PairStage.Right.X);
                    SoundLoader.PlaySfxFromKey(SE419_SoundKey.hand);
                    await Wait.Seconds(1, stage.Now);
                    await stage.Tell(SE419_SoundKey.won_2);
                };
            });
        Ask(scene, Backdrops.ToyRoom, Cast.Rudov, Cast.Dozo, (SE419_SoundKey.hi_3, SE419_SoundKey.no_3, SE419_SoundKey.task_3, SE419_SoundKey.reply_3, SE419_SoundKey.recap_3),
            new(SE419_SoundKey.swap_3, new(Colors.Pink, Mood.Calm, "talk", 0.3f, "counterclockwise arrows button")), new(SE419_SoundKey.take_3, new(Colors.Blue, Mood.Angry, "give", 0.5f, "car"), SE419_SoundKey.noTake_3), static stage =>
            {
                var (train, car) = (Pictures.Get("locomotive"), Pictures.Get("car"));
                stage.speaker.Hold(train, ThingSize);
                stage.friend.Hold(car, ThingSize);
                stage.goesOn = async stage =>
                {
                    await stage.speaker.Give(stage.friend, train, ThingSize, stage.Now);
                    stage.speaker.Hold(car, ThingSize);
                };
            });
        scene.CountsOpening();
    }

    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, SkeletonData speaker, SkeletonData friend,
        (string Hi, string Answer, string Task, string Reply, string Recap) lines, Saying right, Saying wrong, Action<SE419_Stage> setUp) => scene.Stage<SE419_Stage>(stage =>
        {
            stage.Meet(place, speaker, friend, (lines.Hi, lines.Task, lines.Reply, lines.Recap), right, wrong);
            stage.answer = lines.Answer;
            setUp(stage);
        });

    /// <summary>Both run to the same thing, and speak on their way.</summary>
    private static void ComeFromBothSides(SE419_Stage stage)
    {
        stage.speaker.Node.LocalPosition = new(-Outside, PairStage.Ground, 0);
        stage.friend.Node.LocalPosition = new(Outside, PairStage.Ground, 0);
        stage.comes = static stage =>
        {
            stage.speaker.Go(new(PairStage.Left, 0), Gait.Run, stage.Now).Forget();
            stage.friend.Go(new(PairStage.Right, 0), Gait.Run, stage.Now).Forget();
            return Task.CompletedTask;
        };
    }

    /// <summary>A sheet of paper on an easel between the two: half of it is painted.</summary>
    private static void Paint(SE419_Stage stage)
    {
        var easel = stage.Node.Picture(Paper(isWhole: false), new(20, PairStage.Ground + (EaselSize / 2)), EaselSize, PairStage.Order - 5);
        foreach (var one in new[] { stage.speaker, stage.friend })
            one.Hold(Pictures.Get("paintbrush"), ThingSize);
        stage.goesOn = async stage =>
        {
            SoundLoader.PlaySfxFromKey(SE419_SoundKey.paint);
            stage.speaker.State.PlayOnce("give");
            await Wait.Seconds(0.8f, stage.Now);
            easel.Sprite = new Sprite(Paper(isWhole: true)) { PixelsPerUnit = easel.Sprite!.PixelsPerUnit };
            easel.Node.Pulse(1.1f);
        };
    }

    private static Picture Paper(bool isWhole) => Picture.Draw($"paper for two {isWhole}", 300, 330, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Rounded(4, new(side * 40, 40), new(side * 54, 40), new(side * 118, -160), new(side * 100, -160)), Colors.Wood);
        p.Solid(Craft.Box(0, 45, 280, 200, 10), Color.White, 6);
        p.Fill(Craft.Box(0, -62, 290, 18, 6), Colors.Wood);
        p.Draw(Pictures.Get("sun"), Rect.Around(new(78, 80), new(84)));
        p.Draw(Pictures.Get("sunflower"), Rect.Around(new(80, 0), new(80)));
        if (!isWhole)
            return;
        p.Draw(Pictures.Get("rainbow"), Rect.Around(new(-60, 80), new(110)));
        p.Draw(Pictures.Get("house"), Rect.Around(new(-62, 0), new(86)));
    });

    private static void Sign(StageBase stage, string picture, float x) => stage.Node.Picture(Pictures.Get(picture), new(x, PairStage.Ground + AboveHead), SignSize, PairStage.Order + 5).Node.PopUp();
}
