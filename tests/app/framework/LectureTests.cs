using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

namespace Tovana.App.Tests.Framework;

/// <summary>The sample lecture from its loading to its record and home.</summary>
public sealed class LectureTests : PlayedLecture
{
    [Fact]
    public void ALectureRunsFromItsLoadingToItsRecordAndHome()
    {
        SampleLecture.AddTo(Game);
        Open();
        Tap(-200);
        PlayToTheEnd();
        Choose(PopupClickButtonType.NextSceneSelection_Home);

        var (method, _, body) = Assert.Single(Host.Requests);
        var record = Json.Read<ContentProgress>(body)!;
        Assert.Equal(("POST", true, 1f), (method, record.isCompleted, record.retry));
        Assert.Equal([(1, 1), (2, 0), (3, 0), (4, 0)], record.stages!.Select(stage => (stage.step, stage.retry)));
        Assert.All(record.stages!, stage => Assert.True(stage.end.Length > 0 && stage.duration >= 1));
        Assert.True(Lecture.IsCompleted);
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
    }

    [Fact]
    public void ALectureThatIsStillToComeIsNotOffered()
    {
        SampleLecture.AddTo(Game);
        Open("MT102");
        PlayToTheEnd();
        Assert.Null(((NextSceneSelectionPopupOption)PopupManager.Instance.Popup!).Next);
    }

    [Fact]
    public void LeavingPausesAsksAndSendsAnUnfinishedRecord()
    {
        SampleLecture.AddTo(Game);
        Open();
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        Assert.Equal(0, Game.Clock.TimeScale);
        PopupManager.Instance.Alert!.cancelCallBack!();
        Assert.Equal(1, Game.Clock.TimeScale);
        Tap(200);
        Until(() => Shown<DragStage>());

        Leave();
        var record = Json.Read<ContentProgress>(Host.Requests.Single().Body)!;
        Assert.False(record.isCompleted || Lecture.IsCompleted);
        Assert.Equal([true, false, false, false], record.stages!.Select(stage => stage.start.Length > 0));
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
    }

    /// <summary>All stars are lit by then, and a child is right to believe them.</summary>
    [Fact]
    public void WhoeverLeavesWhileTheLastWordsAreSaidHasFinished()
    {
        SampleLecture.AddTo(Game);
        Open();
        var isLast = false;
        Game.Sound.Started += sound => isLast |= sound.Clip.Name == "bye";
        PlayUntil(() => isLast);
        Leave();
        var record = Json.Read<ContentProgress>(Host.Requests.Single().Body)!;
        Assert.True(record.isCompleted && Lecture.IsCompleted);
        Assert.Null(PopupManager.Instance.Popup);
    }

    /// <summary>Nothing that counts comes behind it any more.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void WhoeverLeavesAFarewellWithoutARecordHasFinished(int records, bool isCompleted)
    {
        var isDone = false;
        SampleLecture.AddTo<BasicEntry>(Game, scene =>
        {
            scene.Stage<TapStage>(static _ => { });
            scene.Stage<DoneStage>(stage => stage.done = () => isDone = true);
            scene.Stage<TapStage>(stage => stage.records = records);
        });
        Open();
        PlayUntil(() => isDone);
        Game.StepUntil(static () => false, 2);
        Leave();
        Assert.Equal(isCompleted, Json.Read<ContentProgress>(Host.Requests.Single().Body)!.isCompleted);
    }

    [Fact]
    public void StagesThatLieSideBySideSlideIn()
    {
        const float Apart = 2400;
        SampleLecture.AddTo<BasicEntry>(Game, static scene =>
        {
            scene.Group<MoveTransitionStageGroup>(static group => group.moveInfo = new(group.Node, new(-Apart, 0, 0), 1));
            for (var i = 0; i < 3; i++)
                scene.Stage<TapStage>(stage => stage.Node.LocalPosition = new(i * Apart, 0, 0));
            Assert.Throws<InvalidOperationException>(() => scene.Group<StageGroup>());
        });
        Open();
        PlayToTheEnd();
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
    }

    [Fact]
    public void TheGroupThatPlaysIsOnTopHoweverDeepTheLastOneWas()
    {
        SampleLecture.AddTo<NestedEntry>(Game, static scene =>
        {
            scene.Stage<StageGroup>(outer => scene.Stage<StageGroup>(outer, inner => scene.Stage<TapStage>(inner, static _ => { })));
            scene.Stage<TapStage>(static _ => { });
        });
        Open();
        PlayToTheEnd();
        Assert.Equal([3, 1], Game.Scenes.Find<NestedEntry>()!.Depths);
    }

