using Tovana.Contents.Common.Video;

namespace Tovana.Contents.Math.MO681;

/// <summary>A film with its controls.</summary>
public sealed class MO681_Stage : VideoStage
{
    public CommonMediaPlayerUI mediaPlayerUI = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        if (mediaPlayerData is { } film)
            mediaPlayerUI.SetUp(film.MediaPlayer);
    }
}
