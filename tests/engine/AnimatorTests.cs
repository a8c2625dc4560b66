/*
 * Plays short clips on a node and checks which values and calls come out of them, frame by frame.
 * Make builds the node with an Animator and a Box, whose list keeps the order of the calls. Curves
 * and eases are evaluated directly, without a game step.
 */
namespace Tovana.Engine.Tests;

public sealed class AnimatorTests : GameTests
{
    [Fact]
    public void AClipShowsItsValuesAndCallsItsMethodsInOrderEachOnce()
    {
        var clip = new Clip(1)
            .Set(Curve.Straight((0, 10), (0.5f, 20)), (node, value) => node.LocalPosition = new Vector3(value, 0, 0))
            .Call<Box>(0.6f, box => box.Hear("effect"))
            .Call<Box>(0, box => box.Hear("open"))
            .Call<Missing>(0.6f, _ => { });
        var (box, animator) = Make(clip);
        // Switching the node on already shows the value at 0, while the call at 0 waits for the
        // first step.
        Assert.Equal(10, box.Node.Position.X);
        Assert.Empty(box.Heard);
        Run(0.25f);
        Assert.Equal(15, box.Node.Position.X, 0.01f);
        Run(1);
        Assert.Equal((20, false), (box.Node.Position.X, animator.IsPlaying));
        Assert.Equal(["open", "effect"], box.Heard);
        // The box has no Missing component, so that call is logged as the one failure and does not
        // stop the others.
        Assert.Single(Failures);
    }

    [Fact]
    public void ALoopingClipMissesNoCallInALongFrameAndACallMayStartItAgain()
    {
        var loop = new Clip(0.04f) { Loops = true }.Call<Box>(0.01f, box => box.Hear("tick"));
        var (box, animator) = Make(loop);
        Game.Step(0.1f);
        // Calls fall at 0.01, 0.05 and 0.09 within the 0.1 seconds.
        Assert.Equal(3, box.Heard.Count);

        box.Heard.Clear();
        Clip again = null!;
        again = new Clip(1).Call<Box>(0.01f, box =>
        {
            box.Hear("again");
            box.Node.Get<Animator>()!.Play(again);
        });
        animator.Play(again);
        Game.Step();
        // Starting again inside the call must not play on in the same frame, or the clip would
        // call itself repeatedly.
        Assert.Single(box.Heard);
        Assert.True(animator.IsPlaying);
    }

    [Fact]
    public void ACurveKeepsItsEndValuesAndIsAStraightLineWithoutKeys()
    {
        // Keys may come unsorted. Halfway between 3 and 5 gives 4.
        var curve = new Curve((1, 5), (0, 3));
        Assert.Equal([3, 3, 4, 5, 5], new[] { -1, 0, 0.5f, 1, 2 }.Select(curve.Evaluate));
        Assert.Equal(0.3f, new Curve().Evaluate(0.3f));
    }

    [Fact]
    public void EveryEaseRunsFromStartToEnd()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            var course = Easing.Of(ease);
            // The start may be off by a rounding error, the end has to be exactly 1.
            Assert.Equal((0, 1), (MathF.Round(course.Evaluate(0), 5), course.Evaluate(1)));
            // InOut is asked first because those names begin with In too.
            if (ease.ToString().StartsWith("InOut", StringComparison.Ordinal))
                Assert.Equal(0.5f, course.Evaluate(0.5f), 0.001f);
            else if (ease.ToString().StartsWith("In", StringComparison.Ordinal))
                Assert.True(course.Evaluate(0.5f) < 0.5f, $"{ease} begins slowly.");
        }
    }

    private static (Box Box, Animator Animator) Make(Clip clip)
    {
        // Stays inactive until the clip is set, so the animator finds it when switched on.
        var node = new Node("box", active: false);
        var made = (node.Add<Box>(), node.Add<Animator>(animator => animator.Clip = clip));
        node.IsSwitchedOn = true;
        return made;
    }

    private sealed class Box : Component
    {
        public List<string> Heard { get; } = [];
        public void Hear(string what) => Heard.Add(what);
    }

    private sealed class Missing : Component;
}