    [Fact]
    public void AGroupIsSeenWithItsFirstStageWhileItsCoverFades()
    {
        SampleLecture.AddTo<BasicEntry>(Game, static scene =>
        {
            scene.CoversChanges(Color.White);
            scene.Stage<TapStage>(static _ => { });
            scene.Stage<StageGroup>(group => scene.Stage<TapStage>(group, static _ => { }));
        });
        Open();
        var group = Game.Scenes.Find<BasicEntry>()!.stageGroup.stages.OfType<StageGroup>().Single();
        Tap(200);
        Until(() => group.Node.IsActive);
        Assert.True(group.stages[0].Node.IsActive);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AServerThatRefusesOrNeverAnswersKeepsNobody(bool isSilent)
    {
        (Host.IsSilent, Host.IsRefusing) = (isSilent, !isSilent);
        SampleLecture.AddTo(Game);
        Open();
        Leave();
    }

    /// <summary>The last stage sends the child back once. What it has finished before stays finished, and helps come as at first.</summary>
    [Fact]
    public void AStageThatPlaysAgainBeginsAnewAndItsFinishedRecordStays()
    {
        SampleLecture.AddTo<BasicEntry>(Game, static scene =>
        {
            scene.Stage<TapStage>(static stage => stage.records = 0);
            scene.Stage<RoundStage>(static _ => { });
            scene.Stage<RoundStage>(static stage => stage.First = 1);
        });
        Open();
        Tap(200);
        var (entry, stages) = (Game.Scenes.Find<BasicEntry>()!, Game.Scenes.Find<BasicEntry>()!.stageGroup.stages.OfType<RoundStage>().ToArray());
        Until(() => stages[0].Visits == 2 && stages[0].Hints == 2);
        entry.CallContentCompleteAPI().Forget();
        PlayToTheEnd();
        Choose(PopupClickButtonType.NextSceneSelection_Home);

        var records = Host.Requests.Select(static request => Json.Read<ContentProgress>(request.Body)!.stages!).ToArray();
        Assert.Equal([2, 2], records.Select(static stages => stages.Length));
        Assert.All(records[0][..1].Concat(records[1]), static stage => Assert.True(stage.start.Length > 0 && string.CompareOrdinal(stage.start, stage.end) < 0));
        Assert.Equal((2, 2, 0), (stages[0].Visits, stages[0].Hints, stages[0].LateSteps));
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
    }

    private sealed class DoneStage : StageBase
    {
        public Action done = null!;

        protected override Task Run()
        {
            AllDone();
            CompleteStage();
            done();
            return Task.CompletedTask;
        }
    }

    /// <summary>Waits for a hint, then counts as played. It is kept when the lecture goes on.</summary>
    private sealed class RoundStage : StageBase
    {
        public RoundStage() => (noReactionGuideInterval, noReactionGuideAttachMindSet) = (1, false);

        /// <summary>The stage to which it sends the child back at its first visit.</summary>
        public int First { get; set; } = -1;
        public int Visits { get; private set; }
        public int Hints { get; private set; }
        public int LateSteps { get; private set; }

        public override void DeactivateStage() { }

        protected override async Task Run()
        {
            Visits++;
            Interact!.CanInteract = true;
            NoReactionGuide!.StartDelayGuide();
            await Pause(1.5f);
            Hit();
            Assert.Equal(1, StageResult!.correctCount.Value);
            if (First >= 0 && Visits == 1)
                Game.Scenes.Find<BasicEntry>()!.stageGroup.StageController.StartStage(First);
            else
                CompleteStage();
            await Pause(1);
            LateSteps++;
        }

        protected override Task OnNoReactionGuideStart(CancellationToken token)
        {
            Hints++;
            return Task.CompletedTask;
        }
    }

    private sealed class NestedEntry : BasicEntry
    {
        public List<int> Depths { get; } = [];

        protected override void OnStageStart(ISharedStageData stageData)
        {
            base.OnStageStart(stageData);
            if (stageData is TapStage)
                Depths.Add(stageGroupStack.Count);
        }
    }
}
