namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>One step on the way through a sum.</summary>
public abstract class TrovikSubStage : Component
{
    private const float MoveSeconds = 1;

    /// <summary>Whether the next step takes its place at once, because it looks the same at first.</summary>
    public bool skipCrossDisolve;

    /// <summary>Said before anything happens.</summary>
    public string introNarration = "";

    /// <summary>Where the sum glides at the end of the step, if it shall.</summary>
    public Vector2? outroMovePos;

    /// <summary>The sum in this step.</summary>
    public Node? addition;

    protected TrovikStageBase Stage => field ??= Node.FindAbove<TrovikStageBase>()!;

    protected internal abstract Task Play();

    protected internal virtual Task Outro() => addition is not null && outroMovePos is { } place
        ? addition.MoveTo(place, MoveSeconds).Finished(Lifetime.Token)
        : Task.CompletedTask;

    protected Task Say(string soundKey) => Stage.Speak(soundKey);
}
