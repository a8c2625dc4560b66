using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The app's own texts for children who can't read them.</summary>
internal static class SpokenTexts
{
    /// <summary>A text in the chosen language, spoken.</summary>
    public static Task<SoundClip> Speech(this Game game, string key, Speaker speaker) =>
        game.Services.Get<SoundStock>().Speech(game.Locales.Text(key), speaker, game.Locales.Selected.Value.Code);

    /// <summary>Says a text unless what it belongs to is gone before it can be heard.</summary>
    public static async Task Say(this Component owner, string key, Speaker speaker = Speaker.Narrator)
    {
        var line = await owner.Game.Speech(key, speaker);
        if (owner.Alive())
            SoundManager.Instance.PlayNar(line);
    }
}
