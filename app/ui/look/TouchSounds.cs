using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>What the interface itself sounds like.</summary>
public static class TouchSounds
{
    /// <summary>The light sound of most touches.</summary>
    public const string Touch = "touch";

    /// <summary>The sound of a choice that leads somewhere else.</summary>
    public const string Choice = "drop";

    private const float Volume = 0.6f;

    /// <summary>Makes a button of what a child sees, and lets it be heard.</summary>
    public static Button TouchButton(this Graphic graphic, Action clicked, string? sound = null) => graphic.Button(() =>
    {
        graphic.Game.PlayEffect(sound ?? Touch);
        clicked();
    });

    /// <summary>Plays an effect of the interface as soon as it is made.</summary>
    public static void PlayEffect(this Game game, string effect, float volume = Volume) => Play(game, effect, volume).Forget();

    private static async Task Play(Game game, string effect, float volume) =>
        SoundManager.Instance.PlayOver(await game.Services.Get<SoundStock>().Effect(effect), volume);
}
