namespace Tovana.Contents.Social.SE421.Scripts;

/// <summary>She tells something, and the child finds out who listens. When she has said thanks she is ready for more.</summary>
public sealed class SE421_Stage : FriendQuiz
{
    private const float FadeSeconds = 0.5f, SecondsOfJoy = 1.5f;

    protected override bool KeepsMistakes => false;

    protected override async Task GoOn()
    {
        currentClickItem!.ObjActiveOn(false, FadeSeconds);
        if (IsLastStage)
        {
            friend.State.Set(0, "correct", loop: true);
            await Pause(SecondsOfJoy);
        }
        else
        {
            SoundLoader.PlaySfxFromKey(SE421_SoundKey.mn401_02_stageclear);
        }
        await base.GoOn();
    }
}
