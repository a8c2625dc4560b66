using Tovana.Modules.Assets.Trace;

namespace Tovana.Kits.Tests;

/// <summary>Fingers that turn a thing: either way round, fast, and in several goes.</summary>
public sealed class TurningTests : RunningApp
{
    private const float Radius = 200, NearHandle = 0.8f;

    public TurningTests() => SceneBasics.Add();

    [Theory]
    [InlineData(180, 12, 180, true, new[] { -180f })]
    [InlineData(180, 60, 180, true, new[] { 180f })]
    // In two goes, and nearly far enough.
    [InlineData(180, 15, -180, true, new[] { -90f, -80f })]
    // To and fro is no half turn.
    [InlineData(180, 15, 20, false, new[] { 120f, -100f })]
    [InlineData(180, 15, -130, false, new[] { -130f })]
    // Without a goal it goes on for ever.
    [InlineData(0, 20, 600, false, new[] { 400f, 200f })]
    public void HalfATurnCountsHoweverItIsMade(float goal, float step, float turned, bool isFinished, float[] strokes)
    {
        var (ring, finished) = (new Node("stage").TurnRing(new(100, 50), Radius, Tovana.Stock.Colors.Blue), 0);
        ring.goal = goal;
        ring.OnFinish += () => finished++;
        Game.Step();
        foreach (var stroke in strokes)
        {
            var start = ring.Angle;
            Game.Input.Press(0, At(ring, start));
            Game.Step();
            for (var way = 0f; way < MathF.Abs(stroke);)
            {
                way = MathF.Min(way + step, MathF.Abs(stroke));
                Game.Input.Move(0, At(ring, start + MathF.CopySign(way, stroke)));
                Game.Step();
            }
            Game.Input.Release(0, At(ring, start + stroke));
            Step(0.5f);
        }
        Assert.Equal(isFinished ? 1 : 0, finished);
        Assert.Equal(isFinished ? MathF.CopySign(turned, strokes[0]) : turned, ring.Angle, 0.5f);
    }

    private Vector2 At(TurnInput ring, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(90 + degrees));
        return Game.Screen.MainCamera!.WorldToScreen(ring.Node.Position + (new Vector3(cos, sin, 0) * Radius * NearHandle));
    }
}
