using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>For lectures that go on for as long as the child likes. A picture of what it has made is kept.</summary>
public class PlavoOpenWorldEntry : TickEntry
{
    private Texture? _picture;

    /// <summary>Takes the picture now, and gives it: what the child has made goes before the end.</summary>
    public Texture KeepPicture() => _picture ??= CameraUtils.CaptureScreen(Game.Screen.MainCamera!);

    protected override Task HandOver()
    {
        KeepPicture();
        using var picture = _picture!;
        return APIManager.Instance.PostCourseWork(picture.ToJpeg());
    }
}
