using Tovana.Common.Script.Manager.API;

namespace Tovana.Contents.Math.MN452;

/// <summary>The child ends it when it likes. The last picture that was taken of its jar is kept.</summary>
public sealed class MN452_Main : TickEntry
{
    public Texture? Picture { get; private set; }

    public void TakePicture()
    {
        Picture?.Dispose();
        Picture = CameraUtils.CaptureScreen(Game.Screen.MainCamera!);
    }

    public override void Dispose()
    {
        Picture?.Dispose();
        base.Dispose();
    }

    protected override Task HandOver() => Picture is { } picture ? APIManager.Instance.PostCourseWork(picture.ToJpeg()) : Task.CompletedTask;
}
