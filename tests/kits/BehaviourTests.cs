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

    private Pixel[] Capture()
    {
        var picture = Game.Screen.Capture();
        Game.Step(Step);
        using var seen = picture.Result;
        return seen.GetPixels();
    }
}
