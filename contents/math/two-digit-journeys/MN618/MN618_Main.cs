namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>The last stage has no end of its own: the button with the tick ends it.</summary>
public sealed class MN618_Main : EntryBase<StageBase>
{
    private Action _confirmed = static () => { };

    /// <summary>Shows the button with the tick, and tells when the child pushes it.</summary>
    public void OfferEnd(Action confirmed)
    {
        _confirmed = confirmed;
        ShowButton(CommonUIButtonType.ConfirmButton);
    }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) => _confirmed();
}
