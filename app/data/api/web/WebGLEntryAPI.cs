namespace Tovana.Common.Script.Manager.API;

/// <summary>Talks with the web page that the app runs in, and pauses the app while the page is hidden or shows an error.</summary>
public sealed class WebGLEntryAPI : WebNotices
{
    public const string VisibleState_Visible = "visible", VisibleState_Hidden = "hidden";

    private bool _isShowErrorPopupCalled;
    private string _visibilityState = VisibleState_Visible;

    /// <summary>The page calls it whenever it is shown or hidden.</summary>
    public void SetVisibilityState(string value)
    {
        _visibilityState = value;
        ChangePauseState();
    }

    /// <summary>Whether the app has to stand still. After an error it does for good.</summary>
    public bool IsPauseState() => _isShowErrorPopupCalled || _visibilityState == VisibleState_Hidden;

    public void ChangePauseState()
    {
        if (IsPauseState() != GameMainManager.Instance.IsPause.CurrentValue)
            GameMainManager.Instance.Pause(IsPauseState());
    }

    public override void InvokeShowErrorPopup()
    {
        base.InvokeShowErrorPopup();
        _isShowErrorPopupCalled = true;
        ChangePauseState();
    }

    protected override void Tell(string notice, params IReadOnlyList<string> details) => Game.Services.Find<IWebPage>()?.Tell(notice, details);
}
