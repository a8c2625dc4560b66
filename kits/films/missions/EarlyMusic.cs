namespace Tovana.Modules.Common.Fennik;

/// <summary>Stands on a stage of another kit, whose music plays already while the cover opens: <c>EarlyMusic.Add(stage.Node, E0463_SoundKey.BGM001)</c>.</summary>
public sealed class EarlyMusic : Component
{
    private string _music = "";
    private float _fadeSeconds;

    /// <param name="music">The key of it.</param>
    /// <param name="fadeSeconds">How long the music before it takes to go.</param>
    public static void Add(Node stage, string music, float fadeSeconds = 0.5f) => stage.Add<EarlyMusic>(own => (own._music, own._fadeSeconds) = (music, fadeSeconds));

    protected override void OnEnable() => SoundLoader.PlayBgm(_music, _fadeSeconds);
}
