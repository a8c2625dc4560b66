namespace Tovana.Common.Extensions;

/// <summary>Copies pictures.</summary>
public static class TextureExtension
{
    /// <summary>A copy that the caller may change and disposes.</summary>
    public static Texture ExToTexture2D(this Texture source) => TextureUtils.CreateTexture2DFromTexture(source);
}
