using Tovana.Contents.Logic.LS403.Scripts;
using Tovana.Modules.Ulvi.Contents;

namespace Tovana.Contents.Logic.LS403;

/// <summary>A pig on its way to a picnic, with a basket that fills.</summary>
public sealed class LS403Canvas : UlviShapeFillToRoadCanvasBase
{
    private const float BasketHeight = 150, JumpSeconds = 0.5f;

    private static readonly string[] s_holes = [LS403_SoundKey.ls403_kr_l_char_23_02, LS403_SoundKey.hole2, LS403_SoundKey.hole3, LS403_SoundKey.hole4, LS403_SoundKey.hole5];
    private static readonly string[] s_finds = [LS403_SoundKey.found1, LS403_SoundKey.found2, LS403_SoundKey.found3, LS403_SoundKey.found4];

    /// <summary>What lies on the way, in this order.</summary>
    public Picture[] food = [];

    private int _holes, _found;

    public override Task ArrivedStageStart()
    {
        mainCharacter.State.PlayOnce("greeting");
        return Say(LS403_SoundKey.ls403_kr_l_2na_08);
    }

    public override async Task ArrivedBrokenRoad()
    {
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_01_squeak_02);
        mainCharacter.State.PlayOnce("surprise");
        await Say(s_holes[_holes++]);
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_01_smalldrop);
    }

    public override void OnSelectedComplete(bool all)
    {
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_03_success);
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_kr_l_char_05_01);
        mainCharacter.State.PlayOnce("clear");
    }

    public override void OnCompleteMoveEnded() => SoundLoader.PlayFromKey(LS403_SoundKey.ls403_02_success);

    public override void OnSelectedWrong(bool fitsElsewhere)
    {
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_11_blockfail);
        mainCharacter.State.PlayOnce("wrong");
    }

    public override async Task ArrivedReward(Node reward)
    {
        // The last basket is the friend's own.
        if (_found == food.Length)
            return;
        var line = Say(s_finds[_found]);
        SoundLoader.PlayFromKey(LS403_SoundKey.ls403_02_inthebasket_03);
        reward.ScaleTo(0.4f, JumpSeconds);
        await reward.JumpTo(mainCharacter.Node.Position + new Vector3(60, 130, 0), 200, JumpSeconds).Finished(Lifetime.Token).OrThrow();
        reward.Destroy();
        _found++;
        ShowBasket();
        await line;
    }

    public override Task ArrivedStageEndPos()
    {
        mainCharacter.State.Set(0, "clap", loop: true);
        return Say(LS403_SoundKey.ls403_kr_l_char_10_02);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ShowBasket();
    }

    private Task Say(string soundKey) => Wait.Seconds(SoundLoader.PlayFromKey(soundKey), Lifetime.Token).OrThrow();

    private void ShowBasket() => mainCharacter.Hold(Picture.Draw($"basket with {_found}", 270, 280, p =>
    {
        Things.Basket(depth: Depth.Back).Draw(p);
        for (var i = 0; i < _found; i++)
            p.Draw(food[i], Rect.Around(new(-66 + (i * 44), 22), new(84)));
        Things.Basket(depth: Depth.Front).Draw(p);
    }), BasketHeight);
}
