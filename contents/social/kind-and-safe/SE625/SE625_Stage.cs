namespace Tovana.Contents.Social.SE625.Scripts;

/// <summary>Somebody asks for something, and hears a friendly no. What can it say to that?</summary>
public sealed class SE625_Stage : PairStage
{
    private const float BreathSeconds = 0.5f;

    /// <summary>The key of what the friend answers.</summary>
    public string no = "";

    /// <summary>The key of what a third one says to that, if anybody is there.</summary>
    public string alsoNo = "";

    /// <summary>The key of what one hears when the friend shakes its head.</summary>
    public string doridori = SE625_SoundKey.boy_doridori;

    public SE625_Stage() => secondsClosed = 0.5f;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, no);

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        friend.State.PlayOnce("refusal");
        await Pause(SoundLoader.PlaySfxFromKey(doridori));
        await Say(no);
        await Say(alsoNo);
        speaker.Feel(Mood.Sad);
        CheerUp().Forget();
    }

    protected override void Hear()
    {
        words.Leave();
        base.Hear();
    }

    protected override async Task End()
    {
        await Pause(BreathSeconds);
        await Pause(SoundLoader.PlaySfxFromKey(SE625_SoundKey.stageClear));
    }

    /// <summary>Whoever has found a kind answer says it without a sad face.</summary>
    private async Task CheerUp()
    {
        await Wait.While(() => words.Bubble.IsFree, Visit);
        speaker.Feel(Mood.Calm);
    }
}
