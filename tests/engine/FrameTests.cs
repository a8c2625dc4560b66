namespace Tovana.Engine.Tests;

public sealed class FrameTests : GameTests
{
    [Fact]
    public void PhasesRunInTheirOrder()
    {
        Game.Step();
        var heard = new List<string>();
        async Task Hear(Task wait, string name)
        {
            await wait;
            heard.Add(name);
        }
        new Node("probe").Add<Hooks>(hooks => hooks.Heard = heard);
        Hear(Wait.EndOfFrame(), "end").Forget();
        Hear(Wait.FixedStep(), "fixed wait").Forget();
        Hear(Wait.NextFrame(), "wait").Forget();
        Game.Thread.Post(() => heard.Add("posted"));
        Game.Step(0.02f);
        Assert.Equal(["posted", "start", "fixed", "fixed wait", "update", "wait", "late", "end"], heard);
    }

    /// <summary>Whoever asks the game for something there fails in every run, not only in the app's own.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task WorkInTheBackgroundFindsNoGame(bool isSimulated)
    {
        using var game = new Game(new GameOptions { Simulated = isSimulated });
        using var here = game.Enter();
        var found = game.Work.Run(static () => Game.IsRunning);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Step();
            return found.IsCompleted;
        }, TimeSpan.FromSeconds(60)));
        Assert.Equal((false, true), (await found, Game.IsRunning));
    }

    [Fact]
    public void TheTimeOfDayGoesOnWhileTheComputerSleepsButNeverBack()
    {
        var evening = Game.Clock.Now;
        Game.Clock.CatchUp(evening.AddHours(11));
        Game.Step(1);
        Game.Clock.CatchUp(evening);
        Assert.Equal(evening.AddHours(11).AddSeconds(1), Game.Clock.Now);
    }

    [Theory]
    [InlineData(1, 0.1f, 5)]
    [InlineData(10, 0.1f, 50)]
    [InlineData(1, 2, 5)]
    [InlineData(0, 0.1f, 0)]
    public void StepsFollowTheScaleAndAHitchCountsLittle(float scale, float seconds, int steps)
    {
        var heard = new List<string>();
        new Node("probe").Add<Hooks>(hooks => hooks.Heard = heard);
        Game.Clock.TimeScale = scale;
        Game.Step(seconds);
        Assert.Equal(steps, heard.Count(static name => name == "fixed"));
        Assert.Equal(seconds, Game.Clock.RealTime, 3);
    }

    [Fact]
    public void SearchesDifferOnAHiddenStage()
    {
        var stage = new Node("stage", active: false);
        var shown = new Node("shown", stage).Add<Hooks>();
        var hidden = new Node("hidden", stage, active: false).Add<Hooks>();
        Assert.Empty(stage.FindAll<Hooks>(Among.Active));
        Assert.Equal([shown], stage.FindAll<Hooks>(Among.ShownBelow));
        Assert.Equal([shown, hidden], stage.FindAll<Hooks>());
    }

    [Fact]
    public void OnlyTheOldChildrenGoWhenAContainerIsRefilled()
    {
        var box = new Node("box");
        var old = new Node("old", box);
        old.Destroy();
        var fresh = new Node("fresh", box);
        Assert.True(old.Alive());
        Assert.Equal(2, box.Children.Count);

        Game.Step();
        Assert.False(old.Alive());
        Assert.Equal([fresh], box.Children.ToArray());
    }

    [Fact]
    public void FlatAndMirroredPlacesGiveFiniteNumbers()
    {
        var flat = new Node("flat") { LocalScale = new(-2, 4, 0), LocalPosition = new(10, 0, 5) };
        Assert.Equal(new Vector3(-5, 5, 0), flat.ToLocal(new(20, 20, 7)));
    }

    [Fact]
    public void ASceneThatIsCancelledWhileItLoadsLeavesNothing()
    {
        Game.Assets.Add("late", static () => new SceneSource("late", static _ => new Node("thing")));
        using var stop = new CancellationTokenSource();
        var loading = Game.Scenes.Load("late", stop.Token);
        stop.Cancel();
        Game.StepUntil(() => loading.IsCompleted);
        Assert.True(loading.IsCanceled);
        Assert.Null(Game.Scenes.Find("late"));
        Assert.Null(Game.Scenes.Named("thing"));
    }

    [Fact]
    public void PartsAreLinkedByNameAndWhatStaysEmptyIsReported()
    {
        var warnings = new List<string>();
        Game.Log.Received += line => warnings.Add(line.Text);
        Parts? parts = null;
        Game.Assets.Add("room", () => new SceneSource("room", _ =>
        {
            var root = new Node("root");
            new Node("lamp", new Node("table", root)).Add<Hooks>();
            parts = root.Add<Parts>().LinkByName();
        }));
        var loading = Game.Scenes.Load("room");
        Game.StepUntil(() => loading.IsCompleted);
        Assert.Equal(("lamp", "table"), (parts!.Lamp.Node.Name, parts.Table?.Name));
        Assert.Equal(["Scene \"room\" left empty: root (Parts): Door"], warnings);
    }

    private sealed class Parts : Component
    {
        public Hooks Lamp { get; set; } = null!;
        public Node Door { get; set; } = null!;
        public Node? Table { get; set; }
        public Node? Window { get; set; }
    }

    private sealed class Hooks : Component
    {
        public List<string> Heard { get; set; } = [];

        protected override void OnStart() => Heard.Add("start");
        protected override void OnFixedUpdate() => Heard.Add("fixed");
        protected override void OnUpdate() => Heard.Add("update");
        protected override void OnLateUpdate() => Heard.Add("late");
    }
}
