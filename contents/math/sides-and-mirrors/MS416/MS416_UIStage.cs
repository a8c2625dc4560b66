namespace Tovana.Contents.Math.MS416;

/// <summary>The child gives a shape half a turn. Does it look as before? Then it fits into the hole, and opens the door.</summary>
public sealed class MS416_UIStage : StageBase, IShowsOnCard
{
    private const float ButtonMoveDuration = 1, FarAway = 600, BeforeParty = 240, Turned = 20;

    public SkeletonRenderer hero = null!;
    public HoleDoor door = null!;

    /// <summary>What the child turns, and the shape in it.</summary>
    public TurnInput rotator = null!;
    public Node piece = null!;
    public ParticleSystem fXStageClear360 = null!;

    /// <summary>The keys of what is said before the child's turn: all but the last are only heard once.</summary>
    public string[] appear = [];

    /// <summary>The keys of what is said when the shape is at the hole, when the door has done its part, and what the hero says to that.</summary>
    public string fits = "", opens = "", thanks = "";

    /// <summary>The key of what the door sounds like.</summary>
    public string creaks = "";

    Node? IShowsOnCard.OnCard => rotator.Node;

    protected override async Task Run()
    {
        rotator.OnFinish += () => Finish().Forget();
        rotator.OnLetGo += () =>
        {
            // A shape can look as before long before that, or be carried to the hole at once.
            if (!rotator.IsFinished)
                SoundLoader.PlayFromKeyIfNonePlaying(MathF.Abs(rotator.Angle) > Turned ? MS416_SoundKey.KeepTurning : MS416_SoundKey.TurnFirst);
        };
        Come().Forget();
        foreach (var line in appear[..^1])
            await Explain(line, piece);
        GiveTask(appear[^1], piece);
        ShowHow();
    }

    protected override void OnCreate() => hero.Node.LocalPosition -= new Vector3(FarAway, 0, 0);

    /// <summary>Comes up, and looks what the child does.</summary>
    private async Task Come()
    {
        await Walk(FarAway);
        hero.State.Set(0, "curious", loop: true);
    }

    private Task Walk(float way) => hero.GoBy(way, Gait.Walk, MS416_SoundKey.lm403_01_walking_crop, Visit);

    private async Task Finish()
    {
        Hit();
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS416_SoundKey.d0262_04_smalldown);
        fXStageClear360.PlayOnce(piece.Position);
        await Say(MS416_SoundKey.kr_ms416_na4_04);
        piece.SetParent(Node);
        piece.MoveTo(door.Hole, ButtonMoveDuration).Ease(Ease.InOutQuad);
        await Pause(ButtonMoveDuration);
        door.Take(piece);
        if (door.opening != Opening.StaysShut)
            fXStageClear360.PlayOnce(door.Hole);
        SoundLoader.PlaySfxFromKey(MS416_SoundKey.mn416_touch_1);
        await Say(fits);
        SoundLoader.PlaySfxFromKey(creaks);
        await Pause(door.Open());
        if (door.behind is not null)
            Node.Effect(Particles.Firework, order: 60).PlayOnce();
        await Say(opens);
        hero.State.PlayOnce(door.opening == Opening.StaysShut ? "curious" : "clear");
        await Say(thanks);
        SoundLoader.PlaySfxFromKey(MS416_SoundKey.mn616_stageclear_4);
        if (door.opening == Opening.StaysShut)
            await Pause(1);
        else
            await Walk(door.Node.Position.X - hero.Node.Position.X - BeforeParty);
        CompleteStage();
    }
}
