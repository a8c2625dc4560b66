namespace Tovana.Modules.Pabbo;

/// <summary>Lets a thing appear softly with all below it, and vanish again.</summary>
public sealed class PabboFade : Entrance
{
    protected override Tween Come(float seconds, bool isThere)
    {
        if (!isThere)
            Node.ExSetAlpha(0);
        return Node.ExFadeTo(1, seconds).Ease(Ease.InOutSine);
    }

    protected override Tween Go(float seconds) => Node.ExFadeTo(0, seconds).Ease(Ease.Linear);
}
