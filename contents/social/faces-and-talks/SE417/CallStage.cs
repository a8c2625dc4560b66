namespace Tovana.Contents.Social.SE417;

/// <summary>Two children on the telephone: he asks, and she has to answer just that.</summary>
public sealed class CallStage : MomentStage, IShowsOnCard
{
    /// <summary>Who is with her, if anybody is.</summary>
    public SkeletonRenderer? guest;

    /// <summary>What is beside her, if anything is.</summary>
    public Node? thing;

    public CallStage() => countsSlips = true;

    Node IShowsOnCard.OnCard => speaker.Node;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    // The first call follows the film.
    protected override bool RepeatsExample => Index == 1;

    // The question is heard again whenever the child wants it.
    protected override bool InterruptsOthers(SkeletonRenderer friend) => friend == this.friend;

    protected override void OnCreate()
    {
        base.OnCreate();
        speaker.Call();
        friend.Call();
        speaker.Skeleton.ScaleX = -1;
        // Whoever shows what the answer is about has yet to find the words for it.
        foreach (var one in new[] { speaker, guest }.OfType<SkeletonRenderer>())
        {
            SaysAgain(one, SE417_SoundKey.hears);
            StaysHere(one.Node, SE417_SoundKey.hears);
        }
        if (thing is not null)
            OnlyShown.Add(thing, SE417_SoundKey.hears);
    }

    protected override async Task Happen()
    {
        SoundLoader.PlaySfxFromKey(SE417_SoundKey.ring);
        await Pause(0.6f);
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        guest?.State.PlayOnce("greeting");
        Cheer();
        await Pause(1);
    }

    protected override async Task End()
    {
        if (!IsLastStage)
            return;
        await Pause(1);
        SoundManager.Instance.StopBGM();
    }
}
