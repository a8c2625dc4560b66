namespace Tovana.Contents.Social.SE622.Scripts;

/// <summary>Something has gone wrong for a friend. Which words are kind?</summary>
public sealed class SE622_Stage : ReplyStage
{
    protected override Task End() => IsLastStage ? Task.CompletedTask : RingOut(SE622_SoundKey.ld409_03_success_02);
}
