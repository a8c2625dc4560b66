using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>For lectures that go on for as long as the child likes. A picture of what it has made is kept.</summary>
public sealed class PlavoOpenWorldEntry : TickEntry
{
    protected override Task HandOver()
    {
        using var picture = CameraUtils.CaptureScreen(Game.Screen.MainCamera!);
        return APIManager.Instance.PostCourseWork(picture.ToJpeg());
    }
}
