namespace Tovana.Contents.Exp.E0562;

/// <summary>The parts show what they do in the running computer, first by themselves, then as often as the child touches one.</summary>
public abstract class E0562_Interactive2_Base : StageBase
{
    public TellingThings telling = null!;

    protected E0562_Interactive2_Base() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>The key of the line that asks the child to touch one.</summary>
    protected abstract string Request { get; }

    protected override async Task Run()
    {
        await Introduce();
        SoundLoader.PlayFromKey(Request);
        await telling.Explore(_ => Tell(), Request, Visit);
        CompleteStage();
    }

    protected virtual Task Introduce() => Task.CompletedTask;

    /// <summary>What is seen and heard at a touch.</summary>
    protected abstract Task Tell();
}
