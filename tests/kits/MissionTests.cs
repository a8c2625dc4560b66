using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;
using Tovana.Contents.EXP.Message;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What friends write to each other in a mission, choices over its films, stages of other kits between them, and the photo at its end.</summary>
public sealed class MissionTests
{
    [Theory, InlineData(PlayStyle.Right), InlineData(PlayStyle.WithMistakes), InlineData(PlayStyle.Hesitating)]
    public void AMissionIsPlayedFromItsMessagesToItsPhoto(PlayStyle style)
    {
        var scene = new ZZ104Scene();
        using var run = new LectureRun(scene);
        Assert.True(run.Play(style)!.isCompleted);
        Assert.Empty(run.Failures);
        var share = run.Game.Scenes.Find<FennikExpShareData>()!;
        Assert.True(share.ImageSaveWorker.HasBytesOfImage);
        Assert.Equal(2, share.stageProgressController.stageProgressModel.CurrentStageIndex);
        Assert.Equal((1, true, 1, true), scene.Found);
    }

    private sealed class ZZ104Scene : MissionScene
    {
        /// <summary>
        /// The card that was chosen in the end, whether there was music after the film, how many marks were seen to be lit at first, and whether the family had said by then
        /// that photos may be kept.
        /// </summary>
        public (int Card, bool HasMusic, int Marks, bool MaySave) Found;

        protected override IReadOnlyList<Func<Storyboard>> Films => [Waits, GetsWet, Ends];

        protected override void Build()
        {
            var scene = Begin(Color.White, steps: 3);
            scene.Stage<ChatStage>(stage =>
            {
                stage.Begins = () => (Found.MaySave, Found.Marks) = (scene.Share.ImageSaveWorker.IsPermissionGranted, scene.Share.stageProgressController.stageState.stepItems.Count(static mark => mark is { IsActiveItem: true, Node.IsActive: true }));
                Backdrops.Kitchen.AddTo(stage.Node);
                stage.Chat = EXPMessageManager.Add(stage.Node);
                stage.Chat.recieveKey = stage.Chat.sendKey = "Pop";
            });
            scene.Stage<ChoiceStage>(stage =>
            {
                stage.Choice = FilmChoice.Add(stage.Node, new(Pictures.Get("robot"), Why: "Cupcakes"), Pictures.Get("umbrella"), new(Pictures.Get("fan"), Detour: GetsWet));
                stage.Chosen = card => Found.Card = card;
            });
            scene.Stage<FilmStage>(static stage => (stage.films, stage.music) = ([Ends], "BGM004"));
            scene.Stage<PlainStage>(stage =>
            {
                stage.Node.Add<NextMark>();
                stage.Begins = () => Found.HasMusic = SoundManager.Instance.IsPlayingBGM;
            });
            scene.Stage<PlavoExpPhotoStage>(static stage =>
            {
                stage.Node.Add<NextMark>();
                Backdrops.Kitchen.AddTo(stage.Node);
                stage.AddPhotoBooth(Cast.Bimo);
            });
        }
    }

    private static Storyboard Waits() => Film();

    private static Storyboard GetsWet() => Film();

    private static Storyboard Ends() => Film();

    private static Storyboard Film()
    {
        var story = new Storyboard(Backdrops.Park);
        story.Wait(1);
        return story;
    }

    private sealed class ChoiceStage : FennikExpStage
    {
        public FilmChoice Choice = null!;
        public Action<int> Chosen = null!;

        protected override async Task Run()
        {
            Chosen(await Choose(Waits, Choice, "Cupcakes"));
            CompleteStage();
        }
    }

    private sealed class PlainStage : StageBase
    {
        public Action Begins = null!;

        protected override async Task Run()
        {
            await Pause(1);
            Begins();
            CompleteStage();
        }
    }

    private sealed class ChatStage : FennikExpStage
    {
        public EXPMessageManager Chat = null!;
        public Action Begins = null!;

        protected override async Task Run()
        {
            Begins();
            Chat.Show();
            foreach (var (anchor, picture) in new[] { (EXPMessageSlot.Anchor.Left, "cupcake"), (EXPMessageSlot.Anchor.Right, "thumbs up"), (EXPMessageSlot.Anchor.Left, "party popper"), (EXPMessageSlot.Anchor.Right, "red heart"), (EXPMessageSlot.Anchor.Left, "robot") })
                await Chat.OnAddItem(anchor, picture == "cupcake" ? "Cupcakes" : "", Visit, [.. Enumerable.Repeat(Pictures.Get(picture), anchor == EXPMessageSlot.Anchor.Left ? 3 : 1)]);
            CompleteStage();
        }
    }
}
