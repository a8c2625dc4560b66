namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>For lectures in which the child itself says that it is done, with the button that has a tick.</summary>
public class TickEntry : EntryBase<StageBase>
{
    private Action _confirmed = static () => { };

    /// <summary>Shows the button with the tick in place of the one that leaves, and tells when the child pushes it.</summary>
    public void OfferEnd(Action confirmed)
    {
        _confirmed = confirmed;
        ShowButton(CommonUIButtonType.ConfirmButton);
        HideButton(CommonUIButtonType.CloseButton, true);
    }

    /// <summary>From here on the lecture says itself when something is done.</summary>
    public void TakeBack()
    {
        _confirmed = static () => { };
        ShowButton(CommonUIButtonType.CloseButton);
        HideButton(CommonUIButtonType.ConfirmButton, true);
    }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) => _confirmed();
}
