using Tovana.Contents.Math.MO623.Scripts;
using Tovana.Contents.Math.SumsToCarry;

namespace Tovana.Contents.Math.MO623;

/// <summary>Each little visitor finds the flower with what is left.</summary>
public sealed class MO623_Stage : SumCarryStage
{
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var one in carried)
            one.Node.IsSwitchedOn = false;
    }

    protected override async Task Arrive()
    {
        foreach (var one in carried)
        {
            SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_08_pop);
            PopUp(one.Node);
            await Pause(0.4f);
        }
    }

    protected override void PlayWrong(CarriedSum one)
    {
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.c0361_12_blockfail);
        one.figure.State.PlayOnce("wrong");
    }

    protected override async Task Welcome(CarriedSum one, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(MO623_SoundKey.mn607_07_marimba);
        one.figure.State.Set(0, "correct", loop: true);
        await one.formula.Read(Visit);
        await Say(MO623_SoundKey.MyFlower);
        one.figure.State.Set(0, "idle", loop: true);
    }

    protected override Task Celebrate() => Say(MO623_SoundKey.MO406_success_01);
}
