using Tovana.Modules.MO426.Fennik;

namespace Tovana.Contents.Math.MO519;

/// <summary>A car that has lost a wheel. With the right one it rolls away.</summary>
public sealed class WheelStage : RepairStage
{
    private const float Turns = 6;

    protected override void DriveOff()
    {
        base.DriveOff();
        foreach (var wheel in new[] { resultImgRoot_1, resultImgRoot_2 })
            wheel.SpinBy(-360 * Turns, LeaveSeconds).Ease(Ease.InCirc);
    }
}
