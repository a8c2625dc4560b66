using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws on a picture or on the screen, with y upwards and the origin where the caller put it.</summary>
public sealed partial class Painter : IDisposable
{
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly SKPaint _imagePaint = new() { IsAntialias = true };
    private readonly SKPaint _fadePaint = new();
    private readonly SKPoint[] _curve = new SKPoint[9];
    private readonly Tints _tints = new();
    private Color _imageTint = Color.White;

    internal Painter(SKCanvas canvas, RasterCache? rasters = null, Tracer? tracer = null) => (Canvas, Rasters, Tracer) = (canvas, rasters, tracer);

    internal SKCanvas Canvas { get; set; }

    /// <summary>Pictures as pixels; null where pictures are drawn into pictures.</summary>
    internal RasterCache? Rasters { get; }

    /// <summary>Takes down what would be drawn; then nothing is drawn.</summary>
    internal Tracer? Tracer { get; }

    /// <summary>Takes down what would be written; then no letters are drawn.</summary>
    internal ICollection<string>? Texts { get; init; }

    /// <summary>The only pixels that are drawn now; null when all are.</summary>
    internal PicturePart? Part { get; set; }

    /// <summary>The pixels that whatever is drawn now may touch, so far as is known: a layer needn't be larger.</summary>
    internal SKRectI? Room { get; set; }

    /// <summary>Whether images are blended where their edges cross a pixel.</summary>
    internal bool HasSoftEdges { get => _imagePaint.IsAntialias; set => _imagePaint.IsAntialias = value; }

    /// <summary>Multiplies the colour of everything that is drawn.</summary>
    public Color Tint { get; set; } = Color.White;

    public void Fill(Shape shape, Paint paint)
    {
        if (Traces(shape.Path, paint.Color, paint.Shader))
            return;
        Set(paint, SKPaintStyle.Fill);
        Canvas.DrawPath(shape.Path, _paint);
    }

    /// <summary>Draws along the shape's edge, with round ends and corners.</summary>
    public void Stroke(Shape shape, Paint paint, float width)
    {
        if (Traces(shape.Path, paint.Color, paint.Shader, width))
            return;
        Set(paint, SKPaintStyle.Stroke);
        DrawEdge(shape, width);
    }

    /// <summary>A curve with round ends, for what bends anew in every frame.</summary>
    internal void Curve(Vector2 start, Vector2 control, Vector2 end, Color color, float width)
    {
        if (Tracer is not null)
        {
            // The curve only comes half as far as the point that draws it aside.
            var bow = (control + ((start + end) / 2)) / 2;
            var (least, most) = (Vector2.Min(start, Vector2.Min(bow, end)), Vector2.Max(start, Vector2.Max(bow, end)));
            Tracer.Draw(null, Rect.FromEdges(least.X, least.Y, most.X, most.Y).Grow(width / 2).ToSkia(), (start, control, end, color * Tint, width));
            return;
        }
        Set(color, SKPaintStyle.Stroke);
        _paint.StrokeWidth = width;
        _paint.StrokeCap = SKStrokeCap.Round;
        for (var i = 0; i < _curve.Length; i++)
        {
            var t = i / (_curve.Length - 1f);
            _curve[i] = Vector2.Lerp(Vector2.Lerp(start, control, t), Vector2.Lerp(control, end, t), t).ToSkia();
        }
        Canvas.DrawPoints(SKPointMode.Polygon, _curve, _paint);
    }

    /// <summary>Removes what was drawn within the shape, or along its edge when a width is given.</summary>
    public void Erase(Shape shape, float width = 0)
    {
        if (Traces(shape.Path, Color.Clear, width: width))
            return;
        Set(Color.Black, width > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill);
        _paint.BlendMode = SKBlendMode.DstOut;
        DrawEdge(shape, width);
        _paint.BlendMode = SKBlendMode.SrcOver;
    }

    /// <summary>Removes what was drawn within the shape as far as the paint is opaque.</summary>
    public void Erase(Shape shape, Paint paint)
    {
        _paint.BlendMode = SKBlendMode.DstOut;
        Fill(shape, paint);
        _paint.BlendMode = SKBlendMode.SrcOver;
    }

