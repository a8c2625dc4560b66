namespace Tovana.Common.Utils;

/// <summary>Makes pictures from pictures. Whoever asks for one disposes it.</summary>
public static class TextureUtils
{
    /// <summary>Which ways a picture is mirrored.</summary>
    [Flags]
    public enum EFlipAxis
    {
        None = 0,
        FlipX = 1,
        FlipY = 2,
        FlipXY = FlipX | FlipY,
    }

    public static Texture CloneTexture(Texture source) => source.Cut(new(0, 0, source.Width, source.Height));

    /// <summary>A copy that can be changed, whatever the picture came from.</summary>
    public static Texture CreateTexture2DFromTexture(Texture sourceTexture) => CloneTexture(sourceTexture);

    /// <summary>A copy of what a camera sees now.</summary>
    public static Texture CreateTexture2DFromWebcamTexture(Webcam sourceTexture) => CloneTexture(sourceTexture.Texture);

    /// <summary>A copy of what a camera sees now, pixel by pixel in another size.</summary>
    public static Texture CreateResizedTextureWithWebCamTexture(Webcam source, int targetWidth, int targetHeight) =>
        CreateTexture2DForCorvyAPIFromTexture2D(source.Texture, (targetWidth, targetHeight));

    /// <summary>Copies a part into another picture; what has no room there is left out.</summary>
    public static void CopyTexture(Texture source, Rect sourceRect, Texture destination, Vector2 destPosition = default)
    {
        var area = RectUtils.ToRectInt(sourceRect);
        var (left, bottom) = ((int)destPosition.X, (int)destPosition.Y);
        var (from, to) = (source.GetPixels(), destination.GetPixels());
        for (var y = 0; y < area.Height; y++)
            for (var x = 0; x < area.Width; x++)
                if (IsIn(source, area.X + x, area.Y + y) && IsIn(destination, left + x, bottom + y))
                    to[((bottom + y) * destination.Width) + left + x] = from[((area.Y + y) * source.Width) + area.X + x];
        destination.SetPixels(to);
    }

    /// <summary>Dyes a picture; what is transparent stays so.</summary>
    public static void FillWithTintColor(Texture target, Color tintColor) => target.SetPixels(Array.ConvertAll(target.GetPixels(), pixel =>
        new Pixel(Mix(pixel.R, tintColor.R), Mix(pixel.G, tintColor.G), Mix(pixel.B, tintColor.B), pixel.A)));

    public static Texture CreateTextureWithColor(int width, int height, Color color)
    {
        var pixels = new Pixel[width * height];
        Array.Fill(pixels, new Pixel(Mix(255, color.R), Mix(255, color.G), Mix(255, color.B), Mix(255, color.A)));
        return new Texture(width, height, pixels);
    }

    public static Texture CreateResizedTexture(Texture source, int targetWidth, int targetHeight) => source.Resize(targetWidth, targetHeight);

    /// <summary>A quarter turn.</summary>
    public static Texture CreateRotatedTexture(Texture source, bool clockwise) => Pick(source, source.Height, source.Width, (x, y) =>
        clockwise ? (source.Width - 1 - y, x) : (y, source.Height - 1 - x));

    /// <summary>What recognition services are sent: scaled to a size, pixel by pixel, and mirrored.</summary>
    public static Texture CreateTexture2DForCorvyAPIFromTexture2D(Texture texture, (int Width, int Height) targetSize, EFlipAxis flip = EFlipAxis.None)
    {
        var (width, height) = targetSize;
        return Pick(texture, width, height, (x, y) => (
            texture.Width * (flip.HasFlag(EFlipAxis.FlipX) ? width - 1 - x : x) / width,
            texture.Height * (flip.HasFlag(EFlipAxis.FlipY) ? height - 1 - y : y) / height));
    }

    public static Texture CreateTexture2DForCorvyAPIFromTexture2D(Texture texture, Vector2 scale, EFlipAxis flip = EFlipAxis.None) =>
        CreateTexture2DForCorvyAPIFromTexture2D(texture, ((int)(texture.Width * scale.X), (int)(texture.Height * scale.Y)), flip);

    public static Texture CreateTexture2DForCorvyAPIFromWebcamTexture(Webcam webcam, (int Width, int Height) targetSize, EFlipAxis flip = EFlipAxis.None) =>
        CreateTexture2DForCorvyAPIFromTexture2D(webcam.Texture, targetSize, flip);

    public static Texture CreateTexture2DForCorvyAPIFromWebcamTexture(Webcam webcam, Vector2 scale, EFlipAxis flip = EFlipAxis.None) => CreateTexture2DForCorvyAPIFromTexture2D(
        webcam.Texture, ((int)MathF.Ceiling(webcam.Texture.Width * scale.X), (int)MathF.Ceiling(webcam.Texture.Height * scale.Y)), flip);

    private static Texture Pick(Texture source, int width, int height, Func<int, int, (int X, int Y)> placeOf)
    {
        var (from, to) = (source.GetPixels(), new Pixel[width * height]);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var place = placeOf(x, y);
                to[(y * width) + x] = from[(place.Y * source.Width) + place.X];
            }
        return new Texture(width, height, to);
    }

    private static bool IsIn(Texture texture, int x, int y) => x >= 0 && x < texture.Width && y >= 0 && y < texture.Height;

    private static byte Mix(byte part, float by) => (byte)MathF.Round(Math.Clamp(part * by, 0, 255));

    /// <summary>Lets a picture end with whatever disposes this.</summary>
    public sealed class Texture2dDisposable(Texture texture) : IDisposable
    {
        private Texture? _texture = texture;

        /// <summary>Null once it was disposed.</summary>
        public Texture? GetTexture() => _texture;

        public void Dispose()
        {
            _texture?.Dispose();
            _texture = null;
        }
    }
}
