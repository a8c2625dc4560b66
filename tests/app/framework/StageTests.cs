using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>Stages in their groups, whatever their authors do.</summary>
public sealed class StageTests : GameTests
{
    private readonly List<string> _course = [];

    [Fact]
    public void AStageThatTakesLongToLoadIsLoadedOnceAndStartsAfterwards()
    {
        Play(Group(Stage("first"), Stage("slow", load: 2), Stage("last")));
        Assert.Equal(["first loads", "first", "slow loads", "slow loaded", "slow", "last loads", "last", "end"], _course);
    }

    /// <summary>Whenever a stage fails, it is told once, and the next one follows once.</summary>
    [Theory]
    [InlineData(Failure.AtStart), InlineData(Failure.AtOnce), InlineData(Failure.Later), InlineData(Failure.WhenDone)]
    public void AGroupWithoutStagesAndAStageThatFailsHoldNobodyUp(Failure failure)
    {
        Play(Group(Group(), Stage("broken", failure: failure), Stage("last"), Group()));
        Game.StepUntil(static () => false, 2);
        Assert.Equal(["broken loads", "broken", "last loads", "last", "end"], _course);
        Assert.Contains("broken", Assert.Single(Failures).Text);
    }

    [Fact]
    public void AHintThatIsCancelledLeavesNoHandAndNothingSwollenBehind()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        new Node("camera").Add<Camera>();
        var (hand, card) = (LectureHandGuide.Create(new Node("world")), new Node("card") { LocalScale = default });
        // It is known before it comes up.
        var swelling = new ScaleGuide([card], 2);
        card.LocalScale = Vector3.One;
        using var reaction = new CancellationTokenSource();
        Task[] hints =
        [
            Common.Utils.HandGuideUtils.Drag(hand, Vector3.Zero, Vector3.One, 1)!.SequenceToUniTask(reaction.Token),
            swelling.Start(reaction.Token),
        ];
        Game.StepUntil(static () => false, 0.7f);
        Assert.True(hand.Node.IsSwitchedOn && card.World.M11 > 1.1f);
        reaction.Cancel();
        Game.Step();
        Assert.Equal((false, 1f, true), (hand.Node.IsSwitchedOn, card.World.M11, hints.All(static hint => hint.IsCanceled)));
    }

    /// <summary>A hand in the way of the child's own is of no help; before its turn the child has to see the whole demonstration.</summary>
    [Fact]
    public void TheHandIsGoneAsSoonAsTheChildActsInItsTurn()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        var share = new Node("lecture").Add<ShareData>(static share => share.useMindSet = false);
        share.Initialize();
        var stage = Asleep<OwnStage>("stage");
        stage.Initialize("MT101", share);
        share.currentStageData = stage;
        Common.Utils.HandGuideUtils.Click(share.HandGuide, Vector3.Zero, taps: 2);
        Game.StepUntil(static () => false, 0.3f);
        Touch();
        Assert.True(share.HandGuide!.Node.IsSwitchedOn);
        stage.Interact!.CanInteract = true;
        Touch();
        Assert.False(share.HandGuide!.Node.IsSwitchedOn);

        void Touch()
        {
            Game.Input.Press(0, new(100, 100));
            Game.Step();
            Game.Input.Release(0, new(100, 100));
            Game.Step();
        }
    }

    [Fact]
    public void AfterAMistakeTheHandShowsTheWayFromWhereThePieceIsAtHome()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        Game.Services.Set(new Node("sound").Add<SoundManager>());
        var share = new Node("lecture").Add<ShareData>(static share => share.useMindSet = false);
        share.Initialize();
        var stage = new Node("stage", share.Node).Add<OwnStage>();
        stage.Initialize("MT101", share);
        new Node("basket", stage.Node) { Position = new(300, 0, 0) }.Add<DropPlace>();
        var apple = new Node("apple", stage.Node).Add<LoosePiece>();
        apple.KeepHome();
        apple.Node.Position = new(0, 400, 0);
        for (var miss = 0; miss < 6; miss++)
            stage.MissAndHelp();
        apple.GoHome().Forget();
        Assert.True(Game.StepUntil(() => share.HandGuide!.Node.IsSwitchedOn, 2));
        Assert.Equal(Vector3.Zero, share.HandGuide!.Node.Position);
    }

    [Fact]
    public void StrongerHelpIsDueAfterTheSixthMissWhateverWasRightBetween()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        Game.Services.Set(new Node("sound").Add<SoundManager>());
        var share = new Node("lecture").Add<ShareData>(static share => share.useHandGuide = false);
        share.Initialize();
        var stage = Asleep<OwnStage>("stage");
        stage.Initialize("MT101", share);
        var helped = new List<int>();
        for (var miss = 1; miss <= 12; miss++)
        {
            if (stage.Miss())
                helped.Add(miss);
            stage.Hit();
        }
        Assert.Equal([6, 9, 12], helped);

        // What went wrong in one stage doesn't bring help in the next.
        var next = Asleep<OwnStage>("next");
        next.Initialize("MT101", share);
        next.StartStage(null);
        Assert.Equal(6, Enumerable.Range(1, 12).First(_ => next.Miss()));
        Assert.Equal((12, 12, 24), (stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value, stage.StageResult.tryCount.Value));
    }

    private static T Asleep<T>(string name, Action<T>? build = null) where T : StageBase, new()
    {
        var stage = new Node(name, active: false).Add<T>();
        build?.Invoke(stage);
        return stage;
    }

    private static StageGroup Group(params StageBase[] stages) => Asleep<StageGroup>("group", group => group.stages = [.. stages]);

    private OwnStage Stage(string name, float load = 0, Failure failure = Failure.None) =>
        Asleep<OwnStage>(name, stage => (stage.Course, stage.LoadSeconds, stage.Failure) = (_course, load, failure));

    private void Play(StageGroup root)
    {
        root.Initialize("MT101", null);
        root.Load("MT101").Forget();
        root.StartStage(_ => _course.Add("end"));
        Assert.True(Game.StepUntil(() => _course.Contains("end"), 10), string.Join(", ", _course));
    }

    public enum Failure { None, AtStart, AtOnce, Later, WhenDone }

    /// <summary>Is over at once. It loads as most authors would write it, without a word about its state.</summary>
    private sealed class OwnStage : StageBase
    {
        public List<string> Course { get; set; } = [];
        public float LoadSeconds { get; set; }
        public Failure Failure { get; set; }

        public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
        {
            Course.Add($"{Node.Name} loads");
            if (LoadSeconds > 0)
            {
                await Wait.Seconds(LoadSeconds);
                Course.Add($"{Node.Name} loaded");
            }
            await base.Load(resourceCode, onProgressChange);
        }

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            base.StartStage(completeCallback);
            Course.Add(Node.Name);
            if (Failure == Failure.AtStart)
                throw new InvalidOperationException("broken");
            if (Failure is Failure.None or Failure.WhenDone)
                CompleteStage();
        }

        protected override async Task Run()
        {
            if (Failure is Failure.Later or Failure.WhenDone)
                await Wait.NextFrame();
            if (Failure is not Failure.None and not Failure.AtStart)
                throw new InvalidOperationException("broken");
        }
    }
}
