using Tovana.Contents.EXP.Message;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What friends write to each other in a mission, and the photo at its end.</summary>
public sealed class MissionTests
{
    [Fact]
    public void MessagesAreReadOneAfterTheOtherAndThePhotoIsKept()
    {
        using var run = new LectureRun(new ZZ104Scene());
        Assert.True(run.Play()!.isCompleted);
        Assert.Empty(run.Failures);
        Assert.True(run.Game.Scenes.Find<FennikExpShareData>()!.ImageSaveWorker.HasBytesOfImage);
    }

    private sealed class ZZ104Scene : MissionScene
    {
        protected override IReadOnlyList<Func<Storyboard>> Films => [];

        protected override void Build()
        {
            var scene = Begin(Color.White, steps: 2);
            scene.Stage<ChatStage>(static stage =>
            {
                Backdrops.Kitchen.AddTo(stage.Node);
                stage.Chat = EXPMessageManager.Add(stage.Node);
                stage.Chat.recieveKey = stage.Chat.sendKey = "Pop";
            });
            scene.Stage<PlavoExpPhotoStage>(static stage =>
            {
                Backdrops.Kitchen.AddTo(stage.Node);
                stage.AddPhotoBooth(Cast.Bimo);
            });
        }
    }

    private sealed class ChatStage : FennikExpStage
    {
        public EXPMessageManager Chat = null!;

        protected override async Task Run()
        {
            Chat.Show();
            foreach (var (anchor, picture) in new[] { (EXPMessageSlot.Anchor.Left, "cupcake"), (EXPMessageSlot.Anchor.Right, "thumbs up"), (EXPMessageSlot.Anchor.Left, "party popper"), (EXPMessageSlot.Anchor.Right, "red heart"), (EXPMessageSlot.Anchor.Left, "robot") })
                await Chat.OnAddItem(anchor, picture == "cupcake" ? "Cupcakes" : "", Visit, [.. Enumerable.Repeat(Pictures.Get(picture), anchor == EXPMessageSlot.Anchor.Left ? 3 : 1)]);
            CompleteStage();
        }
    }
}
