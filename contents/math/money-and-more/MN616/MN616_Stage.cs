using Tovana.Contents.Math.MN608;

namespace Tovana.Contents.Math.MN616;

/// <summary>At the supermarket, what is bought comes on a belt.</summary>
public sealed class MN616_Stage : MN608_Stage
{
    private const float Way = 1100, Seconds = 2;

    public Belt conveyor = null!;

    protected override float ShowSeconds => 0.5f;

    protected override void SetUp()
    {
        base.SetUp();
        item.LocalPosition -= new Vector3(Way, 0, 0);
    }

    protected override async Task Bring()
    {
        item.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(Scripts.MN616_SoundKey.mn616_conveyor);
        conveyor.Carry(item);
        await conveyor.Run(Way, Seconds);
        conveyor.Release(item);
        LetWait();
        await item.ShakeTurn(5).Finished(Visit);
    }

    /// <summary>The belt has brought it to its place.</summary>
    protected override void Hand() { }

    protected override Task OpenPurse() => Task.CompletedTask;

    /// <summary>Till and purse open one after the other, while the price is said.</summary>
    protected override async Task GetReady()
    {
        await Pause(2);
        await Task.WhenAll(manager.cashier.Open(), Pause(1));
        await Task.WhenAll(manager.wallet.Show(), Pause(1));
    }
}
