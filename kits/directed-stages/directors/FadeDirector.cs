/*
 * Passes a thing's fade to Show, or ends at once.
 */
namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets something come softly, or go.</summary>
public sealed class FadeDirector(bool fadeIn, float duration = 0.6f) : Director
{
    /// <summary>
    /// Fading out needs a thing that is switched on; fading in only a live one.
    /// </summary>
    public override Task DirectAsync(Node thing, CancellationToken token = default) =>
        thing.IsAlive && (fadeIn || thing.IsSwitchedOn) ? Show(thing.ExFadeActive(fadeIn, duration), thing, token) : Task.CompletedTask;
}
