namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>A piece of clothing, or a beard, that takes colours and patterns. Its outlines and shadows stay.</summary>
/// <param name="partsSlot">Where a figure wears it.</param>
/// <param name="look">What it looks like when it is clean: white, where it takes colour.</param>
/// <param name="applyColorOnly">Whether it takes colours but no patterns.</param>
public sealed class CustomAttachmentInfo(string partsSlot, Attachment look, bool applyColorOnly = false) : IDisposable
{
    /// <summary>So sharp is the cloth on a large screen.</summary>
    private const float Detail = 1.5f;

    private const int Transparent = 25;

    private Pixel[] _clean = [];
    private Texture? _texture;
    private Color _tint = Color.White;

    /// <summary>Clothes with sleeves, which are dyed along.</summary>
    public CustomAttachmentInfo(Garment garment) : this($"{Fit.Waist}", garment.Cloth) => Garment = garment;

    public Garment? Garment { get; }

    public string Slot => partsSlot;
    public bool ApplyColorOnly => applyColorOnly;

    /// <summary>What the figure wears.</summary>
    public Attachment Attachment => look with { Sprite = new Sprite(Texture) { Pivot = look.Sprite!.Pivot, PixelsPerUnit = look.Sprite.PixelsPerUnit * Detail } };

    private Texture Texture
    {
        get
        {
            if (_texture is null)
            {
                _texture = look.Sprite!.Picture!.ToTexture(Detail);
                _clean = _texture.GetPixels();
            }
            return _texture;
        }
    }

    /// <summary>Gives it a colour and a pattern, as if it had had none before.</summary>
    /// <param name="tint">The colour of the cloth.</param>
    /// <param name="pattern">What is printed on it.</param>
    /// <param name="drawingBelow">What is darker than this, from 0 to 1, is an outline or a shadow.</param>
    public void Paint(Color tint, Texture? pattern, float drawingBelow)
    {
        var (texture, print) = (Texture, applyColorOnly ? null : pattern?.GetPixels());
        var scale = pattern is null ? 1 : MathF.Max(pattern.Width, pattern.Height) / (float)Math.Max(texture.Width, texture.Height);
        _tint = tint;
        var pixels = new Pixel[_clean.Length];
        for (var i = 0; i < pixels.Length; i++)
        {
            var clean = _clean[i];
            var (x, y) = ((int)(scale * (i % texture.Width)), (int)(scale * (i / texture.Width)));
            if (((0.299f * clean.R) + (0.587f * clean.G) + (0.114f * clean.B)) / 255 < drawingBelow)
                pixels[i] = clean;
            else if (print is not null && clean.A > Transparent && x < pattern!.Width && y < pattern.Height && print[(y * pattern.Width) + x] is { A: > 0 } paint)
                pixels[i] = Over(paint, Dye(clean, tint));
            else
                pixels[i] = Dye(clean, tint);
        }
        texture.SetPixels(pixels);
    }

    /// <summary>Puts it into a skin of this figure.</summary>
    internal void AddTo(Skin skin, SkeletonData figure)
    {
        skin.Set(Slot, Attachment);
        foreach (var arm in Garment?.ArmsOf(figure, _tint) ?? [])
            skin.Set(arm.Name, arm);
    }

    public void Dispose() => _texture?.Dispose();

    private static Pixel Dye(Pixel cloth, Color tint) => new((byte)(cloth.R * tint.R), (byte)(cloth.G * tint.G), (byte)(cloth.B * tint.B), cloth.A);

    /// <summary>The soft edge of a stroke lets the cloth shine through, and the cloth keeps its own edge.</summary>
    private static Pixel Over(Pixel paint, Pixel cloth) =>
        new(Mix(paint.R, cloth.R, paint.A), Mix(paint.G, cloth.G, paint.A), Mix(paint.B, cloth.B, paint.A), cloth.A);

    private static byte Mix(byte paint, byte cloth, byte share) => (byte)(((paint * share) + (cloth * (255 - share))) / 255);
}
