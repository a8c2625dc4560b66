namespace Tovana.Contents.Math.MN609.Scripts;

/// <summary>A jar with ten stars that can shine.</summary>
public sealed class MN609Glass : Component
{
    public PokeJar jar = null!;
    public SpriteRenderer shine = null!;

    /// <summary>The stars begin to glow.</summary>
    public void SetChange()
    {
        jar.Settle();
        shine.FadeTo(1, 1);
        foreach (var star in jar.Things)
            star.ColorTo(Color.White, 1);
    }
}
