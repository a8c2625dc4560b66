namespace Tovana.Contents.Social.SE624.Scripts;

/// <summary>Somebody asks for something that the boy doesn't want. He shakes his head, but that isn't enough: he needs words.</summary>
public sealed class SE624_Stage : PairStage
{
    public SE624_Stage() => secondsClosed = 0.5f;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        speaker.State.PlayOnce("refusal");
        await Pause(SoundLoader.PlaySfxFromKey(SE624_SoundKey.doridori));
    }
}
