namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>One step on the way through a sum.</summary>
public abstract class TrovikSubStage : Component
{
    /// <summary>Whether the next step takes its place at once, because it looks the same at first.</summary>
    public bool skipCrossDisolve;

    /// <summary>Said before anything happens.</summary>
    public string introNarration = "";

    protected TrovikStageBase Stage => field ??= Node.FindAbove<TrovikStageBase>()!;

    protected internal abstract Task Play();

    protected Task Say(string soundKey) => Stage.Speak(soundKey);
}
