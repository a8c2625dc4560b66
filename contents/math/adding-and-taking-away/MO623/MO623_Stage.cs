/*
 * Plays one garden by filling in the steps of SumCarryStage. OnCreate hides the flowers and
 * visitors that the scene has put into places and carried, and Arrive brings them back, flowers
 * first. A visitor brought to a flower is either sent home or welcomed, and a welcome reads its
 * sum aloud before it gives thanks.
 */
namespace Tovana.Contents.Math.MO623;

/// <summary>Each little visitor finds the flower with what is left.</summary>
public sealed class MO623_Stage : SumCarryStage
{
    private const float JumpHeight = 200, JumpSeconds = 1, LookSeconds = 0.5f, SwellSeconds = 0.9f, GrowSeconds = 0.7f, Apart = 0.3f, FadeSeconds = 1;
    private const int Swellings = 3;

    protected override string Taken => MO623_SoundKey.lm407_02_point;

    /// <summary>Its sum is told before the next one can be taken.</summary>
    protected override float ArrivalSeconds => LookSeconds + (Swellings * SwellSeconds);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var comes in places.Select(static flower => flower.Node).Concat(carried.Select(static one => one.Node)))
            comes.IsSwitchedOn = false;
    }

    protected override async Task Arrive()
    {
        PopUp(places.Select(static flower => flower.Node));
        await Pause(GrowSeconds);
        // The pause follows the last visitor too, so with two of them Arrive takes 0.7 + 2 * 0.3 =
        // 1.3 seconds.
        foreach (var one in carried)
        {
            SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_08_pop);
            PopUp(one.Node);
            await Pause(Apart);
        }
    }

    protected override async Task JumpDown(CarriedSum one)
    {
        // Somebody else may still wait above the flower.
        var look = one.Node.Get<SortingGroup>()!;
        look.SortingOrder++;
        // The jump isn't awaited. The pause of the same length keeps the visitor in front, at 31
        // instead of 30, until it has landed.
        one.Node.PunchPlace(new(0, JumpHeight), JumpSeconds, swings: 1);
        await Pause(JumpSeconds);
        look.SortingOrder--;
    }

    protected override Task SendHome(CarriedSum one, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.c0361_12_blockfail);
        one.figure.State.PlayOnce("wrong");
        return one.piece.GoHome();
    }

    protected override async Task Welcome(CarriedSum one, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn417_touchon_5);
        // It looks back.
        one.figure.Skeleton.ScaleX = -1;
        await Pause(LookSeconds);
        one.formula.Node.Pulse(1.1f, SwellSeconds, Swellings);
        // The longer of the two decides: a short reading still waits 2.7 seconds for the
        // swellings, and a long one isn't cut off. With LookSeconds that makes 3.2 seconds, the
        // same as ArrivalSeconds.
        await Task.WhenAll(one.formula.Read(Visit), Pause(Swellings * SwellSeconds));
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_07_marimba);
        one.figure.State.Set(0, "correct", loop: true);
        Burst(place.Node);
        // Whoever has no case of its own speaks as the ladybug, so a new kind of visitor needs one
        // here.
        var thanks = one.figure.Data!.Name switch { "beetle" => MO623_SoundKey.beetle, "butterfly" => MO623_SoundKey.butterfly, _ => MO623_SoundKey.ladybug };
        // The remainder keeps the position within the list: of two lines, an Index of 3 takes the
        // second.
        await Say(thanks[Index % thanks.Count]);
        one.figure.State.Set(0, "idle", loop: true);
    }

    protected override Task Celebrate()
    {
        // After the last one all are celebrated together.
        if (!IsLastStage)
            foreach (var goes in places.Select(static flower => flower.Node).Concat(carried.Select(static one => one.Node)))
                goes.ExFadeActive(false, FadeSeconds);
        return RingOut(MO623_SoundKey.MO406_success_01, FadeSeconds);
    }
}
