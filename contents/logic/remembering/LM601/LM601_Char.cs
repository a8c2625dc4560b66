namespace Tovana.Contents.Logic.LM601;

/// <summary>Who plays the drums, and goes from one to the other behind them.</summary>
public sealed class LM601_Char : Component
{
    private const float StepSeconds = 0.12f, StrokeSeconds = 0.18f, HandX = 52;

    public SkeletonRenderer spine = null!;

    private Tween? _step;

    /// <summary>Beats a drum; ends with the stroke.</summary>
    public async Task Beat(LM601_Drum drum, CancellationToken token)
    {
        _step?.Kill();
        _step = Node.MoveTo(new Vector2(drum.Node.LocalPosition.X - HandX, Node.LocalPosition.Y), StepSeconds);
        spine.State.PlayOnce("drum");
        await Wait.Seconds(StrokeSeconds, token);
    }
}
