using Tovana.Modules.Common.BrovanBase;

namespace Tovana.Modules.Common.Fennik;

/// <summary>A stage of a mission: it shows films, and the child plays between them, or while they run.</summary>
public class FennikExpStage : CustomShareDataStage<FennikExpShareData>
{
    protected FennikExpShareData expShare => customShareData;

    /// <summary>
    /// Shows a film of the first list on the whole screen, and ends with it. One that loops goes on behind what follows.
    /// </summary>
    /// <param name="isPlayBgm">Whether the music goes on under it.</param>
    /// <param name="events">What happens at certain seconds of the film.</param>
    protected Task PlayVideo_1(int index, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        expShare.PlayVideo(0, expShare.videoFileLists_1, index, isLoop, isPlayBgm, Visit, events);

    /// <summary>The same with the second list and the second screen.</summary>
    protected Task PlayVideo_2(int index, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        expShare.PlayVideo(1, expShare.videoFileLists_2, index, isLoop, isPlayBgm, Visit, events);

    /// <summary>The same with the third list and the third screen.</summary>
    protected Task PlayVideo_3(int index, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        expShare.PlayVideo(2, expShare.videoFileLists_3, index, isLoop, isPlayBgm, Visit, events);

    /// <summary>Covers the screen, lets something change behind the cover, and uncovers it again.</summary>
    protected Task ChangeScene(Action change) => expShare.ChangeScene(change).Finished(Visit);

    /// <summary>The last words of a mission; nobody leaves it by mistake any more.</summary>
    protected Task SayGoodbye(FennikLastTalk talk, string talkSound)
    {
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        return talk.ShowLastTalk(talkSound, Visit);
    }

    /// <summary>The films go with their stage.</summary>
    protected override void OnDisable() => expShare?.UnLoadVideoPool();
}
