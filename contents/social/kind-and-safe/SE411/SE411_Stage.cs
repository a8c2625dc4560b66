namespace Tovana.Contents.Social.SE411.Scripts;

/// <summary>Somebody needs something against the rain, the heat, the cold or the dark. Whatever the child chooses helps, each thing in its own way.</summary>
public sealed class SE411_Stage : DeedQuiz, IShowsOnCard
{
    private const float SecondsToSigh = 6, Seconds = 1.4f;

    /// <summary>What comes of each thing, in the order in which they are offered.</summary>
    public Action<SE411_Stage>[] helps = [];

    /// <summary>The key of what one hears from the friend while the child thinks.</summary>
    public string sigh = "";

    public SE411_Stage() => isFree = true;

    Node IShowsOnCard.OnCard => Node;

    public override void OpenTurn()
    {
        base.OpenTurn();
        Sigh().Forget();
    }

    protected override Task Act()
    {
        friend.Feel(Mood.Glad);
        helps[currentClickItem!.index](this);
        return Pause(Seconds);
    }

    private async Task Sigh()
    {
        while (true)
        {
            await Pause(SecondsToSigh);
            if (Interact is not { CanInteract: true })
                return;
            if (!SoundManager.Instance.IsPlayingNar)
                SoundLoader.PlaySfxFromKey(sigh);
        }
    }
}
