using R3;

namespace Tovana.Engine.Tests;

public sealed class LifeCycleTests : GameTests
{
    [Fact]
    public void FieldsAreSetBeforeCreationAndStartComesWithTheFrame()
    {
        var node = new Node("box", active: false);
        var probe = node.Add<Probe>(probe => probe.Setting = 7);
        Assert.Empty(probe.Heard);

        node.IsSwitchedOn = true;
        Assert.Equal(["create 7", "enable"], probe.Heard);

        Game.Step();
        Assert.Equal(["create 7", "enable", "start", "update", "late"], probe.Heard);
    }

    [Fact]
    public void DestroyingOthersInAHookSkipsNobodyAndOneselfGoesWithTheFrame()
    {
        var victims = Enumerable.Range(0, 3).Select(_ => new Node("victim")).ToArray();
        var heard = new List<string>();
        foreach (var victim in victims)
            victim.Add<Acting>(acting => acting.Act = static _ => { });
        var own = new Node("own");
        own.Add<Acting>(acting => acting.Act = me =>
        {
            foreach (var victim in victims)
                victim.DestroyNow();
            me.Node.DestroyNow();
            heard.Add(me.Alive() && !victims[0].Alive() ? "first" : "wrong");
        });
        var parent = new Node("parent");
        new Node("child", parent).Add<Acting>(acting => acting.Act = me =>
        {
            parent.DestroyNow();
            heard.Add(me.Node.Name);
        });
        new Node("last").Add<Acting>(acting => acting.Act = _ => heard.Add("last"));

        Game.Step();
        Assert.Equal(["first", "child", "last"], heard);
        Assert.False(own.Alive() || parent.Alive());
        Assert.Empty(Failures);
    }

    /// <summary>The next lecture may be called by anything that happens in the old one.</summary>
    [Theory]
    [InlineData("update"), InlineData("destruction"), InlineData("contact"), InlineData("animation")]
    public void ASceneCanEndInTheMiddleOfWhatHappensInIt(string what)
    {
        var scene = Game.Scenes.Create("lecture");
        Game.Scenes.Active = scene;
        void Leave() => Game.Scenes.Unload(scene);
        var figure = new SkeletonBuilder("figure").Bone("root").Animation("wave", 0.1f, static _ => { }).Data;
        for (var i = 0; i < 3; i++)
        {
            var node = new Node("friend");
            node.Add<Body>();
            var area = node.Add<BoxCollider>(static box => box.IsTrigger = true);
            var view = node.Add<SkeletonRenderer>(view => view.Data = figure);
            view.Bone("root");
            switch (what)
            {
                case "contact":
                    area.Entered.Subscribe(_ => Leave());
                    break;
                case "animation":
                    view.State.Set(0, "wave").Complete += _ => Leave();
                    break;
                case "update":
                    node.Add<Acting>(acting => acting.Act = _ => Leave());
                    break;
                default:
                    node.Add<Acting>(acting => (acting.Act, acting.Ended) = (static me => me.Node.Destroy(), Leave));
                    break;
            }
        }
        Run(0.3f);
        Assert.False(scene.IsLoaded);
        Assert.Empty(Failures);
    }

    [Fact]
    public void AnErrorConcernsOnlyItsOwner()
    {
        var heard = 0;
        var rung = new SceneEvent();
        rung.Subscribe(static () => throw new InvalidOperationException("handler"));
        rung.Subscribe(() => heard++);
        new Node("bad").Add<Acting>(acting => acting.Act = static _ => throw new InvalidOperationException("hook"));
        new Node("good").Add<Acting>(acting => acting.Act = _ => rung.Raise());

        Game.Step();
        Assert.Equal(1, heard);
        Assert.Equal(2, Failures.Count);
    }

    [Fact]
    public void NothingComesBelowWhatIsDestroyed()
    {
        var gone = new Node("gone");
        var other = new Node("other");
        gone.DestroyNow();
        Assert.Throws<DestroyedException>(() => new Node("late", gone));
        Assert.Throws<DestroyedException>(() => other.Parent = gone);
        Assert.Null(other.Parent);
    }

    [Fact]
    public void ACallByNameReachesAllThatHaveTheMethod()
    {
        var node = new Node("bells");
        Bell[] bells = [node.Add<Bell>(), node.Add<LoudBell>()];
        node.Call("Ring", 2);
        Assert.Equal([2, 2], bells.Select(static bell => bell.Rings));
        Assert.Empty(Failures);

        node.Call("Sing");
        Assert.Single(Failures);
    }

    [Fact]
    public void LinesFromOtherThreadsArriveOnTheGamesOwn()
    {
        var threads = new List<int>();
        Game.Log.Received += _ => threads.Add(Environment.CurrentManagedThreadId);
        var other = new Thread(() => Game.Log.Info("from afar"));
        other.Start();
        other.Join();
        Assert.Empty(threads);

        Game.Step();
        Assert.Equal([Environment.CurrentManagedThreadId], threads);
    }

    private class Bell : Component
    {
        public int Rings { get; private set; }

        protected void Ring(int times) => Rings += times;
    }

    private sealed class LoudBell : Bell;

    private sealed class Acting : Component
    {
        public Action<Acting> Act { get; set; } = static _ => { };
        public Action? Ended { get; set; }

        protected override void OnUpdate() => Act(this);
        protected override void OnDestroy() => Ended?.Invoke();
    }

    private sealed class Probe : Component
    {
        public int Setting { get; set; }
        public List<string> Heard { get; } = [];

        protected override void OnCreate() => Heard.Add($"create {Setting}");
        protected override void OnEnable() => Heard.Add("enable");
        protected override void OnStart() => Heard.Add("start");
        protected override void OnUpdate() => Heard.Add("update");
        protected override void OnLateUpdate() => Heard.Add("late");
    }
}
