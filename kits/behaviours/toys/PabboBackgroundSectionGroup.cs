/*
 * Divides the screen's width among the sections found at the start, by weight. Only when the
 * section under the pointer or the screen's width changes does a frame work out new widths and
 * start a tween towards them. Each step of it lays the whole row anew, from left to right.
 */
namespace Tovana.Modules.Pabbo;

/// <summary>Shares the screen among places that lie side by side. The one below the finger becomes wider, and the others make room.</summary>
public sealed class PabboBackgroundSectionGroup : Component
{
    private const float Growth = 0.1f, Seconds = 0.5f;

    private PabboBackgroundSection[] _sections = [];
    private PabboBackgroundSection? _touched;
    private Tween? _change;
    private float _whole;

    private float Whole => Game.Screen.Width;

    protected override void OnStart()
    {
        _sections = [.. Node.FindAll<PabboBackgroundSection>(Among.Active)];
        _whole = Whole;
        Lay(Shares());
    }

    protected override void OnUpdate()
    {
        var finger = Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position);
        var touched = Array.Find(_sections, section => section.Bounds.Contains(new(finger.X, finger.Y)));
        // Otherwise each frame would restart the tween, and it would hardly get going.
        if (touched == _touched && Whole == _whole)
            return;
        (_touched, _whole) = (touched, Whole);
        // Starts from the widths of this moment, even halfway through a change, so nothing jumps.
        var (before, after) = (Array.ConvertAll(_sections, static section => section.Width), Shares());
        _change?.Kill();
        _change = Tween.Between(0, 1, Seconds, share => Lay([.. before.Zip(after, (from, to) => float.Lerp(from, to, share))])).On(Node).Ease(Ease.InOutSine);
    }

    /// <summary>How wide each of them has to be now.</summary>
    private float[] Shares()
    {
        var sum = _sections.Sum(static section => section.divide_width);
        // A lone section would make the divisor below 0.
        if (_touched is not { } wide || _sections.Length == 1)
            return Array.ConvertAll(_sections, section => Whole * section.divide_width / sum);
        // Of three sections weighing 1, the touched one gets 1/3 + 0.1 = 0.433, the others 0.567 /
        // 2 = 0.283 each.
        var share = (wide.divide_width / sum) + Growth;
        return Array.ConvertAll(_sections, section => Whole * (section == wide ? share : (1 - share) * section.divide_width / (sum - wide.divide_width)));
    }

    private void Lay(float[] widths)
    {
        var edge = -Whole / 2;
        foreach (var (section, width) in _sections.Zip(widths))
        {
            section.Width = width;
            section.Node.LocalPosition = section.Node.LocalPosition with { X = edge + (width / 2) };
            edge += width;
        }
    }
}
