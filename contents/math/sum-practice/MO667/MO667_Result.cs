using Tovana.Modules.Common.Fennik.Arithmetic;

namespace Tovana.Contents.Math.MO667;

/// <summary>For a winner Vezo lifts the box with the cakes onto the counter, and they hop out of it.</summary>
public sealed class MO667_Result : FennikArithmeticResult
{
    private const float BoxX = 400, BoxHeight = 330, BoxY = -105, Hidden = -420, Lift = 40, LiftSeconds = 0.8f, SetSeconds = 0.25f;
    private const float CakeHeight = 170, CakeY = -185, CakesApart = 190, Hop = 260, HopSeconds = 0.6f, NextSeconds = 0.25f;
    private const int Cakes = 3, BehindCounter = 25, OnCounter = 35;

    /// <summary>Who bakes.</summary>
    public SkeletonRenderer miniSpine = null!;

    protected override float SecondsToScene => 0;

    protected override Task PlayFail()
    {
        SoundLoader.PlayFromKey(MO667_SoundKey.stage_start);
        return Task.CompletedTask;
    }

    protected override async Task PlayClear()
    {
        SoundLoader.PlayFromKey(KeypadGameSound.c0562_go_2_2);
        var isRed = Node.FindAbove<MO667_ShareData>()!.isRed;
        // It has the colour of the last cake.
        var box = clearRoot.Container(Vessels.Gift(Bakery.Icing(isRed)), new(BoxX, Hidden), BoxHeight, isOpen: false, BehindCounter);
        miniSpine.State.Set(0, "hold", loop: true);
        await box.Node.MoveLocalYTo(BoxY + Lift, LiftSeconds).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        box.Node.Get<SortingGroup>()!.SortingOrder = OnCounter;
        await box.Node.MoveLocalYTo(BoxY, SetSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        SoundLoader.PlayFromKey(MO667_SoundKey.success);
        await box.Open();
        clearRoot.Effect(Particles.Stars, order: OnCounter + 5).PlayOnce(box.Node.Position);
        miniSpine.State.Set(0, "clear", loop: true);
        for (var i = 0; i < Cakes; i++)
        {
            SoundLoader.PlayFromKey(MO667_SoundKey.cakeInOut);
            var cake = clearRoot.Picture(Bakery.Cake(CakeLook.Done, isRed == (i % 2 == 0)), new(BoxX, BoxY), CakeHeight, OnCounter + 1 + i).Node;
            cake.PopUp(HopSeconds);
            cake.JumpTo(clearRoot.ToWorld(new Vector3(BoxX - (CakesApart * (Cakes - i + 0.4f)), CakeY, 0)), Hop, HopSeconds);
            await Pause(NextSeconds);
        }
        await Pause(HopSeconds);
    }
}
