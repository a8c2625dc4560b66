namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>Something happens to a friend. The child finds the face that goes with it, makes it, too, and sees how the friend is glad again.</summary>
public abstract class SE401_Stage : FriendQuiz, IShowsOnCard
{
    private const float TurnSeconds = 0.4f, FadeSeconds = 1;

    /// <summary>How the friend feels about it.</summary>
    public Mood feeling;

    /// <summary>Whether it hides its face until the child has found it.</summary>
    public bool turnsAway = true;

    public MimicBooth booth = null!;

    /// <summary>The keys of the lines that tell how the friend feels, that ask for the child's own face, and that tell of both.</summary>
    public string answer = "", mimic = "", both = "";

    Node? IShowsOnCard.OnCard => Node;

    protected override bool ComeWithQuestion => true;

    protected abstract Task Happen();

    /// <summary>What the friend does when its face is found, before the child makes it, too.</summary>
    protected virtual Task Enjoy() => Task.CompletedTask;

    /// <summary>What somebody does about it.</summary>
    protected virtual Task Comfort() => Task.CompletedTask;

    protected sealed override async Task Tell()
    {
        await Happen();
        // A friend who is sad about a wrong answer would be a false clue.
        rest = turnsAway ? "back" : "watch";
        if (turnsAway)
            friend.State.Set(0, rest, loop: true);
        else
            friend.Feel(feeling);
        var room = friend.LocalBounds;
        friend.Node.Area(room.Size, room.Center);
        OnlyShown.Add(friend.Node, SE401_SoundKey.OnSigns);
        await Pause(TurnSeconds);
    }

    protected sealed override async Task Help(Node card)
    {
        friend.Node.Get<OnlyShown>()!.Enabled = false;
        friend.State.Set(0, "idle", loop: true);
        friend.Feel(feeling);
        card.ExFadeActive(false, FadeSeconds);
        await Say(answer);
        await Enjoy();
        await booth.Mimic(this, feeling, mimic, both, Visit);
        await Comfort();
    }

    protected override Task FailOnCoroution()
    {
        friend.Node.SayNo();
        return base.FailOnCoroution();
    }

    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        if (!booth.Node.IsSwitchedOn)
        {
            await base.NoActionNarrPlay(token);
            return;
        }
        await Remind(mimic, token);
    }
}
