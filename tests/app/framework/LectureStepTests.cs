namespace Tovana.App.Tests.Framework;

/// <summary>Lectures add their own steps to the course of a lecture. One that fails is reported, and the child plays on.</summary>
public sealed class LectureStepTests : PlayedLecture
{
    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7)]
    public void AStepThatFailsHoldsNobodyUp(int where)
    {
        SampleLecture.AddTo<FailingEntry>(Game, scene =>
        {
            scene.Entry.Where = where;
            scene.Stage<TapStage>(static _ => { });
            scene.Stage<TapStage>(static _ => { });
        });
        Open();
        PlayToTheEnd();
        Choose(PopupClickButtonType.NextSceneSelection_Home);
        Assert.All(Failures, line => Assert.Contains($"step {where}", line, StringComparison.Ordinal));
        Assert.NotEmpty(Failures);
    }

    private sealed class FailingEntry : BasicEntry
    {
        public int Where { get; set; }

        protected override void OnStageTransitionStart(StageBase? beforeStage, StageBase afterStage)
        {
            base.OnStageTransitionStart(beforeStage, afterStage);
            Fail(0);
        }

        protected override void OnStageTransitionEnd(StageBase? beforeStage, StageBase afterStage)
        {
            base.OnStageTransitionEnd(beforeStage, afterStage);
            Fail(1);
        }

        protected override void OnStageStart(ISharedStageData stageData)
        {
            base.OnStageStart(stageData);
            Fail(2);
        }

        protected override void OnStageComplete(ISharedStageData stageData)
        {
            base.OnStageComplete(stageData);
            Fail(3);
        }

        protected override void PlayBGM() => Fail(4);

        protected override Task ShowLectureParticleCompleteView()
        {
            Fail(5);
            return Task.CompletedTask;
        }

        protected override Task HandOver()
        {
            Fail(7);
            return Task.CompletedTask;
        }

        protected override void OnRequestKillLectureSync()
        {
            base.OnRequestKillLectureSync();
            Fail(6);
        }

        private void Fail(int where)
        {
            if (where == Where)
                throw new InvalidOperationException($"step {where}");
        }
    }
}
