namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>A child is lost, and wonders what to do. It does what the right picture shows.</summary>
public abstract class SE618_Stage : DeedQuiz, IShowsOnCard
{
    private const float SecondsBeforeJoy = 0.5f;

    /// <summary>What is heard from the child before it asks.</summary>
    public string cue = "";

    // It is still lost.
    protected SE618_Stage() => (moodAfter, targetScale) = (Mood.Concerned, 1.75f);

    Node IShowsOnCard.OnCard => friend.Node;

    protected override async Task Tell()
    {
        SoundLoader.PlaySfxFromKey(cue);
        await base.Tell();
    }

    protected override async Task GoOn()
    {
        await Pause(SecondsBeforeJoy);
        await Pause(SoundLoader.PlaySfxFromKey(SE618_SoundKey.stageClear));
        await base.GoOn();
    }
}
