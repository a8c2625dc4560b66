namespace Tovana.Contents.Social.WhatWouldYouDo;

/// <summary>Something happens between two friends, and one of them looks for the right words.</summary>
public abstract class ReplyStage : PairStage, IShowsOnCard
{
    /// <summary>Whether the friend says what it is about, and not the one who looks for words.</summary>
    public bool friendSpeaks;

    /// <summary>The things that it is about. Whoever wants to mend or fetch them hears that words come first.</summary>
    public IReadOnlyList<Node> things = [];

    /// <summary>Whoever has chosen wrong words can choose again at once.</summary>
    protected ReplyStage() => secondsClosed = 0;

    Node IShowsOnCard.OnCard => Node;

    protected sealed override (SkeletonRenderer Who, string Line) Clue => (friendSpeaks ? friend : speaker, hi);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var thing in things)
            OnlyShown.Add(thing, Talk_SoundKey.Words);
    }

    protected sealed override async Task Happen()
    {
        await comes(this);
        await Say(hi);
    }
}
