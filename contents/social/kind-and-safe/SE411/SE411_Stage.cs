namespace Tovana.Contents.Social.SE411.Scripts;

/// <summary>Somebody needs something against the rain, the heat, the cold or the dark. Whatever the child chooses helps, each thing in its own way.</summary>
public sealed class SE411_Stage : DeedQuiz, IShowsOnCard
{
    private const float SecondsToSee = 0.5f, LookSeconds = 1;

    /// <summary>What comes of each thing, in the order in which they are offered.</summary>
    public Action<SE411_Stage>[] helps = [];

    /// <summary>The key of what is heard from the friend now and then while the child thinks, and what it does then.</summary>
    public string cry = "", suffers = "";

    public SE411_Stage() => isFree = true;

    Node IShowsOnCard.OnCard => Node;

    protected override bool ComeTogether => true;

    // Whoever waits hears again what is wrong.
    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        await Remind(story, token);
        await base.NoActionNarrPlay(token);
    }

    protected override async Task Tell()
    {
        await Pause(LookSeconds);
        await base.Tell();
        Sigh(() =>
        {
            SoundLoader.PlaySfxFromKey(cry);
            friend.State.PlayOnce(suffers, rest);
        }).Forget();
    }

    protected override Task Act()
    {
        friend.Feel(Mood.Glad);
        helps[currentClickItem!.index](this);
        return Pause(SecondsToSee);
    }
}
