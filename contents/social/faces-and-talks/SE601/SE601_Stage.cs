namespace Tovana.Contents.Social.SE601.Scripts;

/// <summary>Something happens to somebody. The child finds the eyes and the mouth that go with it, and makes that face, too.</summary>
public abstract class SE601_Stage : FaceStage
{
    /// <summary>Whose face it is, and who else is there.</summary>
    public SkeletonRenderer hero = null!, other = null!;

    public MimicBooth booth = null!;
    public Mood mood;

    /// <summary>The keys of the lines that ask for the child's own face, and that tell of both.</summary>
    public string mimic = "", both = "";

    protected sealed override async Task Look()
    {
        Celebrate();
        await Pause(0.5f);
        await booth.Mimic(this, mood, mimic, both, Visit);
    }

    /// <summary>Both laugh about it.</summary>
    protected async Task Laugh(float seconds)
    {
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.laugh);
        foreach (var one in new[] { hero, other })
        {
            one.Feel(Mood.Glad);
            one.State.PlayOnce("clear");
        }
        await Pause(seconds);
    }
}
