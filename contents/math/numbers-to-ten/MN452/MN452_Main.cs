using Tovana.Common.Script.Manager.API;

namespace Tovana.Contents.Math.MN452;

/// <summary>The child plays as long as it likes, and ends with the button with the tick. A picture of its jar is kept.</summary>
public sealed class MN452_Main : EntryBase<StageBase>
{
    private Action _confirmed = static () => { };

    /// <summary>Shows the button with the tick, and tells when the child pushes it.</summary>
    public void OfferEnd(Action confirmed)
    {
        _confirmed = confirmed;
        ShowButton(CommonUIButtonType.ConfirmButton);
    }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) => _confirmed();

    protected override void LectureComplete()
    {
        using var picture = CameraUtils.CaptureScreen(Game.Screen.MainCamera!);
        CompleteEntry(true, beforeWaitTask: APIManager.Instance.PostCourseWork(picture.ToJpeg()));
    }
}
