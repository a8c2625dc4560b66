namespace Tovana.Common.Script.Manager.Popup;

/// <summary>Asks what comes after a lecture: the same again, the next one, or home.</summary>
public sealed class NextSceneSelectionPopupOption : PopupOption
{
    public NextSceneSelectionPopupOption(SceneDataInfo current, SceneDataInfo? next)
    {
        (Current, Next) = (current, next);
        popupType = PopupType.NextSceneSelection;
        useConfirmButton = false;
        bgAlphaOnActive = 0;
    }

    public SceneDataInfo Current { get; }
    public SceneDataInfo? Next { get; }
}
