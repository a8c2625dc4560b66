namespace Tovana.Lobby.Entry.Script;

/// <summary>Shows how much of the app is there, as soon as that takes a while.</summary>
public sealed class EntryProgressBar : Component
{
    private const float Width = 254, Height = 13, FadeSeconds = 0.3f, Patience = 0.7f;

    private CanvasGroup _canvasGroup = null!;
    private UiRect _progress = null!;

    public static EntryProgressBar Create(Component canvas)
    {
        var rail = canvas.Panel(Palette.Night.WithAlpha(0.12f), Height / 2, "BG").Place(Corner.Bottom, new(0, 150), new(Width, Height));
        var view = rail.Panel(Palette.Violet, Height / 2, "ProgressView");
        view.Rect.Span(Corner.BottomLeft, Corner.TopLeft);
        var group = rail.Node.Add<CanvasGroup>(static group => group.Alpha = 0);
        group.FadeTo(1, FadeSeconds).After(Patience);
        return rail.Node.Add<EntryProgressBar>(bar => (bar._canvasGroup, bar._progress) = (group, view.Rect));
    }

    /// <summary>From 0 to 100.</summary>
    public void ProgressUpdate(float progress) => _progress.Span(Corner.BottomLeft, Corner.TopLeft, default, new(Width * progress / 100, 0));

    public void Hide()
    {
        Game.Tweens.Kill(_canvasGroup);
        _canvasGroup.FadeTo(0, FadeSeconds);
    }
}
