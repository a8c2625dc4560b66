namespace Tovana.Modules.Common.Fennik;

/// <summary>
/// One round of a game whose world lives through all of them: it stands below <see cref="FennikNormalShareData.World"/>, the stage itself is
/// empty. The round sets the world up while nobody sees it, and is over when its play is.
/// </summary>
public abstract class GameRound<TManager> : FennikNormalStage where TManager : FennikNormalShareData
{
    /// <summary>What all rounds play with.</summary>
    protected TManager manager => (TManager)normalShare;

    public override void ActivateStage()
    {
        base.ActivateStage();
        SetUp();
    }

    /// <summary>The world, as this round finds it.</summary>
    protected virtual void SetUp() { }

    /// <summary>From the round's first word to its last.</summary>
    protected abstract Task Play();

    protected sealed override async Task Run()
    {
        await Play();
        CompleteStage();
    }
}
