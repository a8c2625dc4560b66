namespace Tovana.Contents.Common.Video;

/// <summary>A film with its controls.</summary>
public sealed class CommonVideoStage : VideoStage
{
    public CommonMediaPlayerUI mediaPlayerUI = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        if (mediaPlayerData is { } film)
            mediaPlayerUI.SetUp(film.MediaPlayer);
    }
}
