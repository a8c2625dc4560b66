using System.Runtime.CompilerServices;
using SkiaSharp;
using Svg.Skia;

namespace Tovana.Engine;

/// <summary>A picture in the vector format of the web.</summary>
internal sealed class SvgPicture : Picture
{
    private readonly SKPicture _picture;
    private readonly float _scale;

    public SvgPicture(string name, string svg, float size)
        : this(name, Read(name, svg), size) { }

    private SvgPicture(string name, SKPicture picture, float size)
        : base(name, new Vector2(picture.CullRect.Width, picture.CullRect.Height) * ScaleOf(picture, size))
    {
        _picture = picture;
        _scale = ScaleOf(picture, size);
    }

    public override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Scale(_scale, -_scale);
        canvas.Translate(-_picture.CullRect.MidX, -_picture.CullRect.MidY);
        painter.Tracer?.Draw(_picture, _picture.CullRect, painter.Tint);
        canvas.DrawPicture(_picture, painter.Tint == Color.White ? null : painter.ImagePaint());
        canvas.Restore();
    }

    private static float ScaleOf(SKPicture picture, float size) => size / Math.Max(picture.CullRect.Width, picture.CullRect.Height);

    private static SKPicture Read(string name, string svg) =>
        FlatSvg.Read(svg) ?? ReadAll(svg) ?? throw new FormatException($"\"{name}\" is no vector picture.");

    /// <summary>The reader for everything takes a tenth of a second to load, so nothing else may name it.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static SKPicture? ReadAll(string svg)
    {
        // Not disposed: the picture belongs to it.
        var reader = new SKSvg();
        return reader.FromSvg(svg);
    }
}
