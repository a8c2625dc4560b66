namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>How a board comes: piece by piece, then what lies on it and who goes over it. After a failed run that one comes anew, with all that it has changed.</summary>
/// <param name="parts">In the order in which they come. They are hidden until then.</param>
/// <param name="appears">The key of what is heard when something comes that isn't a piece of the board.</param>
/// <param name="apart">The seconds from one to the next.</param>
/// <param name="companion">What comes together with a part, if anything.</param>
internal sealed class BoardEntrance(Node stage, IReadOnlyList<Node> parts, string appears = Coding_SoundKey.TilePlaced, float apart = 0.1f, Func<Node, Node?>? companion = null)
{
    public const float VanishSeconds = 0.6f;

    private readonly List<ParticleSystem> _smokes = [];

    public void Hide()
    {
        foreach (var part in parts)
            part.IsSwitchedOn = false;
    }

    public async Task Appear(CancellationToken token)
    {
        foreach (var part in parts)
        {
            SoundLoader.PlaySfxFromKey(part.Get<PlavoTile>() is null ? appears : Coding_SoundKey.TilePlaced);
            part.PopUp();
            companion?.Invoke(part)?.PopUp();
            await Wait.Seconds(apart, token);
        }
    }

    /// <summary>Somebody goes up in smoke with all that it has changed, and comes again.</summary>
    /// <param name="reset">Brings everything back to the beginning while nobody sees it.</param>
    /// <param name="lingers">So long one still sees it in the smoke.</param>
    public async Task Return(IReadOnlyList<Node> all, Action reset, CancellationToken token, float seconds = VanishSeconds, float lingers = 0)
    {
        while (_smokes.Count < all.Count)
            _smokes.Add(stage.Effect(Particles.Burst));
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.BlockDisappear);
        foreach (var (one, smoke) in all.Zip(_smokes))
            smoke.PlayOnce(one.Position);
        await Wait.Seconds(lingers, token);
        foreach (var one in all)
            one.IsSwitchedOn = false;
        await Wait.Seconds(seconds - lingers, token);
        reset();
        SoundLoader.PlaySfxFromKey(appears);
        foreach (var one in all)
            one.PopUp();
    }
}
