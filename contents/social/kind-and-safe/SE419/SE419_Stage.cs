namespace Tovana.Contents.Social.SE419.Scripts;

/// <summary>Two want the same thing. What can one of them say?</summary>
public sealed class SE419_Stage : PairStage
{
    private const float FadeSeconds = 0.5f;
    private const int Behind = Order + 10;

    private SpriteRenderer _shade = null!;

    /// <summary>The key of what the friend says to the wish.</summary>
    public string answer = "";

    public SE419_Stage() => secondsClosed = 0.5f;

    protected override (SkeletonRenderer Who, string Line) Clue => (speaker, hi);

    protected override void OnCreate()
    {
        base.OnCreate();
        _shade = Node.Picture(FriendQuiz.Shade, default, order: Behind);
        _shade.ExSetAlpha(0);
    }

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        friend.State.PlayOnce("refusal");
        await Say(answer);
        _shade.FadeTo(1, FadeSeconds);
    }

    /// <summary>The words are found, and all are seen well again.</summary>
    protected override void Hear()
    {
        _shade.FadeTo(0, FadeSeconds);
        base.Hear();
    }
}
