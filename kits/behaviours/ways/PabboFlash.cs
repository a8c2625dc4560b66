namespace Tovana.Modules.Pabbo;

/// <summary>A picture lights up, and is itself again.</summary>
public sealed class PabboFlash : Way
{
    /// <summary>How bright it is at first.</summary>
    public float value = 1;

    private Gleam? _gleam;

    protected override Tween Make()
    {
        _gleam ??= Gleam.On(Node);
        return _gleam.FadeTo(0, fTime).From(value).Ease(Ease.Linear);
    }
}
