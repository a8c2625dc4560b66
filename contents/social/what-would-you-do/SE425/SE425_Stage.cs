namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>
/// A parent wants something, and the girl doesn't. The child chooses what she says, and sees what comes of it. When that was no good idea, both find a
/// better way, and the day goes on.
/// </summary>
public abstract class SE425_Stage : FriendQuiz, IShowsOnCard
{
    private const float FadeSeconds = 0.5f, ToMiddleSeconds = 1, Grown = 1.3f;

    private static readonly Vector2 s_middle = new(0, -340);

    public SkeletonRenderer parent = null!;

    /// <summary>The key of what the parent says first.</summary>
    public string wish = "";

    Node IShowsOnCard.OnCard => Node;

    protected sealed override bool SaysAnswer => true;

    protected override async Task Tell()
    {
        parent.State.PlayOnce("talk");
        await Say(wish);
        await base.Tell();
    }

    protected sealed override async Task Help(Node answer)
    {
        answer.MoveTo(s_middle, ToMiddleSeconds);
        answer.ScaleTo(answer.LocalScale * Grown, ToMiddleSeconds);
        await SayToParent();
        await GoWell(currentClickItem!.index);
    }

    protected sealed override async Task GoOn()
    {
        await RingOut(SE425_SoundKey.ld409_03_success_02);
        await base.GoOn();
    }

    protected sealed override async Task FailOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.ld401_03_fail);
        CountMiss();
        HideOthers();
        currentClickItem!.Node.SayNo();
        await SayToParent();
        await GoWrong();
        await CompleteStage(SE425_SoundKey.ld409_03_success_02);
    }

    /// <summary>What comes of the right words, or of those with this index.</summary>
    protected abstract Task GoWell(int index);

    /// <summary>What comes of the others, and how both make it better.</summary>
    protected virtual Task GoWrong() => Task.CompletedTask;

    private async Task SayToParent()
    {
        friend.State.PlayOnce("talk");
        await SayAnswer();
        currentClickItem!.ObjActiveOn(false, FadeSeconds);
        await Pause(FadeSeconds);
    }
}
