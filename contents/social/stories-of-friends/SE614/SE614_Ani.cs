namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>What has made somebody sad, and how all is well again. It builds its own things into the scene.</summary>
public abstract class SE614_Ani : Component
{
    /// <summary>Who needs comfort, and who gives it.</summary>
    public SkeletonRenderer sad = null!, friend = null!;

    public abstract Task BeforeRecord(CancellationToken visit);

    public abstract Task AfterRecord(CancellationToken visit);

    /// <summary>A line about what has gone wrong, and a moment to take it in.</summary>
    protected static async Task Tell(string line, CancellationToken visit)
    {
        await SoundLoader.Say(line, visit);
        await Wait.Seconds(1, visit);
    }
}
