namespace Tovana.Modules.Common.Krunet;

/// <summary>How an answer comes and goes, is outlined, and draws attention. What begins anew ends what went on.</summary>
internal sealed class AnswerLook(Component item)
{
    private const float PulseSize = 1.1f, LegSeconds = 0.5f;

    private Tween? _fade, _strokeFade, _pulse;

    /// <param name="isOn">Whether it comes or goes.</param>
    /// <param name="duration">How long that takes.</param>
    /// <param name="staysActive">Whether it stays there, unseen, when it has gone.</param>
    public void Show(bool isOn, float duration, bool staysActive)
    {
        _fade?.Kill();
        var node = item.Node;
        if (isOn && !node.IsSwitchedOn)
        {
            node.ExSetAlpha(0);
            node.IsSwitchedOn = true;
        }
        _fade = node.ExFadeTo(isOn ? 1 : 0, duration);
        if (!isOn)
            _fade.OnComplete(() => node.IsSwitchedOn = staysActive);
    }

    public void Outline(IColored? stroke, bool isOn, float duration)
    {
        _strokeFade?.Kill();
        _strokeFade = stroke?.FadeTo(isOn ? 1 : 0, duration);
    }

    /// <param name="isOn">Whether it begins or ends.</param>
    /// <param name="target">What swells: the answer itself if null.</param>
    /// <param name="legs">How often it grows or shrinks.</param>
    public void Pulse(bool isOn, Node? target, int legs)
    {
        _pulse?.Kill();
        _pulse = isOn && item.Node.IsSwitchedOn ? (target ?? item.Node).Pulse(PulseSize, 2 * LegSeconds, Math.Max(1, legs / 2)) : null;
    }
}
