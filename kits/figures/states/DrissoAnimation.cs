namespace Tovana.Modules.Common.Wendo;

/// <summary>An animation of a state: for so many seconds, or once through.</summary>
public readonly record struct DrissoAnimation(string animationName, float duration = 0)
{
    public static implicit operator DrissoAnimation(string animationName) => new(animationName);
}
