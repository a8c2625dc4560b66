namespace Tovana.Modules.Schools;

/// <summary>A bubble with a number to choose from.</summary>
public sealed class NumberBubble : Component
{
    public int number;

    /// <summary>Lies below it, unseen at first.</summary>
    public SpriteRenderer glow = null!;

    /// <summary>It glows for a while: it was chosen, or is pointed out.</summary>
    public void Shine(float seconds)
    {
        glow.Color = Color.White;
        glow.FadeTo(0, seconds).Ease(Ease.InCubic);
    }
}
