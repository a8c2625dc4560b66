namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets something appear and grow to its size.</summary>
/// <param name="beginSize">The share of its size with which it appears.</param>
public sealed class AppearDirector(float duration = 0.6f, float beginSize = 0, Ease ease = Ease.OutBack) : Director
{
    public override Task DirectAsync(Node thing, CancellationToken token = default)
    {
        if (!thing.IsAlive)
            return Task.CompletedTask;
        thing.ExSetAlpha(1);
        thing.LocalScale = new(beginSize, beginSize, 1);
        thing.IsSwitchedOn = true;
        return Show(thing.ScaleTo(1, duration).Ease(ease), thing, token);
    }
}
