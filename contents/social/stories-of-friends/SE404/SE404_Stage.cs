namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>Somebody would like to have what another one still has. The child finds what helps until then.</summary>
public sealed class SE404_Stage : FriendQuiz, IShowsOnCard
{
    private const float Grown = 1.5f, GrowSeconds = 0.4f;

    /// <summary>Where the right idea can be seen well.</summary>
    private static readonly Vector3 s_middle = new(0, -230, 0);

    /// <summary>Who has it, and the key of what that one says.</summary>
    public SkeletonRenderer first = null!;
    public string notYet = "";

    /// <summary>The key of a sound that comes before all words.</summary>
    public string cue = "";

    /// <summary>Where the first one bounces all the time.</summary>
    public SE404_Trampoline? trampoline;

    Node IShowsOnCard.OnCard => first.Node;

    protected override float SlideSeconds => 0.4f;

    protected override async Task Help(Node answer)
    {
        HideOthers(GrowSeconds);
        answer.ScaleTo(answer.LocalScale * Grown, GrowSeconds);
        answer.MoveLocalTo(s_middle, GrowSeconds);
        await base.Help(answer);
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
}
