namespace Tovana.Contents.Social.SE624.Scripts;

/// <summary>Somebody asks for something that the boy doesn't want. He shakes his head, but that isn't enough: he needs words.</summary>
public sealed class SE624_Stage : PairStage
{
    private const float ComeSeconds = 0.5f, LookSeconds = 1, Up = 400;

    /// <summary>Comes up from below in the end, explains it, and goes again.</summary>
    public SkeletonRenderer teller = null!;

    /// <summary>The key of what it says.</summary>
    public string explains = "";

    public SE624_Stage() => secondsClosed = 0.5f;

    protected override bool KeepsWords => true;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        speaker.State.PlayOnce("refusal");
        await Pause(SoundLoader.PlaySfxFromKey(SE624_SoundKey.doridori));
    }

    protected override async Task End()
    {
        await teller.Node.MoveBy(new(0, Up), ComeSeconds).Finished(Visit);
        await Pause(LookSeconds);
        teller.State.PlayOnce("talk");
        await Say(explains);
        await Pause(ComeSeconds);
        await teller.Node.MoveBy(new(0, -Up), ComeSeconds).Finished(Visit);
    }
}
