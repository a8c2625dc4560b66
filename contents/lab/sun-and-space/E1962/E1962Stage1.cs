namespace Tovana.Contents.Exp.E1962;

/// <summary>The child loads six modules into the rocket. A lamp lights for each.</summary>
public sealed class E1962Stage1 : FennikExpStage
{
    private const float CardSize = 170, ApartX = 190, ApartY = 196, HatchSeconds = 0.5f, LookSeconds = 1, BreathSeconds = 0.5f;
    private const int CardOrder = 40;

    /// <summary>Where the cards hang.</summary>
    public Vector2 itemRoot;
    public DropPlace gauge = null!;

    /// <summary>One for each module, dark at first.</summary>
    public IReadOnlyList<SpriteRenderer> gaugeEffect = [];

    /// <summary>Closes the hatch.</summary>
    public Node cover = null!;
    public ParticleSystem clearEffect = null!;

    private int _deployCount;

    protected override Func<Storyboard> FirstFilm => MoonFlight.IsPacked;

    protected override void OnCreate()
    {
        cover.IsSwitchedOn = false;
        foreach (var (i, module) in PackedModules.Load().Index())
        {
            var card = Node.Picture(module.Card, itemRoot + new Vector2(((i % 3) - 1) * ApartX, (0.5f - (i / 3)) * ApartY), CardSize, CardOrder).Node;
            card.Area(new(CardSize));
            var piece = card.Add<LoosePiece>();
            piece.Sounds("", E1962_SoundKey.Down);
            piece.Settled += () => DeployItem(card);
        }
    }

    protected override async Task Run()
    {
        await PlayVideo_1(MoonFlight.IsPacked);
        expShare.EndVideo(0);
        SoundLoader.PlayBgm(E1962_SoundKey.BGM011);
        GiveTask(E1962_SoundKey.Leo1);
        ShowHow();
        await Wait.Until(() => _deployCount == PackedModules.Room, Visit);
        CloseTurn();
        cover.IsSwitchedOn = true;
        cover.PopUp(HatchSeconds);
        clearEffect.PlayOnce();
        await Pause(LookSeconds);
        await Say(E1962_SoundKey.Bimo4);
        await Pause(BreathSeconds);
        await PlayVideo_1(RocketCabin.IsEntered, isPlayBgm: true);
        CompleteStage();
    }

    private void DeployItem(Node card)
    {
        card.IsSwitchedOn = false;
        gaugeEffect[_deployCount].Color = Color.White;
        gaugeEffect[_deployCount].Node.PopUp();
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Lamp[_deployCount]);
        _deployCount++;
        Hit();
        SoundLoader.PlayFromKeyIfNonePlaying(_deployCount switch { 1 => E1962_SoundKey.Bimo1, 3 => E1962_SoundKey.Bimo2, 5 => E1962_SoundKey.Bimo3, _ => "" });
    }
}
