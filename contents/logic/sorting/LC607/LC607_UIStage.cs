namespace Tovana.Contents.Logic.LC607;

/// <summary>Vehicles come along in a row, but the last place stays empty. The child finds out who belongs there.</summary>
public sealed class LC607_UIStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float MoveDuration = 2, WayIn = 1700, WayOut = 2100, FadeSeconds = 0.5f;

    /// <summary>The whole row from the left; the first one is missing.</summary>
    public SkeletonRenderer[] vehicles = [];
    public LC607_VehicleType type;

    /// <summary>Marks the empty place.</summary>
    public Node blank = null!;

    /// <summary>Holds the cards, if there is room for it.</summary>
    public Node? board;

    public string told = "", fail = "", clear = "";

    private ParticleSystem _fxCorrect = null!, _fxStageClear = null!;

    private SkeletonRenderer[] Present => vehicles[1..];

    private (string Move, string Correct, string Wrong) Noises => type switch
    {
        LC607_VehicleType.Ship => (LC607_SoundKey.vehicle2_move, LC607_SoundKey.vehicle2_correct, LC607_SoundKey.vehicle2_wrong),
        LC607_VehicleType.Airplane => (LC607_SoundKey.vehicle4_move, LC607_SoundKey.vehicle4_correct, LC607_SoundKey.vehicle4_wrong),
        LC607_VehicleType.HeliCopter => (LC607_SoundKey.vehicle6_move, LC607_SoundKey.vehicle6_correct, LC607_SoundKey.vehicle6_wrong),
        LC607_VehicleType.Train => (LC607_SoundKey.vehicle8_move, LC607_SoundKey.vehicle8_correct, LC607_SoundKey.vehicle8_wrong),
        _ => (LC607_SoundKey.vehicle0_move, LC607_SoundKey.vehicle0_correct, LC607_SoundKey.vehicle0_wrong),
    };

    Node IShowsOnCard.OnCard => Present[1].Node;

    protected override float SecondsAfterMistake => 1;

    /// <summary>There a card lies half over the empty place.</summary>
    protected override float NearPlace => 260;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_fxCorrect, _fxStageClear) = (Node.Effect(Particles.Stars), Node.Effect(Particles.Confetti));
        foreach (var vehicle in vehicles)
            vehicle.Node.IsSwitchedOn = false;
        foreach (var vehicle in Present)
            OnlyShown.Add(vehicle.Node, LC607_SoundKey.in_row);
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LC607_SoundKey.intro0) : Task.CompletedTask;
        await DriveIn(Present);
        await opening;
        Blink(LC607_SoundKey.blink_appear, blank).Forget();
        await Explain(told, [.. Present.Reverse().Select(static vehicle => vehicle.Node), blank]);
        await ShowChoices(LC607_SoundKey.button_appear);
    }

    protected override Task Wrong(Node choice)
    {
        Regret();
        return Say(fail);
    }

    /// <summary>A card beside the row is no mistake, but they are sorry all the same.</summary>
    protected override void OnBeside()
    {
        Regret();
        CloseFor(SecondsAfterMistake).Forget();
    }

    private void Regret()
    {
        SoundLoader.PlaySfxFromKey(LC607_SoundKey.fail);
        SoundLoader.PlaySfxFromKey(Noises.Wrong);
        foreach (var vehicle in Present)
            vehicle.State.PlayOnce("wrong");
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC607_SoundKey.success);
        HideOthers(choice);
        await Pause(FadeSeconds);
        choice.ExFadeActive(false, FadeSeconds);
        board?.ExFadeActive(false, FadeSeconds);
        await DriveIn(vehicles[..1]);
        SoundLoader.PlaySfxFromKey(Noises.Correct);
        _fxCorrect.PlayOnce(blank.Position);
        await Explain(clear, [.. vehicles.Reverse().Select(static vehicle => vehicle.Node)]);
        SoundLoader.PlaySfxFromKey(LC607_SoundKey.stageclear);
        _fxStageClear.PlayOnce();
        await DriveOff();
    }

    private async Task DriveIn(SkeletonRenderer[] group)
    {
        SoundLoader.PlaySfxFromKey(Noises.Move);
        foreach (var vehicle in group)
        {
            var place = vehicle.Node.Position;
            vehicle.Node.IsSwitchedOn = true;
            vehicle.State.Set(0, "move", loop: true);
            vehicle.Node.MoveTo(place, MoveDuration).From(place - new Vector3(WayIn, 0, 0)).Ease(Ease.OutSine);
        }
        await Pause(MoveDuration);
        foreach (var vehicle in group)
            vehicle.State.Set(0, "idle", loop: true);
    }

    private async Task DriveOff()
    {
        // The last row is still seen when everything is over.
        if (IsLastStage)
        {
            foreach (var vehicle in vehicles)
                vehicle.State.PlayOnce("clear");
            await Pause(MoveDuration / 2);
            return;
        }
        SoundLoader.PlaySfxFromKey(Noises.Move);
        foreach (var vehicle in vehicles)
        {
            vehicle.State.Set(0, "move", loop: true);
            vehicle.Node.MoveXTo(vehicle.Node.Position.X + WayOut, MoveDuration).Ease(Ease.InSine);
        }
        await Pause(MoveDuration);
    }
}
