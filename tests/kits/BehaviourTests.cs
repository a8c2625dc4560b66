using Tovana.Modules.Pabbo;

namespace Tovana.Kits.Tests;

/// <summary>Everything that a thing can do by itself.</summary>
public sealed class BehaviourTests : GameTests
{
    private const float Step = 1 / 30f;

    private readonly Camera _camera;

    public BehaviourTests() => _camera = new Node("camera").Add<Camera>(static camera => camera.Size = 200);

    public static TheoryData<Type> All => [.. BehaviourSheet.Motions];

    [Theory]
    [MemberData(nameof(All))]
    public void ItIsSeenAndLeavesTheThingAsItStands(Type motion)
    {
        var own = (Motion)BehaviourSheet.Show(motion, default);
        var look = own.Node.Get<SpriteRenderer>()!;
        own.OFF();
        var (stands, rest) = (Stand(), Capture());
        own.ON();
        // Some only move for the child's finger.
        Game.Input.Press(0, _camera.WorldToScreen(Vector3.Zero));
        var isSeen = false;
        for (var time = 0f; time < 3; time += Step)
        {
            isSeen |= (int)(time / Step) % 7 == 3 && !Capture().SequenceEqual(rest);
            Game.Step(Step);
            Assert.Equal(stands, Stand());
        }
        Assert.True(isSeen);

        (Vector3, Quaternion, Vector3, Color) Stand() => (own.Node.LocalPosition, own.Node.LocalRotation, own.Node.LocalScale, look.Color);
    }

    [Fact]
    public void OutOfSightItRests()
    {
        var swing = (PabboAnimateSwing)BehaviourSheet.Show(typeof(PabboAnimateSwing), new(5000, 0));
        Run(10);
        Assert.True(swing.Enabled);
        swing.Node.Position = default;
        Run(10);
        Assert.False(swing.Enabled);
    }

    [Fact]
    public void NowAndThenAThingDoesSomethingByItself()
    {
        var hop = (PabboAnimateJumping)BehaviourSheet.Show(typeof(PabboAnimateJumping), default);
        hop.OFF();
        hop.Node.Add<PabboAnimateCombine>();
        var begun = 0;
        for (var (time, was) = (0f, false); time < 30; time += Step)
        {
            Game.Step(Step);
            begun += hop.Enabled && !was ? 1 : 0;
            was = hop.Enabled;
        }
        Assert.InRange(begun, 5, 10);
    }

    [Fact]
    public void OfAGroupOneThingMovesAtATimeAndAnEmptyOneRests()
    {
        var group = new Node("group");
        var all = Enumerable.Range(0, 3).Select(i => new Node($"{i}", group).Add<PabboAnimateJumping>()).ToArray();
        var lively = group.Add<PabboAnimateCombine>();
        new Node("empty").Add<PabboAnimateCombine>();
        var moved = new HashSet<PabboAnimate>();
        for (var time = 0f; time < 40; time += Step)
        {
            Game.Step(Step);
            var moves = Array.FindAll(all, static one => one.Enabled);
            Assert.True(moves.Length < 2);
            moved.UnionWith(moves);
        }
        Assert.Equal(3, moved.Count);
        lively.OFF();
    }

    [Theory]
    [InlineData(typeof(PabboPhysics_Bounce)), InlineData(typeof(PabboPhysics_Jumps)), InlineData(typeof(PabboBalloon))]
    public void TwoThingsDoNotMoveInStep(Type motion)
    {
        var (one, other) = (BehaviourSheet.Show(motion, new(-80, 0)), BehaviourSheet.Show(motion, new(80, 0)));
        var seen = new List<(Vector3, Vector3)>();
        one.Node.Add<Onlooker>(onlooker => (onlooker.other, onlooker.seen) = (other.Node, seen));
        Run(1);
        Assert.Contains(seen, static both => Vector3.Distance(both.Item1, both.Item2) > 0.02f);
    }

    [Fact]
    public void ACircleIsRound()
    {
        var own = BehaviourSheet.Show(typeof(PabboCycle), default);
        var (home, seen) = (own.Node.LocalPosition, new List<(Vector3 Place, Vector3)>());
        ((PabboCycle)own).vScale = new(30, 30);
        own.Node.Add<Onlooker>(onlooker => (onlooker.other, onlooker.seen, onlooker.isPlace) = (own.Node, seen, true));
        Run(3);
        Assert.All(seen.Skip(30), moment => Assert.Equal(30, Vector3.Distance(home, moment.Place), 0.1f));
    }

    /// <summary>Sees what is drawn.</summary>
    [UpdateOrder(2000)]
    private sealed class Onlooker : Component
    {
        public Node other = null!;
        public List<(Vector3, Vector3)> seen = [];
        public bool isPlace;

        protected override void OnLateUpdate() => seen.Add(isPlace ? (Node.LocalPosition, other.LocalPosition) : (Node.LocalScale + Node.LocalPosition, other.LocalScale + other.LocalPosition));
    }

    private Pixel[] Capture()
    {
        var picture = Game.Screen.Capture();
        Game.Step(Step);
        using var seen = picture.Result;
        return seen.GetPixels();
    }
}
