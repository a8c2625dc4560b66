using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The app's own texts for children who can't read them.</summary>
internal static class SpokenTexts
{
    /// <summary>A text in the chosen language, spoken.</summary>
    public static Task<SoundClip> Speech(this Game game, string key, Speaker speaker) =>
        game.Services.Get<SoundStock>().Speech(game.Locales.Text(key), speaker, game.Locales.Selected.Value.Code);
}
