namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>For lectures in which the child itself says that it is done, with the button that has a tick.</summary>
public class TickEntry : EntryBase<StageBase>
{
    private Action? _confirmed;
    private bool _stepsAside;

    /// <summary>Whether the child has said that it is done.</summary>
    public bool IsConfirmed { get; private set; }

    /// <summary>Whether the button that leaves is there as long as the tick isn't.</summary>
    protected virtual bool CanLeave => true;

    /// <summary>Shows the button with the tick in place of the one that leaves, and tells when the child pushes it.</summary>
    public void OfferEnd(Action confirmed)
    {
        (_confirmed, IsConfirmed) = (confirmed, false);
        ShowButtons();
    }

    /// <summary>From here on the lecture says itself when something is done.</summary>
    public void TakeBack()
    {
        _confirmed = null;
        ShowButtons();
    }

    /// <summary>While the child answers with a tick of another kind, this one gives way to the button that leaves: nobody shall end all when it means one answer.</summary>
    public void StepAside(bool stepsAside)
    {
        _stepsAside = stepsAside;
        ShowButtons();
    }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        IsConfirmed = true;
        _confirmed?.Invoke();
    }

    private void ShowButtons()
    {
        var hasTick = _confirmed is not null && !_stepsAside;
        Show(CommonUIButtonType.ConfirmButton, hasTick);
        Show(CommonUIButtonType.CloseButton, !hasTick && CanLeave);

        void Show(CommonUIButtonType button, bool isShown)
        {
            if (isShown)
                ShowButton(button);
            else
                HideButton(button, true);
        }
    }
}
