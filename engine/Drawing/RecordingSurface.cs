using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Takes down what is drawn without drawing it: what a frame costs before the graphics card has its turn.</summary>
public sealed class RecordingSurface : Surface
{
    private readonly SKPictureRecorder _recorder = new();
    private SKCanvas _canvas;

    public RecordingSurface(int width, int height)
    {
        (Width, Height) = (width, height);
        _canvas = Begin();
    }

    internal override SKCanvas Canvas => _canvas;

    internal override bool KeepsPicture => false;

    public override void Resize(int width, int height) => (Width, Height) = (width, height);

    public override void Present()
    {
        _recorder.EndRecording().Dispose();
        _canvas = Begin();
    }

    public override Texture Capture() => throw new NotSupportedException("Nothing was drawn here.");

    public override void Dispose()
    {
        _canvas.Dispose();
        _recorder.Dispose();
        base.Dispose();
    }

    private SKCanvas Begin() => _recorder.BeginRecording(new SKRect(0, 0, Width, Height));
}
