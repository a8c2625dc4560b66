namespace Tovana.VaskLab;

/// <summary>Something that comes and goes softly, such as a cover over the buttons.</summary>
public sealed class VaskFadeInCtrl(Node go) : IDisposable
{
    private const float Seconds = 0.5f;

    private Sequence? _fade;

    /// <summary>A child, found by its name or path.</summary>
    public VaskFadeInCtrl(Node parent, string name)
        : this(parent.Child(name) ?? throw new InvalidOperationException($"\"{parent.Name}\" has no \"{name}\".")) { }

    public void FadeIn(Action? onComplete = null)
    {
        go.IsSwitchedOn = true;
        Fade(1, onComplete);
    }

    /// <summary>It is switched off when it is gone.</summary>
    public void FadeOut(Action? onComplete = null) => Fade(0, () =>
    {
        go.IsSwitchedOn = false;
        onComplete?.Invoke();
    });

    /// <summary>Shows or hides it at once.</summary>
    public VaskFadeInCtrl SetVisible(bool v)
    {
        _fade?.Kill();
        go.IsSwitchedOn = v;
        VaskUtil.G.SetAlphaChildren(go, v ? 1 : 0);
        return this;
    }

    public void Dispose() => _fade?.Kill();

    /// <summary>Whoever changes his mind isn't surprised by the end of what he began before.</summary>
    private void Fade(float alpha, Action? onComplete)
    {
        _fade?.Kill();
        _fade = new Sequence(go).Wait(Seconds);
        foreach (var tween in VaskTransition.AlphaChildren(go, alpha, Seconds))
            _fade.With(tween);
        _fade.OnComplete(() => onComplete?.Invoke());
    }
}
