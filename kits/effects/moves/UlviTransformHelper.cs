namespace Tovana.Modules.Ulvi.Common;

/// <summary>Brings things to where others stand, or to their size: a picture that is looked at closely and goes back.</summary>
public sealed class UlviTransformHelper : Component
{
    /// <summary>The places by their names.</summary>
    public Dictionary<string, Node> trsTargets = [];

    public Tween SetPosition(Node from, string to, float duration, Ease ease, Action? callback = null) => SetPosition(from, trsTargets[to], duration, ease, callback);

    public Tween SetScale(Node from, string to, float duration, Ease ease, Action? callback = null) => SetScale(from, trsTargets[to], duration, ease, callback);

    /// <summary>Its depth stays as it is.</summary>
    public static Tween SetPosition(Node from, Node to, float duration, Ease ease, Action? callback = null) =>
        from.MoveTo(new Vector2(to.Position.X, to.Position.Y), duration).Ease(ease).OnComplete(() => callback?.Invoke());

    public static Tween SetScale(Node from, Node to, float duration, Ease ease, Action? callback = null) =>
        from.ScaleTo(to.LocalScale with { Z = from.LocalScale.Z }, duration).Ease(ease).OnComplete(() => callback?.Invoke());
}
