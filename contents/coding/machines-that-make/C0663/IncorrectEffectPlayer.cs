namespace Tovana.Contents.Coding.C0663;

/// <summary>Marks that flash where something went wrong.</summary>
public static class IncorrectEffectPlayer
{
    private const int Flashes = 5;

    /// <summary>It flashes, and then stays until somebody hides it.</summary>
    public static Task Play(this SpriteRenderer mark, float seconds, CancellationToken token)
    {
        mark.Node.IsSwitchedOn = true;
        mark.Color = mark.Color.WithAlpha(0);
        return mark.FadeTo(1, seconds / Flashes).BackAndForth(Flashes).Finished(token);
    }
}
