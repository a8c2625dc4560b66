namespace Tovana.Engine;

/// <summary>Gives streams the frames of the game that runs on the thread, at one phase of each.</summary>
public sealed class GameFrameProvider : FrameProvider
{
    private readonly Phase _phase;

    private GameFrameProvider(Phase phase) => _phase = phase;

    /// <summary>With the waits of each frame.</summary>
    public static FrameProvider Update { get; } = new GameFrameProvider(Phase.Waits);

    /// <summary>After each physics step.</summary>
    public static FrameProvider FixedStep { get; } = new GameFrameProvider(Phase.Fixed);

    /// <summary>When each frame has been drawn.</summary>
    public static FrameProvider EndOfFrame { get; } = new GameFrameProvider(Phase.End);

    public override long GetFrameCount() => Game.Current.Clock.Frame;

    public override void Register(IFrameRunnerWorkItem callback) => Game.Current.FrameItems(_phase).Add(callback);
}
