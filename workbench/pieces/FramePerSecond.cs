using System.Globalization;

namespace Tovana.SchoolDebug.Pieces;

/// <summary>Tells how many frames there were in the last second, and how much memory the app holds.</summary>
public sealed class FramePerSecond : Component
{
    private const float Megabyte = 1 << 20;

    private double _since;
    private int _frames, _framePerSecond;

    protected override void OnStart() => _since = Game.Clock.RealTime;

    protected override void OnUpdate()
    {
        _frames++;
        if (Game.Clock.RealTime - _since < 1)
            return;
        (_framePerSecond, _frames, _since) = (_frames, 0, Game.Clock.RealTime);
        Node.Get<TextGraphic>()!.Text = string.Create(CultureInfo.InvariantCulture, $"{_framePerSecond} frames a second, {GC.GetTotalMemory(false) / Megabyte:0} MB");
    }
}
