using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Lets a child who knows the films of a lecture skip them.</summary>
public static class VideoSkip
{
    /// <summary>Shows the button for it, which goes with the result. Nothing happens for a child who doesn't know them yet.</summary>
    public static IDisposable? Offer(Action skip)
    {
        if (!VideoSkipController.GetExpSkipCondition())
            return null;
        var buttons = CommonUIManager.Instance;
        buttons.ShowButton(CommonUIButtonType.SkipButton);
        var clicks = buttons.GetButtonSubject(CommonUIButtonType.SkipButton)?.Subscribe(_ => skip());
        return Disposable.Create(() =>
        {
            clicks?.Dispose();
            buttons.HideButton(CommonUIButtonType.SkipButton, true).Forget();
        });
    }
}
