namespace Tovana.VaskLab;

/// <summary>Something that comes and goes softly, such as a cover over the buttons.</summary>
public sealed class VaskFadeInCtrl(Node go) : IDisposable
{
    private const float Seconds = 0.5f;

    private Tween? _fade;

    /// <summary>A child, found by its name or path.</summary>
    public VaskFadeInCtrl(Node parent, string name)
        : this(parent.Child(name) ?? throw new InvalidOperationException($"\"{parent.Name}\" has no \"{name}\".")) { }

    public void FadeIn(Action? onComplete = null) => Fade(true, onComplete);

    /// <summary>It is switched off when it is gone.</summary>
    public void FadeOut(Action? onComplete = null) => Fade(false, onComplete);

    /// <summary>Shows or hides it at once.</summary>
    public VaskFadeInCtrl SetVisible(bool v)
    {
        _fade?.Kill();
        go.IsSwitchedOn = v;
        go.ExSetAlpha(v ? 1 : 0);
        return this;
    }

    public void Dispose() => _fade?.Kill();

    private void Fade(bool active, Action? onComplete) => _fade = go.ExFadeActive(active, Seconds).OnComplete(() => onComplete?.Invoke());
}
