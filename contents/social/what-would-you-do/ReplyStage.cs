namespace Tovana.Contents.Social.WhatWouldYouDo;

/// <summary>Something happens between two friends, and one of them looks for the right words.</summary>
public abstract class ReplyStage : PairStage, IShowsOnCard
{
    /// <summary>Whether the friend says what it is about, and not the one who looks for words.</summary>
    public bool friendSpeaks;

    Node IShowsOnCard.OnCard => Node;

    protected sealed override (SkeletonRenderer Who, string Line) Clue => (friendSpeaks ? friend : speaker, hi);

    protected sealed override async Task Happen()
    {
        await comes(this);
        await Say(hi);
    }
}
