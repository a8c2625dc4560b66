namespace Tovana.Modules.Common.Trovik;

/// <summary>Copies pictures whose pixels shall be changed.</summary>
public static class TrovikTextureUtility
{
    public static Texture TextureToTexture2D(Texture texture) => TextureUtils.CloneTexture(texture);
}
