using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Modules.Common.Plavo.Lecture;

namespace Tovana.Kits.Tests;

/// <summary>What comes of a choice, and how a child is reminded that it decides when a lecture ends.</summary>
public sealed class ChoiceTests : RunningApp
{
    [Theory]
    [InlineData(0, "choice: +a +b +c -b -c - a: over")]
    [InlineData(2, "choice: +a +b +c -a -b - c: over")]
    public void OnlyWhatWasChosenPlays(int choice, string expected)
    {
        var told = new List<string>();
        var group = new Node("group").Add<PlavoSelectionStageGroup>();
        group.stages = [Make<Choosing>("choice"), Make<Part>("a"), Make<Part>("b"), Make<Part>("c")];
        ((Choosing)group.stages[0]).SelectIndex = choice;
        group.Initialize("", null);
        End(group.Load(""));
        group.StartStage(_ => told.Add("over"));
        Step(3);
        Assert.Equal(expected, string.Join(' ', told));

        T Make<T>(string name) where T : Part, new() => new Node(name, group.Node, active: false).Add<T>(part => part.Told = told);
    }

    [Fact]
    public void AStageMayNameTheOneThatFollowsItAlsoAnEarlierOne()
    {
        var told = new List<string>();
        var group = new Node("group").Add<Option_StageGroup>();
        group.stages = [Make("a", -1, 2), Make("b", 0), Make("c", 7)];
        ((Naming)group.stages[0]).NextLoadStageIndex = [1, 2];
        group.Initialize("", null);
        End(group.Load(""));
        group.StartStage(_ => told.Add("over:"));
        Step(5);
        // Both are ready while the first one plays, and what isn't chosen is given up.
        Assert.Equal("+a a: +b +c -c - b: +a - a: +b +c - - c: over:", string.Join(' ', told));

        StageBase Make(string name, params int[] next) => new Node(name, group.Node, active: false).Add<Naming>(part => (part.Told, part.Next) = (told, new(next)));
    }

    [Fact]
    public void NowAndThenAHandTapsAtTheTickWhileItIsThere()
    {
        var told = new List<double>();
        var stage = new Node("stage");
        PlavoCheckGuide.Create(stage, () => told.Add(Math.Round(Game.Clock.Time)), firstWaitTime: 10, repeatTime: 20);
        Step(11);
        Assert.Empty(told);
        var begun = Math.Round(Game.Clock.Time);
        CommonUIManager.Instance.ShowButton(CommonUIButtonType.ConfirmButton).Forget();
        Step(24);
        var hand = CommonUIManager.Instance.Node.FindAll<LectureHandGuide>().Single();
        Assert.Equal([begun + 19], told);
        Assert.Equal(CommonUIManager.Instance.CommonUIButtons.PlaceOf(CommonUIButtonType.ConfirmButton).Position, hand.Node.Position);
        stage.Destroy();
        Step(60);
        Assert.Equal((1, false), (told.Count, hand.IsAlive));
    }

    private class Part : StageBase
    {
        public List<string> Told { get; set; } = [];

        public override Task Load(string resourceCode, Action<float>? onProgressChange = null)
        {
            if (this is not Choosing)
                Told.Add($"+{Node.Name}");
            return base.Load(resourceCode, onProgressChange);
        }

        public override void Unload()
        {
            Told.Add(IsCompleted ? "-" : $"-{Node.Name}");
            base.Unload();
        }

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            Told.Add($"{Node.Name}:");
            base.StartStage(completeCallback);
            Wait.Seconds(0.5f).ContinueWith(_ => CompleteStage(), TaskScheduler.FromCurrentSynchronizationContext()).Forget();
        }
    }

    /// <summary>Names another one at each visit.</summary>
    private sealed class Naming : Part, INextStageData
    {
        public Queue<int> Next { get; set; } = new();

        public int SelectIndex { get; private set; }

        public IReadOnlyList<int> NextLoadStageIndex { get; set; } = [];

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            SelectIndex = Next.Dequeue();
            base.StartStage(completeCallback);
        }

        public override void DeactivateStage() => Node.IsSwitchedOn = false;
    }

    private sealed class Choosing : Part, ISelectionStage
    {
        public int SelectIndex { get; set; }
    }
}
