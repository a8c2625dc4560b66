using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// What lies at rest below all that moves, as one picture. Where rain falls over the whole screen, each frame then copies it instead of
/// drawing a landscape anew.
/// </summary>
/// <param name="draw">Draws what left so many marks.</param>
internal sealed class StillGround(Action<SKCanvas, int> draw) : IDisposable
{
    /// <summary>What hasn't changed for so many frames counts as at rest.</summary>
    private const int FramesOfRest = 12;

    /// <summary>Where less of the picture changes, a frame is quickly drawn without it.</summary>
    private const float LeastChange = 0.01f;

    private readonly SKPaint _copy = new() { BlendMode = SKBlendMode.Src };
    private Surface? _surface;
    private SKImage? _image;
    private int _frames, _least = int.MaxValue;

    /// <summary>How many marks, from the back, belong to what it shows.</summary>
    public int Marks { get; private set; }

    /// <summary>Follows how many marks are the same as in the last frame, and draws what left them when it is worth it.</summary>
    public void Follow(Surface surface, int same)
    {
        if (same < Marks || surface != _surface)
            Forget();
        _surface = surface;
        _least = Math.Min(_least, same);
        if (++_frames < FramesOfRest)
            return;
        if (_least > Marks && surface.ChangedShare > LeastChange)
            Take(surface, _least);
        (_frames, _least) = (0, int.MaxValue);
    }

    public void Draw(SKCanvas canvas) => canvas.DrawImage(_image, 0, 0, SKSamplingOptions.Default, _copy);

    public void Dispose()
    {
        Forget();
        _copy.Dispose();
    }

    private void Take(Surface surface, int marks)
    {
        Forget();
        using var picture = SKSurface.Create(new SKImageInfo(surface.Width, surface.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        draw(picture.Canvas, marks);
        (_image, Marks) = (picture.Snapshot(), marks);
    }

    private void Forget()
    {
        _image?.Dispose();
        (_image, Marks, _frames, _least) = (null, 0, 0, int.MaxValue);
    }
}
