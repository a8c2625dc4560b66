namespace Tovana.Contents.Math.MO623;

/// <summary>Each little visitor finds the flower with what is left.</summary>
public sealed class MO623_Stage : SumCarryStage
{
    private const float HopHeight = 60, HopSeconds = 0.3f, GrowSeconds = 0.5f;

    protected override string Taken => MO623_SoundKey.lm407_02_point;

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
        foreach (var one in carried)
        {
            SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_08_pop);
            PopUp(one.Node);
            await Pause(0.4f);
        }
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
        one.figure.State.Set(0, "correct", loop: true);
        // It hops about on its flower, and looks back.
        one.figure.Node.MoveBy(new(0, HopHeight), HopSeconds).Ease(Ease.OutQuad).BackAndForth(2);
        one.figure.Skeleton.ScaleX = -1;
        await one.formula.Read(Visit);
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_07_marimba);
        var thanks = one.figure.Data!.Name switch { "beetle" => MO623_SoundKey.beetle, "butterfly" => MO623_SoundKey.butterfly, _ => MO623_SoundKey.ladybug };
        await Say(thanks[Index % thanks.Count]);
        one.figure.State.Set(0, "idle", loop: true);
    }

    protected override Task Celebrate() => RingOut(MO623_SoundKey.MO406_success_01);
}
