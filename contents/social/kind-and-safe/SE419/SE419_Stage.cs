namespace Tovana.Contents.Social.SE419.Scripts;

/// <summary>Two want the same thing. What can one of them say?</summary>
public sealed class SE419_Stage : PairStage
{
    /// <summary>The key of what the friend says to the wish.</summary>
    public string answer = "";

    public SE419_Stage() => secondsClosed = 0.5f;

    protected override (SkeletonRenderer Who, string Line) Clue => (speaker, hi);

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        friend.State.PlayOnce("refusal");
        await Say(answer);
    }
}
