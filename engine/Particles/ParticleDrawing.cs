using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws all particles of a layer in one call.</summary>
internal sealed class ParticleDrawing(ParticleLayer layer) : IDisposable
{
    private const int LongestSide = 4096;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    private readonly SKPaint _paint = new() { IsAntialias = true };

    // What is left over at the end of the arrays has no size, so it does not show.
    private SKRect[] _cells = [];
    private SKRotationScaleMatrix[] _places = [];
    private SKColor[] _colors = [];

    public void Draw(Painter painter, RasterCache rasters, Color tint)
    {
        if (painter.Tracer is { } tracer)
        {
            // They never rest.
            if (layer.Count > 0)
                tracer.Draw(layer, layer.Bounds.ToSkia(), Game.Current.Clock.Time);
            return;
        }
        var canvas = painter.Canvas;
        var settings = layer.Settings;
        var sheet = settings.Sheet;
        var matrix = canvas.TotalMatrix;
        var pixelsPerUnit = MathF.Sqrt(MathF.Abs((matrix.ScaleX * matrix.ScaleY) - (matrix.SkewX * matrix.SkewY)));
        var sharp = pixelsPerUnit * settings.Size.Most / sheet.Side;
        var scale = MathF.Min(sharp, LongestSide / MathF.Max(sheet.Picture.Size.X, sheet.Picture.Size.Y));
        if (layer.Count == 0 || scale <= 0 || rasters.Get(sheet.Picture, scale) is not { } image)
            return;
        Fill(settings, sheet, image.Width / sheet.Picture.Size.X, tint);
        canvas.DrawAtlas(image, _cells, _places, _colors, SKBlendMode.Modulate, s_smooth, _paint);
    }

    public void Dispose() => _paint.Dispose();

    private void Fill(ParticleSettings settings, ParticleSheet sheet, float pixels, Color tint)
    {
        if (_cells.Length != layer.Capacity)
            (_cells, _places, _colors) = (new SKRect[layer.Capacity], new SKRotationScaleMatrix[layer.Capacity], new SKColor[layer.Capacity]);
        var cell = sheet.Cell * pixels;
        var particles = layer.Particles;
        for (var i = 0; i < particles.Length; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = particle.Age / particle.Life;
            var (swing, lean) = MathF.SinCos(particle.Swing * MathF.Tau);
            var angle = settings.FacesAhead
                ? MathF.Atan2(particle.Velocity.Y, particle.Velocity.X)
                : (particle.Angle + (settings.Rocking * lean)) * MathF.PI / 180;
            // The swing grows out of the place where the particle appears.
            var x = particle.Place.X + (settings.Sway * swing * MathF.Min(1, particle.Age));
            var scale = particle.Size * settings.Growth.Evaluate(age) / (sheet.Side * pixels);
            var (sine, cosine) = MathF.SinCos(angle);
            var column = (int)(particle.Turn * 2 * sheet.Steps) % sheet.Steps;
            _cells[i] = new SKRect(column * cell, particle.Look * cell, (column + 1) * cell, (particle.Look + 1) * cell);
            _places[i] = SKRotationScaleMatrix.Create(scale, angle, x, particle.Place.Y, cell / 2, cell / 2);
            _colors[i] = (SKColor)(particle.Color * tint).WithAlpha(particle.Color.A * tint.A * settings.Opacity.Evaluate(age)).ToSkia();
        }
        Array.Clear(_places, particles.Length, _places.Length - particles.Length);
    }
}
