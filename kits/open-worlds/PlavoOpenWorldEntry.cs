using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// For lectures that go on for as long as the child likes. It ends them with the button with the tick, and a picture of what it has made is kept.
/// </summary>
public class PlavoOpenWorldEntry : EntryBase<StageBase>
{
    private Action _confirmed = static () => { };

    /// <summary>Shows the button with the tick in place of the one that leaves, and tells when the child pushes it.</summary>
    public void OfferEnd(Action confirmed)
    {
        _confirmed = confirmed;
        ShowButton(CommonUIButtonType.ConfirmButton);
        HideButton(CommonUIButtonType.CloseButton, true);
    }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) => _confirmed();

    protected override void LectureComplete()
    {
        using var picture = CameraUtils.CaptureScreen(Game.Screen.MainCamera!);
        CompleteEntry(true, beforeWaitTask: APIManager.Instance.PostCourseWork(picture.ToJpeg()));
    }
}