    /// <summary>A soft shadow of the shape.</summary>
    public void Shadow(Shape shape, Color color, float softness, float x = 0, float y = 0)
    {
        if (Tracer is not null)
        {
            Tracer.Draw(shape.Path, (shape.Bounds with { X = shape.Bounds.X + x, Y = shape.Bounds.Y + y }).Grow(softness * 2).ToSkia(), (color * Tint, softness));
            return;
        }
        Set(color, SKPaintStyle.Fill);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness / 2);
        _paint.MaskFilter = blur;
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.DrawPath(shape.Path, _paint);
        Canvas.Restore();
        _paint.MaskFilter = null;
    }

    /// <summary>Draws a picture into an area.</summary>
    public void Draw(Picture picture, Rect area)
    {
        if (Tracer is not null)
        {
            // Some draw a little beyond their edges.
            Tracer.Draw(picture, area.Grow(MathF.Max(area.Width, area.Height) / 8).ToSkia(), (area, Tint));
            return;
        }
        using var before = Save();
        Canvas.Translate(area.Center.X, area.Center.Y);
        Canvas.Scale(area.Width / picture.Size.X, area.Height / picture.Size.Y);
        picture.Draw(this);
    }

    /// <summary>Draws a sprite into an area.</summary>
    public void Draw(Sprite sprite, Rect area, SpriteMode mode = SpriteMode.Simple, bool flipX = false, bool flipY = false) =>
        SpriteDrawing.Draw(this, Rasters, sprite, area, mode, flipX, flipY);

    /// <summary>Draws a part of a texture, from (0, 0) at its lower left to (1, 1), into an area.</summary>
    public void Draw(Texture texture, Rect part, Rect area)
    {
        var size = new Vector2(texture.Width, texture.Height);
        SpriteDrawing.DrawImage(this, texture.Image, 1, texture.Height, new Rect(part.X * size.X, part.Y * size.Y, part.Width * size.X, part.Height * size.Y), area);
    }

    /// <summary>Draws a text into an area.</summary>
    public void Text(string text, Rect area, TextStyle style)
    {
        if (Texts is not null)
        {
            Texts.Add(text);
            return;
        }
        using var layout = TextLayout.Of(text, style, area.Size, Game.Current.Fonts);
        layout.Draw(this, area);
    }

    /// <summary>
    /// The paint for glyphs of a colour in the present tint. A stroke without width changes no shape, but makes Skia fill the
    /// letters itself: the font library draws notches where the parts of a letter overlap.
    /// </summary>
    internal SKPaint PaintFor(Color color)
    {
        Set(color, SKPaintStyle.StrokeAndFill);
        _paint.StrokeWidth = 0;
        return _paint;
    }

    /// <summary>Shows what is drawn until the canvas is restored as one thing with this opacity; with limits, only what lies in them.</summary>
    internal void Fade(float alpha, Rect? limits = null)
    {
        Tracer?.Surround(null, alpha);
        _fadePaint.ColorF = new SKColorF(1, 1, 1, alpha);
        if (limits is { } area)
            Canvas.SaveLayer(area.ToSkia(), _fadePaint);
        else
            BeginLayer(_fadePaint);
    }

    /// <summary>Until the canvas is restored, gathers what is drawn, to put it there as one thing with this paint.</summary>
    internal void BeginLayer(SKPaint? paint)
    {
        if (Room is { } room)
        {
            var place = Canvas.TotalMatrix;
            Canvas.ResetMatrix();
            Canvas.ClipRect(room);
            Canvas.SetMatrix(place);
        }
        Canvas.SaveLayer(paint);
    }

    /// <summary>Runs this with the origin moved, turned and scaled.</summary>
    public void At(Matrix3x2 place, Action<Painter> draw)
    {
        using var before = Save();
        Canvas.Concat(place.ToSkia());
        draw(this);
    }

    public void At(float x, float y, Action<Painter> draw) => At(Matrix3x2.CreateTranslation(x, y), draw);

    /// <summary>Runs this so that nothing shows outside the shape.</summary>
    public void Within(Shape shape, Action<Painter> draw)
    {
        using var before = Save();
        Clip(shape.Path);
        draw(this);
    }

    /// <summary>Runs this and shows the result as one thing with this opacity.</summary>
    public void Faded(float alpha, Action<Painter> draw)
    {
        using var before = Save();
        Fade(alpha);
        draw(this);
    }

    /// <summary>Runs this and shows the result as one thing through the filter.</summary>
    public void Filtered(PictureFilter filter, Action<Painter> draw)
    {
        using var before = Save();
        Tracer?.Surround(filter, 0, filter.Reach);
        BeginLayer(filter.Layer);
        draw(this);
    }

    public void Dispose()
    {
        _paint.Dispose();
        _imagePaint.Dispose();
        _shadePaint.MaskFilter?.Dispose();
        _shadePaint.Dispose();
        _fadePaint.Dispose();
        _tints.Dispose();
    }

    /// <summary>Puts an image where the matrix says, seen from the whole canvas.</summary>
    internal void DrawImage(SKImage image, in Matrix3x2 place)
    {
        var part = Rasters?.PartOf(image) ?? new SKRect(0, 0, image.Width, image.Height);
        if (Tracer is not null)
        {
            Tracer.Draw(image, part, place.ToSkia(), Tint);
            return;
        }
        Canvas.SetMatrix(place.ToSkia());
        Canvas.DrawImage(image, part, part, SpriteDrawing.Smooth, ImagePaint());
    }

    /// <summary>The paint that gives images the present tint.</summary>
    internal SKPaint ImagePaint()
    {
        if (_imageTint == Tint)
            return _imagePaint;
        _imageTint = Tint;
        _imagePaint.ColorF = new SKColorF(1, 1, 1, Math.Clamp(Tint.A, 0, 1));
        _imagePaint.ColorFilter = _tints.Get(Tint);
        return _imagePaint;
    }

    /// <summary>Until the result is disposed, what happens to the canvas holds.</summary>
    internal SavedCanvas Save() => new(this);

    /// <summary>Shows nothing outside of the outline until the canvas is restored.</summary>
    internal void Clip(SKPath outline)
    {
        Tracer?.Surround(outline, 0);
        Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
    }

    /// <summary>Takes down an outline instead of drawing it; false when it is to be drawn.</summary>
    private bool Traces(SKPath path, Color color, SKShader? shader = null, float width = 0)
    {
        Tracer?.Draw(path, SKRect.Inflate(path.Bounds, width / 2, width / 2), (color * Tint, width, RuntimeHelpers.GetHashCode(shader)));
        return Tracer is not null;
    }

    private void DrawEdge(Shape shape, float width)
    {
        _paint.StrokeWidth = width;
        _paint.StrokeCap = SKStrokeCap.Round;
        _paint.StrokeJoin = SKStrokeJoin.Round;
        Canvas.DrawPath(shape.Path, _paint);
    }

    private void Set(Paint paint, SKPaintStyle style) => Set(paint.Color, style, paint.Shader);

    private void Set(Color color, SKPaintStyle style, SKShader? shader = null)
    {
        _paint.Style = style;
        _paint.ColorF = (color * Tint).ToSkia();
        _paint.Shader = shader;
    }
}
