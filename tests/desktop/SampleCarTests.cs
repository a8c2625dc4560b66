using Tovana.Modules.Car;

namespace Tovana.Desktop.Tests;

public sealed class SampleCarTests
{
    [Fact]
    public void AWheelFallsBouncesALittleAndStaysOnTheGround()
    {
        const float Frame = 1 / 60f;
        var (wheel, landed, highest) = (new Wheel { Height = 100 }, 0f, 0f);
        for (var time = 0f; time < 2; time += Frame)
        {
            wheel.Fall(0, Frame);
            if (landed == 0 && wheel.Height == 0)
                landed = time;
            else if (landed > 0)
                highest = MathF.Max(highest, wheel.Height);
        }
        Assert.InRange(landed, 0.4f, 0.5f);
        Assert.InRange(highest, 0.5f, 2);
        Assert.Equal(0, wheel.Height);
        // Ground that rises lifts it at once.
        wheel.Fall(30, Frame);
        Assert.Equal(30, wheel.Height);
    }
}
