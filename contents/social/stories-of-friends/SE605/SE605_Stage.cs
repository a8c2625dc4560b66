namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A friend hears something. The child finds what the sound calls for, and the friend does it.</summary>
public abstract class SE605_Stage : DeedQuiz
{
    /// <summary>The sound that is the clue.</summary>
    public string cue = "";

    protected SE605_Stage() => targetScale = 1.2f;

    protected override float SlideSeconds => 0.6f;

    protected sealed override async Task Tell()
    {
        await Pause(Sound());
        await base.Tell();
    }

    /// <summary>Lets the sound be heard, and where it comes from be seen. Gives its length.</summary>
    protected virtual float Sound() => SoundLoader.PlaySfxFromKey(cue);

    /// <summary>Whoever hesitates hears the clue again, too.</summary>
    protected sealed override async Task NoActionNarrPlay(CancellationToken token)
    {
        await Wait.Seconds(Sound(), token);
        await base.NoActionNarrPlay(token);
    }
}
