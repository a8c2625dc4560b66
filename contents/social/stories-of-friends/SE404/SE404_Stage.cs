namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>Somebody would like to have what another one still has. The child finds what helps until then.</summary>
public sealed class SE404_Stage : FriendQuiz, IShowsOnCard
{
    /// <summary>Who has it, and the key of what that one says.</summary>
    public SkeletonRenderer first = null!;
    public string notYet = "";

    /// <summary>What it is about. Whoever reaches for it hears again what the first one said.</summary>
    public Node[] wanted = [];

    /// <summary>The key of a sound that comes before all words.</summary>
    public string cue = "";

    /// <summary>Where the first one bounces all the time.</summary>
    public SE404_Trampoline? trampoline;

    private const float SecondsToLook = 1, FadeSeconds = 0.5f, SecondsUntilNext = 1;

    public SE404_Stage() => targetScale = 1.5f;

    Node IShowsOnCard.OnCard => first.Node;

    protected override bool KeepsMistakes => false;

    protected override float SlideSeconds => 1;

    /// <summary>The left one comes from the left.</summary>
    protected override float ComesFrom(BaseClickItem picture) => picture == quizItemObjList[0] ? -base.ComesFrom(picture) : base.ComesFrom(picture);

    protected override void EventSet()
    {
        base.EventSet();
        foreach (var thing in wanted.Append(first.Node))
            WhenTapped(thing, () => NotYet().Forget());
    }

    protected override async Task Tell()
    {
        trampoline?.Bounce(first, Visit).Forget();
        await Pause(SoundLoader.PlaySfxFromKey(cue));
        await base.Tell();
        if (trampoline is null)
            first.State.PlayOnce("talk");
        await Say(notYet);
    }

    /// <summary>The good idea stays for a moment, and goes before the next picture.</summary>
    protected override async Task GoOn()
    {
        await Pause(SecondsToLook);
        blackBG?.FadeTo(0, FadeSeconds);
        currentClickItem!.Node.ExFadeActive(false, FadeSeconds);
        await Pause(SecondsUntilNext);
        await base.GoOn();
    }

    /// <summary>That is no answer, and no mistake: the question is still the same.</summary>
    private async Task NotYet()
    {
        CloseTurn();
        await Reply(async () =>
        {
            await Say(notYet);
            await Say(question);
        });
    }
}
