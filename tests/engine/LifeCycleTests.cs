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
