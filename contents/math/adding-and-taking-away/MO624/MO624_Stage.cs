namespace Tovana.Contents.Math.MO624.Scripts;

/// <summary>A bus comes, and everybody whose sum makes its number takes a seat. It leaves while the next one comes.</summary>
public sealed class MO624_Stage : SumCarryStage
{
    private const float RowHidden = 336, RowSeconds = 0.5f, SeasonSeconds = 2, SeatSeconds = 0.15f, OnSeat = 0.6f, ShakeSeconds = 0.5f, NamedSize = 1.5f, NamedSeconds = 1.3f, LookSeconds = 0.5f;

    private static readonly Vector2 s_shaking = new(20);

    public MO624_Bus bus = null!;

    /// <summary>The road as it looks now, and as it looked for the bus before.</summary>
    public Node season = null!;
    public Node? seasonBefore;

    /// <summary>All who wait.</summary>
    public Node row = null!;

    /// <summary>The key of what is said when the bus is full.</summary>
    public string farewell = "";

    protected override bool IsOver => !bus.Place.IsFree;

    protected override int Examples => 1;

    protected override bool RepeatsExample => IsFirstStage;

    protected override string Taken => MO624_SoundKey.mo523_03_dragtouch;

    protected override void OnCreate()
    {
        base.OnCreate();
        row.LocalPosition -= new Vector3(0, RowHidden, 0);
    }

    protected override async Task Arrive()
    {
        bus.Node.IsSwitchedOn = true;
        if (seasonBefore is null)
            await Pause(LookSeconds);
        else
        {
            season.ExFadeActive(true, SeasonSeconds);
            await bus.Come();
            seasonBefore.IsSwitchedOn = false;
        }
        SoundLoader.PlaySfxFromKey(MO624_SoundKey.mn607_09_whoosh);
        await row.MoveBy(new(0, RowHidden), RowSeconds).Ease(Ease.OutQuad).Finished(Visit);
        await Pause(LookSeconds);
    }

    /// <summary>Whoever belongs to another bus tries the free seat, shakes there, and gets off again.</summary>
    protected override async Task SendHome(CarriedSum one, DropPlace place)
    {
        bus.Driver.State.PlayOnce("wrong");
        one.Node.ScaleTo(OnSeat, SeatSeconds);
        await one.Node.MoveTo(bus.FreeSeat, SeatSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MO624_SoundKey.c0361_12_blockfail);
        one.Node.ShakePlace(s_shaking, ShakeSeconds);
        await Pause(ShakeSeconds);
        SoundLoader.PlaySfxFromKey(MO624_SoundKey.mo523_02_back_02_01);
        one.figure.State.PlayOnce("wrong");
        one.Node.ScaleTo(1, SeatSeconds);
        await one.piece.GoHome(SeatSeconds);
    }

    protected override Task Welcome(CarriedSum one, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(IsOver ? MO624_SoundKey.mo402_07_clap_02 : MO624_SoundKey.mn618_cutobject_1);
        bus.Driver.State.PlayOnce("correct");
        // Whoever is left goes at once.
        foreach (var other in IsOver ? carried.Where(static other => other.piece.Place is null) : [])
            other.Node.MoveBy(new(0, -RowHidden), RowSeconds).Ease(Ease.InQuad);
        return bus.Seat(one, Visit);
    }

    protected override async Task Celebrate()
    {
        await Pause(LookSeconds);
        // Its number is named by then.
        bus.Place.Node.Pulse(NamedSize, 1).After(NamedSeconds);
        await Say(farewell);
        await Pause(LookSeconds);
        if (IsLastStage)
        {
            // No other bus comes: one sees the last one off.
            await bus.Leave();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO624_SoundKey.mn417_stepclear_4);
        bus.Leave().Forget();
    }
}
