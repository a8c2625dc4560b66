namespace Tovana.Contents.Exp.E1363;

/// <summary>The child brings the penguins into their cool house, one by one. Then they look out of its windows.</summary>
public sealed class E1363_PangGoHouseStage : StageBase
{
    private const float HideSeconds = 0.25f, LookSeconds = 1, BreathSeconds = 0.5f;

    private readonly MissHelp _help = new();

    public PowerChoice power = null!;
    public IReadOnlyList<SkeletonRenderer> plants = [], penguins = [];
    public SpriteRenderer house = null!;
    public SkeletonRenderer bimo = null!;

    /// <summary>What stands beside the house is what the child has chosen.</summary>
    public override void ActivateStage()
    {
        foreach (var plant in plants)
            plant.Node.IsSwitchedOn = plant.Data == power.Source.Plant;
        base.ActivateStage();
    }

    protected override async Task Run()
    {
        foreach (var penguin in penguins)
        {
            var piece = penguin.Node.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0262_01_waterpop);
            piece.Dropped += _ => TakeIn(penguin);
            piece.Slipped += _ => SendBack();
        }
        await Pause(BreathSeconds);
        GiveTask(E1363_SoundKey.kr_E1363_black_01);
        await Wait.While(static () => SoundLoader.IsSaying(E1363_SoundKey.kr_E1363_black_01), Visit);
        if (penguins.All(static penguin => penguin.Node.Get<LoosePiece>()!.IsLoose))
            ShowHow();
        await Wait.Until(() => penguins.All(static penguin => penguin.Node.Get<LoosePiece>()!.Place is not null), Visit);
        CloseTurn();
        await Celebrate();
        CompleteStage();
    }

    private void TakeIn(SkeletonRenderer penguin)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Chirp);
        penguin.Node.ScaleTo(0, HideSeconds).Ease(Ease.InBack).OnComplete(() => penguin.Node.IsSwitchedOn = false);
        house.Node.Pulse();
    }

    private void SendBack()
    {
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        _help.Offer(E1363_SoundKey.kr_E1363_bi_02);
    }

    private async Task Celebrate()
    {
        await Pause(LookSeconds);
        house.Sprite = new Sprite(PenguinHouse.Whole(hasPenguins: true)) { PixelsPerUnit = house.Sprite!.PixelsPerUnit };
        house.Node.Pulse();
        await Pause(LookSeconds);
        Node.Effect(Particles.Clear).PlayOnce();
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.GameClear);
        bimo.State.Set(0, "cheer", loop: true);
        await Pause(LookSeconds);
        await Say(E1363_SoundKey.kr_E1363_bi_03);
        await Pause(LookSeconds);
        SoundLoader.StopBGM();
    }
}
